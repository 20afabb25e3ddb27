/// <summary>A pet, and what it can do for its hero.</summary>
public sealed class PetData : ItemData
{
    public AbilityData? ability;

    public AbilityData? Ability => ability;

    public override ServerObjectType serverObjectType => ServerObjectType.PET;

    protected override bool KeepsImage => true;

    public string GetDescription() => CVLocalization.GetTranslation(localItemID + "_description");
}
