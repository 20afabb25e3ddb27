using Corvane.UI;

/// <summary>The popup of the selected item, with what can be done with it.</summary>
public sealed class ActionableInventoryItemDetailsPopup : InventoryItemDetailsPopup
{
    /// <summary>The tutorial withholds one of the buttons.</summary>
    public enum SpecialState { none, nofuse, noequip }

    readonly SceneObject equip, fuse, identify;

    public ActionableInventoryItemDetailsPopup() =>
        (equip, fuse, identify) = (Make("Equip", () => EquipButtonClicked.Raise(), isMain: true), Make("Fuse", () => FuseButtonClicked.Raise(), isMain: false), Make("Identify", () => IdentifyButtonClicked.Raise(), isMain: true));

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
            Switch(_equipButton, canEquip);
            ToggleIdentifyMode(item!.CustomItemData.State == ItemState.unidentified);
            return;
        }
        identify.IsActive = false;
        Switch(_equipButton, SpecialInventoryState != SpecialState.noequip);
        Switch(_fuseButton, SpecialInventoryState != SpecialState.nofuse);
    }

    static void Switch(CVButton button, bool isOn)
    {
        if (isOn) button.EnableButton();
        else button.DisableButton();
    }

    /// <summary>They are tapped again and again, and keep the state that they were given.</summary>
    static SceneObject Make(string term, Action pressed, bool isMain)
    {
        var made = Parts.Button(term, pressed, isMain, isRepeated: true);
        made.Get<CVButton>()!.enableOnShow = false;
        return made;
    }
}
