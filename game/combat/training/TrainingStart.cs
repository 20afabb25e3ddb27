namespace Corvane;

/// <summary>Puts the player's hero into the training ground, without a login and without a room.</summary>
sealed class TrainingStart : Component
{
    const float TimeToNextGuest = 5;

    /// <summary>Until there is ground, the hero waits at the nearest shore.</summary>
    const float TimeToLoad = 1.5f;

    static readonly Vector3 guestPlace = new(-20, 0, -14), besideQuest = new(-12, 0, -12);

    /// <summary>Whom a developer wants to meet there. Whenever it is beaten, the next one comes.</summary>
    public static Enemies? Guest { get; set; }

    protected override void OnStart()
    {
        var quest = _SCRIPTS.Quest.QuestManager.Instance.OrNone()?.TriedPlace + besideQuest;
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, quest ?? Place.Position);
        if (quest is { } place) this.PerformActionAfterDelay(() => PhotonManager.localPlayer!.Place.Position = place, TimeToLoad);
        ViewManager.instance.InitialView();
        if (Guest is { } id) Invite(id);
    }

    void Invite(Enemies id)
    {
        var manager = UnitManager.Instance;
        var guest = manager.TrySpawnUnit(manager.GetUnitLevel(SpawnCaller.debug), id, EnemyRarity.Basic, EnemyRank.Minion, Place.Position + guestPlace,
            SpawnCaller.debug, 0);
        guest?.E_UnitDied += Leave;

        void Leave(Unit unit)
        {
            unit.E_UnitDied -= Leave;
            this.PerformActionAfterDelay(() => Invite(id), TimeToNextGuest);
        }
    }
}
