/// <summary>Dresses a hero's figure, and tells the others in the room what it wears.</summary>
public sealed class CharacterGear : Component
{
    public void SetCurrentGear(HeroUnit hero) => throw new NotImplementedException();
    public void TrySetPart(EquippableSlotType itemType, EquippableItem? item) => throw new NotImplementedException();
    public void TrySetPartData(EquippableSlotType itemType, EquippableItemData? data) => throw new NotImplementedException();
    public void SetNetworkState(string propString) => throw new NotImplementedException();
    public void PushGearState() => throw new NotImplementedException();
}
