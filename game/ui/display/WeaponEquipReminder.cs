/*
 * Build adds the reminder to the rift view as an inactive button, which opens the inventory by
 * touch or key. Two events then drive it: Remind sets its state when the first room starts, and
 * OnGearSet can only switch it off. Both ask the inventory anew, so the panel keeps no record of
 * the bag itself.
 */
using Corvane.UI;

/// <summary>Lights up where an operation begins while the bag holds something for a slot that the hero has left empty, and leads there.</summary>
public sealed class WeaponEquipReminder : UIPanel
{
    static readonly ViewPart Part = new(() => new WeaponEquipReminder().Build(), Corvane.viewName.riftView);

    /// <summary>The reminder itself.</summary>
    public SceneObject effect = null!;

    SceneObject Build()
    {
        var glow = new Panel { Spot = Spot.All, Corner = 38, Color = Color.Clear, Border = Style.Warm, BorderWidth = 5, TakesTouch = false };
        effect = new SceneObject("reminder",
            new Panel { Spot = Spot.All, Corner = 38, Color = Style.Panel, Border = Style.Warm, BorderWidth = 3 }, new KeyTouch { Key = Key.I }, new Button(),
            new ChangeView { changeToView = Corvane.viewName.inventoryView }, new UIInteractionSoundPlayer()) { IsActive = false }
            .With(
            new SceneObject("glow", glow, new GlowPulse { glowImage = glow }),
            new SceneObject("bag", new ImageBox { Image = Icons.Bag, Size = new(40), Color = Style.Warm }), Parts.KeyCap(Key.I));
        return Screens.Display(this, Spot.Bottom, new(-230, -62), new(76), null, effect);
    }

    protected override void OnStart()
    {
        base.OnStart();
        RiftManager.E_StartedFirstRoom += Remind;
        CharacterGear.OnTrySetPart += OnGearSet;
    }

    protected override void OnDestroyed()
    {
        // These events belong to types, not to an instance, so without this they would go on
        // calling a panel that is gone.
        RiftManager.E_StartedFirstRoom -= Remind;
        CharacterGear.OnTrySetPart -= OnGearSet;
    }

    void Remind()
    {
        // At level 1 the answer is set either way, which also clears a reminder left from before.
        // At another level, or without a manager, the state stays as it was.
        if (RiftManager.Instance.OrNone() is { currentRiftLevel: 1 }) effect.IsActive = InventoryManager.Instance.HasItemForEmptySlot();
    }

    /// <summary>Whoever has seen to it is reminded no longer.</summary>
    void OnGearSet(EquippableSlotType slot, EquippableItemData data, bool isLocal)
    {
        if (effect.IsActive && !InventoryManager.Instance.HasItemForEmptySlot()) effect.IsActive = false;
    }
}
