public sealed class PetData : ItemData
{
    public override ServerObjectType serverObjectType => ServerObjectType.PET;
}
