namespace Corvane;

/// <summary>Puts the player's hero into the training ground, without a login and without a room.</summary>
sealed class TrainingStart : Component
{
    const float TimeToNextGuest = 5;

    static readonly Vector3 guestPlace = new(-20, 0, -14);

    /// <summary>Whom a developer wants to meet there. Whenever it is beaten, the next one comes.</summary>
    public static Enemies? Guest { get; set; }

    protected override void OnStart()
    {
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, Place.Position);
        ViewManager.instance.InitialView();
        if (Guest is { } id) Invite(id);
    }

    void Invite(Enemies id)
    {
        var manager = UnitManager.Instance;
        var guest = manager.TrySpawnUnit(manager.GetUnitLevel(SpawnCaller.debug), id, EnemyRarity.Basic, EnemyRank.Minion, guestPlace, SpawnCaller.debug, 0);
        guest?.E_UnitDied += Leave;

        void Leave(Unit unit)
        {
            unit.E_UnitDied -= Leave;
            this.PerformActionAfterDelay(() => Invite(id), TimeToNextGuest);
        }
    }
}
