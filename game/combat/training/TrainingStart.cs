namespace Corvane;

/// <summary>Puts the player's hero into the training ground, without a login and without a room.</summary>
sealed class TrainingStart : Component
{
    protected override void OnStart()
    {
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, Place.Position);
        ViewManager.instance.InitialView();
    }
}
