/// <summary>
/// A player's object, and the way by which the copies of its hero hear of each other: every game in the room has one, and on the owner's it is the local
/// player. The others dress and move after what the owner publishes. Without a room all its calls run here alone.
/// </summary>
public sealed class PhotonPlayerManager : Component
{
    /// <summary>Whether a player holds the season pass, for all to see.</summary>
    public const string PremiumKey = "p";

    public const string LevelKey = "l", AbilitiesKey = "a";
    const string IdKey = "pfid";
    const float EmoteHeight = 8.4f;
    const int HighestLevel = 60;

    static readonly Template arrival = new("Player Arrival", () => new SceneObject("Player Arrival", Effects.Teleport(Color.Hex("#00FFFD")).AndEnd()));

    public static readonly Template Template = new("Player", () => new SceneObject("Player",
        new CapsuleCollider { Radius = 1.1f, Height = 5, Centre = new(0, 2.5f, 0) }, new CharacterMover(), new RoomObject(), new PlayerMotion(),
        new DuelVitals(), new PhotonPlayerManager { spawnPS = arrival })
        { Layer = WorldLayers.OtherPlayers }.With(HeroManager.PlayedShip.shipPrefab.Build(), RangeCircle.Build(), PlayerUI.Build(),
            GraphicEmoteDisplay.Build(EmoteHeight)));

    /// <summary>Whose object it is; nobody's in a game without rooms.</summary>
    public RealtimePlayer? photonPlayer;

    public RoomObject photonView = null!;
    public HeroUnit heroUnit = null!;
    public ClassInfo classInfo = null!;
    public CharacterMover CharacterController = null!;
    public PlayerUI playerCanvas = null!;
    public GraphicEmoteDisplay emoteDisplay = null!;

    public PlayerPetManager PlayerPetManager { get; } = new();
    /// <summary>Seen where the player comes into the room, and where it leaves it.</summary>
    public Template? spawnPS;

    /// <summary>How far the local hero shoots.</summary>
    public SceneObject rangeCircle = null!;

    public Template radarPrefab = PlayerRadar.Template;

    PlayerRadar? playerRadar;

    public RoomObject PhotonView => photonView;
    public ClassInfo ClassInfo => classInfo;
    public HeroUnit HeroUnit => heroUnit;
    public PlayerUI Playercanvas => playerCanvas;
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

    /// <summary>Begins in a game without rooms.</summary>
    public void Initialise()
    {
        var name = PlayfabManager.PlayerProfile?.DisplayName ?? "";
        playerCanvas.SetDisplay(name);
        Object.Name = $"PLAYER - ({name})";
        BecomeLocalPlayer();
    }

    /// <summary>Gives the local player another radar, which is off.</summary>
    public void InitRadar()
    {
        playerRadar.OrNone()?.Object.Destroy();
        playerRadar = radarPrefab.Create().Get<PlayerRadar>();
    }

    public void TryToggleRadar(bool on) => playerRadar.OrNone()?.Object.IsActive = on;

    public void MovePlayer(Vector3 worldPosition) => Place.Position = worldPosition;

    /// <summary>Dresses another player's hero in what its owner has published.</summary>
    public void SetGear(string gearServerState) => Character.CharacterGear.SetNetworkState(gearServerState);

    /// <summary>Lets another player's hero mount and leave its vehicle as its owner does.</summary>
    public void SetSuperState(string jsonState) => SuperVehicle.SetState(jsonState);

    public void SetPlayerCanvasLevel(int level) => playerCanvas.SetPlayerLevel(level);
    public void SetPlayerCanvasType(bool isPremium) => playerCanvas.SetCanvasType(isPremium);

    /// <summary>Gives another player's copy what it needs for a duel: the strength of its level, and the abilities that its owner has chosen.</summary>
    public void StandUpAsOpponent()
    {
        var properties = photonPlayer!.Properties;
        heroUnit.SetStatsFromLevel(Math.Clamp(properties.GetValueOrDefault(LevelKey) as int? ?? 1, 1, HighestLevel));
        heroUnit.SetShipCurrentVitals(new CurrentVitals(heroUnit.MaxHealth));
        heroUnit.FillClip();
        // Whatever gun it holds, its shots are seen to be hostile.
        heroUnit.heroShooting.SetProjectileData(App.Definitions.Find<ProjectileData>("rival_shot")!);
        if (properties.GetValueOrDefault(AbilitiesKey) is not string text || !Json.TryRead<CurrentAbilities>(text, out var chosen)
            || chosen.slots is not { Length: CurrentAbilities.Slots }) return;
        var abilities = heroUnit.heroAbilities;
        abilities.currentAblities = chosen;
        for (var slot = 0; slot < CurrentAbilities.Slots; slot++)
            abilities.ConstructAbility(chosen.slots[slot], slot);
    }

