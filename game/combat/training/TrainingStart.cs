namespace Corvane;

/// <summary>Puts the player's hero into the training ground, without a login and without a room.</summary>
sealed class TrainingStart : Component
{
    protected override void OnStart()
    {
        var player = PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, Place.Position);
        MainCameraManager.Instance.SetTarget(player.Object);
        ViewManager.instance.InitialView();
    }
}
