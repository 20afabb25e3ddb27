/// <summary>Dresses a hero's figure, and tells the others in the room what it wears.</summary>
public sealed class CharacterGear : Component
{
    public void SetCurrentGear(HeroUnit hero) { }
    public void TrySetPart(EquippableSlotType itemType, EquippableItem? item) { }
    public void TrySetPartData(EquippableSlotType itemType, EquippableItemData? data) { }
    public void SetNetworkState(string propString) { }
    public void PushGearState() { }
}
