/// <summary>The one pet that walks beside a player.</summary>
public sealed class PlayerPetManager
{
    const float Distance = 10;

    public Pet? SpawnedPet { get; private set; }

    /// <summary>Calls a pet for the player of this device, in place of the one before.</summary>
    public void SpawnLocalPlayerPet(PetData data)
    {
        TryDestroyCurrentPet();
        if (PhotonManager.localPlayerManager.OrNone() is { } player)
            SpawnedPet = data.SpawnPet(player.Place.Position + App.Chance.OnSphere() * Distance, player);
    }

    public void TryDestroyCurrentPet()
    {
        SpawnedPet?.Object.Destroy();
        SpawnedPet = null;
    }

    public Pet? GetCurrentPet(out Pet? pet) => pet = SpawnedPet.OrNone();
}