    public void PlayEmote(string id) => photonView.CallEveryone(nameof(PlayEmoteRPC), id);
    public void Roll() => photonView.CallEveryone(nameof(RollRPC));

    /// <summary>Lets every copy of this player's hero carry out a cast. The one here does so within the call.</summary>
    public void ExecuteAbility(Ability ability, string dataPacket) => photonView.CallEveryone(nameof(ExecuteAbility), ability.data.id, dataPacket);

    protected override void OnCreated()
    {
        photonView = Get<RoomObject>()!;
        heroUnit = GetBelow<HeroUnit>()!;
        classInfo = GetBelow<ClassInfo>()!;
        CharacterController = Get<CharacterMover>()!;
        playerCanvas = GetBelow<PlayerUI>()!;
        emoteDisplay = GetBelow<GraphicEmoteDisplay>()!;
        rangeCircle = GetBelow<RangeCircle>()!.Object;
        rangeCircle.IsActive = false;
        heroUnit.PhotonView = photonView;
        photonView.Entered += OnEnteredRoom;
        HandleFromOwner(nameof(PlayEmoteRPC), 1, call => PlayEmoteRPC(call[0]));
        HandleFromOwner(nameof(RollRPC), 0, _ => RollRPC());
        HandleFromOwner(nameof(Revive), 0, _ => Revive());
        HandleFromOwner(nameof(ExecuteAbility), 2, call => ExecuteAbility(call[0], call[1]));
        photonView.Handle(nameof(NetworkedStatusDamage), 1, call => NetworkedStatusDamage(call[0]));
        photonView.Handle(nameof(NetworkedDamage), 1, call => NetworkedDamage(call[0]));
    }

    protected override void OnDestroyed()
    {
        if (PhotonManager.Instance.OrNone()?.photonPlayerList.Remove(this) == true && !App.IsQuitting) spawnPS?.Create(Place.Position);
        PlayerPetManager.TryDestroyCurrentPet();
        playerRadar.OrNone()?.Object.Destroy();
    }

    internal void PlayEmoteRPC(string id)
    {
        if (!DataStore.Emotes.Get(id, out var emote)) return;
        if (emote.Animation is { } animation) Character.CharacterAnimation.PlayAnimation(animation, disableWeapon: true, speed: 1);
        if (emote.GraphicEmote is { } picture) emoteDisplay.DisplayEmote(picture);
    }

    internal void RollRPC() => Character.CharacterAnimation.RollAnimation();

    internal void Revive() => heroUnit.Revive(1);

    internal void NetworkedStatusDamage(string dataPacket)
    {
        if (Json.TryRead<StatusDamage>(dataPacket, out var status)) heroUnit.ReceiveStatus(status);
    }

    internal void NetworkedDamage(string dataPacket)
    {
        if (Json.TryRead<Damage>(dataPacket, out var damage)) heroUnit.ReceiveDamage(damage);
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
        if (photonView.IsMine)
        {
            BecomeLocalPlayer();
            Publish();
        }
        else Follow(photonPlayer);
        playerCanvas.SetDisplay(photonPlayer, heroUnit);
        spawnPS?.Create(Place.Position);
    }

    void BecomeLocalPlayer()
    {
        (PhotonManager.localPlayer, PhotonManager.localPlayerManager) = (Object, this);
        Object.Layer = WorldLayers.LocalPlayer;
        heroUnit.Object.Layer = WorldLayers.LocalHero;
        rangeCircle.IsActive = true;
        InitRadar();
        MainCameraManager.Instance.OrNone()?.SetTarget(Object);
        HeroManager.Instance.InitialiseClassInfo(classInfo, heroUnit);
        VehicleManager.EquipCurrentVehicle();
        SuperVehicle.SetStateLocalPlayer(VehicleManager.serverData.vehicleID);
        PhotonManager.E_OnSpawnLocalPlayer.Raise();
    }

    /// <summary>Tells the others who this is. The hero's gear has announced itself.</summary>
    void Publish()
    {
        var client = PhotonManager.Client;
        client.SetPlayerProperty(IdKey, photonPlayer!.UserId);
        client.SetPlayerProperty(PremiumKey, PlayfabManager.PlayerHasPremiumPass);
        client.SetPlayerProperty(LevelKey, classInfo.PlayerXpData.normalLevel);
        if (PhotonManager.IsDuelRoom) client.SetPlayerProperty(AbilitiesKey, heroUnit.heroAbilities.Equipped.ToJson());
    }

    void Follow(RealtimePlayer owner)
    {
        Object.SetLayerBelow(WorldLayers.OtherPlayers);
        Character.CharacterAnimation.StopIK();
        heroUnit.InitialiseRemotePlayer(1);
        if (owner.Properties.GetValueOrDefault(CharacterGear.GearKey) is string gear) SetGear(gear);
        if (owner.Properties.GetValueOrDefault(Super.StateKey) is string vehicle) SetSuperState(vehicle);
    }
}
