/// <summary>A pet, and what it can do for its hero.</summary>
public sealed class PetData : ItemData
{
    public AbilityData? ability;

    public AbilityData? Ability => ability;

    public override ServerObjectType serverObjectType => ServerObjectType.PET;

    protected override bool KeepsImage => true;

    public string GetDescription() => CVLocalization.GetTranslation(localItemID + "_description");

    /// <summary>Lets one sit where it was found.</summary>
    public SceneObject SpawnLootPet(Vector3 position) => modelPrefab!.Create(position);

    /// <summary>Lets one into the world that follows a player.</summary>
    public Pet SpawnPet(Vector3 position, PhotonPlayerManager player)
    {
        var model = modelPrefab!.Build();
        model.Add(new LocomotionSimpleAgent());
        var pet = new Pet { ID = localItemID, damageTarget = DamageTarget.NONE };
        pet.SetPlayerTaget(player);
        App.Ground.TryNearest(position, out var ground);
        App.Scenes.Add(new SceneObject(displayName, new Walker { Radius = 0.8f }, pet) { Layer = WorldLayers.OtherPlayers }.With(model).At(ground));
        return pet;
    }
}
