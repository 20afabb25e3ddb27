using Corvane.UI;

/// <summary>The popup of the selected item, with what can be done with it.</summary>
public sealed class ActionableInventoryItemDetailsPopup : InventoryItemDetailsPopup
{
    /// <summary>The tutorial withholds one of the buttons.</summary>
    public enum SpecialState { none, nofuse, noequip }

    /// <summary>How much is in an item, below the word on the button. It costs nothing.</summary>
    public readonly Label fuseAmountText = new() { IsFree = true, Spot = Spot.BottomEdge, Position = new(0, -6), Size = new(0, 26), TypeSize = Style.Tiny,
        Weight = TypeWeight.SemiBold, Color = Style.Quiet };

    readonly SceneObject equip, fuse, identify;

    public ActionableInventoryItemDetailsPopup()
    {
        (equip, fuse, identify) = (Make("Equip", () => EquipButtonClicked.Raise(), isMain: true), Make("Fuse", () => FuseButtonClicked.Raise(), isMain: false),
            Make("Identify", () => IdentifyButtonClicked.Raise(), isMain: true));
        fuse.With(new SceneObject("amount", fuseAmountText));
    }

    public event Action? EquipButtonClicked, FuseButtonClicked, IdentifyButtonClicked;

    public CVButton _equipButton => equip.Get<CVButton>()!;
    public CVButton _fuseButton => fuse.Get<CVButton>()!;
    public CVButton _identifyButton => identify.Get<CVButton>()!;

    public SpecialState SpecialInventoryState { get; set; }

    public override SceneObject Build() => base.Build().With(Parts.Pair(fuse, equip, identify));

    public override void Setup(EquippableItem item, string itemContainerStateText)
    {
        base.Setup(item, itemContainerStateText);
        Offer(canEquip: item.CustomItemData.State != ItemState.equipped);
    }

    public override void Setup(EquippableItem item, EquippableSlotType equippableType, EquippableItem currentlyEquipped, string itemContainerStateText)
    {
        base.Setup(item, equippableType, currentlyEquipped, itemContainerStateText);
        Offer(canEquip: true);
    }

    public void ShowFuseAmount(int? amount) =>
        fuseAmountText.Text = amount is { } sparks ? Texts.Fill(CVLocalization.GetTranslation("FuseSparks"), ("AMOUNT", sparks)) : StatLine.Nothing;

    /// <summary>What is unidentified can only be identified.</summary>
    public void ToggleIdentifyMode(bool isOn)
    {
        identify.IsActive = isOn;
        equip.IsActive = fuse.IsActive = !isOn;
    }

    /// <summary>Whoever has withheld the fuse button gives it back: without a special state it stays as it is.</summary>
    void Offer(bool canEquip)
    {
        if (SpecialInventoryState == SpecialState.none)
        {
            _equipButton.Switch(canEquip);
            ToggleIdentifyMode(item!.CustomItemData.State == ItemState.unidentified);
            return;
        }
        identify.IsActive = false;
        _equipButton.Switch(SpecialInventoryState != SpecialState.noequip);
        _fuseButton.Switch(SpecialInventoryState != SpecialState.nofuse);
    }

    /// <summary>They are tapped again and again, and keep the state that they were given.</summary>
    static SceneObject Make(string term, Action pressed, bool isMain)
    {
        var made = Parts.Button(term, pressed, isMain, isRepeated: true);
        made.Get<CVButton>()!.enableOnShow = false;
        return made;
    }
}
