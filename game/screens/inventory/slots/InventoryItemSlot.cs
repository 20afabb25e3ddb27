using Corvane.UI;

/// <summary>A cell of the bag or of the stash. It marks what is new and shows how an item is identified.</summary>
public class InventoryItemSlot : ShipInventoryItemSlot
{
    public const float SecondsToIdentify = 2;

    public readonly ImageBox _identificationBar = new() { Image = Icons.Question, Size = new(64), Color = Style.Legendary, Fill = 0, FillKind = FillKind.Up };
    public readonly ImageBox _identificationText = new() { Image = Icons.Question, Size = new(64), Color = Style.Legendary.WithAlpha(0.35f), IsHidden = true };
    public readonly Panel _newNotification = new() { Spot = Spot.TopRight, Position = new(-9, 9), Size = new(22), Corner = 11, Color = Style.Accent,
        Border = Color.White, BorderWidth = 3, Shadow = Style.Accent.WithAlpha(0.6f), ShadowSize = 12, TakesTouch = false, IsHidden = true };

    public event Action<InventoryItemSlot>? SlotSelected;

    /// <summary>The item is still new: it is marked so on this device until the player selects it.</summary>
    public bool Seen => ViewedKey is { } key && App.Preferences.Has(key);

    /// <summary>An item that the server does not have yet has no mark.</summary>
    string? ViewedKey => item?.CustomItemData.PlayFabInstanceId is { Length: > 0 } id ? "ViewedItem_" + id : null;

    public override SceneObject Build()
    {
        button.Clicked.Add(() => SlotSelected.Raise(this));
        return base.Build().With(
            new SceneObject("unidentified", _identificationText), new SceneObject("identified", _identificationBar), new SceneObject("new", _newNotification));
    }

    public override void Setup(EquippableItem? item, ParentType parentType)
    {
        base.Setup(item, parentType);
        SetInteractable(item is not null);
        _identificationBar.Fill = 0;
        _newNotification.IsHidden = !Seen;
        _identificationText.IsHidden = !IsUnidentified;
    }

    public override void RemoveItem()
    {
        base.RemoveItem();
        SetInteractable(false);
    }

    public void RemoveNotification()
    {
        if (!Seen) return;
        App.Preferences.Delete(ViewedKey!);
        ShipEquipSlot.ItemSeen.Raise();
        _newNotification.IsHidden = true;
    }

    /// <summary>Takes its time, and lets the callback turn the item into an identified one before it is shown as such.</summary>
    public IEnumerator<Wait> StartIdentification(Action identifyFinishedCallback)
    {
        _identificationBar.Fill = 0;
        yield return Wait.For(_identificationBar.FillTo(1, SecondsToIdentify).Ease(Ease.Linear).RealTime());
        identifyFinishedCallback();
        Setup(item, parentType);
        IsSelected = true;
        Place.PunchScale(new Vector3(0.15f, 0.15f, 0), 0.3f).RealTime();
    }
}
