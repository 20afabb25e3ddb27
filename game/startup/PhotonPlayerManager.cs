/// <summary>
/// A player's object, and the way by which the copies of its hero hear of each other: every game in the room has one, and on the owner's it is the local player.
/// Without a room all its calls run here alone.
/// </summary>
public sealed class PhotonPlayerManager : Component
{
    public static readonly Template Template = new("Player", () => new SceneObject("Player",
        new CapsuleCollider { Radius = 1.1f, Height = 5, Centre = new(0, 2.5f, 0) }, new CharacterMover(), new RoomObject(), new PhotonPlayerManager())
        { Layer = WorldLayers.OtherPlayers }.With(Vanguard.Build()));

    /// <summary>Whose object it is; nobody's in a game without rooms.</summary>
    public RealtimePlayer? photonPlayer;

    public RoomObject photonView = null!;
    public HeroUnit heroUnit = null!;
    public ClassInfo classInfo = null!;

    public Character Character => heroUnit.character;
    public Super SuperVehicle => heroUnit.super;

    /// <summary>Puts the local player, with its hero, into a game without rooms.</summary>
    public static PhotonPlayerManager SpawnAlone(Template template, Vector3 position)
    {
        var player = template.Create<PhotonPlayerManager>(position, Quaternion.Identity);
        player.Initialise();
        return player;
    }

    public bool IsLocalPlayer() => PhotonManager.localPlayerManager == this;

    /// <summary>Makes it the local player and its hero that of this device.</summary>
    public void Initialise()
    {
        (PhotonManager.localPlayer, PhotonManager.localPlayerManager) = (Object, this);
        Object.Layer = WorldLayers.LocalPlayer;
        heroUnit.Object.Layer = WorldLayers.LocalHero;
        MainCameraManager.Instance.OrNone()?.SetTarget(Object);
        HeroManager.Instance.InitialiseClassInfo(classInfo, heroUnit);
        SuperVehicle.SetStateLocalPlayer(null);
        PhotonManager.E_OnSpawnLocalPlayer.Raise();
    }

    /// <summary>Dresses another player's hero in what its owner has published.</summary>
    public void SetGear(string gearServerState) => Character.CharacterGear.SetNetworkState(gearServerState);

    public void Roll() => photonView.CallEveryone(nameof(RollRPC));

    /// <summary>Lets every copy of this player's hero carry out a cast. The one here does so within the call.</summary>
    public void ExecuteAbility(Ability ability, string dataPacket) => photonView.CallEveryone(nameof(ExecuteAbility), ability.data.id, dataPacket);

    protected override void OnCreated()
    {
        photonView = Get<RoomObject>()!;
        heroUnit = GetBelow<HeroUnit>()!;
        classInfo = GetBelow<ClassInfo>()!;
        heroUnit.PhotonView = photonView;
        photonView.Entered += OnEnteredRoom;
        HandleFromOwner(nameof(RollRPC), 0, _ => RollRPC());
        HandleFromOwner(nameof(Revive), 0, _ => Revive());
        HandleFromOwner(nameof(ExecuteAbility), 2, call => ExecuteAbility(call[0], call[1]));
        photonView.Handle(nameof(NetworkedStatusDamage), 1, call => NetworkedStatusDamage(call[0]));
    }

    protected override void OnDestroyed() => PhotonManager.Instance.OrNone()?.photonPlayerList.Remove(this);

    void RollRPC() => Character.CharacterAnimation.RollAnimation();

    internal void Revive() => heroUnit.Revive(1);

    internal void NetworkedStatusDamage(string dataPacket)
    {
        if (Json.TryRead<StatusDamage>(dataPacket, out var status)) heroUnit.ReceiveStatus(status);
    }

    /// <summary>The abilities of others are built when they are first seen; the local player has those that it has.</summary>
    internal void ExecuteAbility(string abilityID, string dataPacket)
    {
        if (!heroUnit.heroAbilities.TryGetAbility(abilityID, out var ability) && !IsLocalPlayer()) ability = heroUnit.heroAbilities.ConstructAbility(abilityID);
        ability?.Execute(dataPacket);
    }

    /// <summary>What a player does, only its own game tells the others.</summary>
    void HandleFromOwner(string name, int arguments, Action<RemoteCall> handler) => photonView.Handle(name, arguments, call =>
    {
        if (call.Sender == photonView.Owner) handler(call);
    });

    void OnEnteredRoom()
    {
        photonPlayer = photonView.Owner!;
        PhotonManager.Instance.photonPlayerList.Add(this);
        Object.Name = $"PLAYER - ({photonPlayer.Nickname})";
        if (!photonView.IsMine)
        {
            heroUnit.InitialiseRemotePlayer(1);
            if (photonPlayer.Properties.GetValueOrDefault(CharacterGear.GearKey) is string gear)
                SetGear(gear);
            if (photonPlayer.Properties.GetValueOrDefault(Super.StateKey) is string vehicle)
                SuperVehicle.SetState(vehicle);
            return;
        }
        Initialise();
        PhotonManager.Client.SetPlayerProperty("pfid", photonPlayer.UserId);
    }
}
