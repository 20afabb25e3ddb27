// The ride itself: the hero leaps, the machine rushes in below it and catches it; at the end it goes on alone.
public sealed partial class Super
{
    /// <summary>From the leap to the landing, and of the leap out of the vehicle.</summary>
    const float timeBetweenJumpAndEntry = 0.6f, timeBetweenJumpAndExit = 0.6f, timeToMoveOnExit = 0.6f;

    const float timeToScale = 0.3f, punchPosition = 0.2f, punchPositionY = -1, LeapHeight = 9;
    const float camDistanceMultiplier = 1.3f, timeToReachCamDistance = 0.2f;

    /// <summary>Against the vehicles of the garage: beside enemies they shall look their weight.</summary>
    const float Size = 1.3f;

    const float SafeDistanceFromEdge = 5, FarthestFooting = 10;

    /// <summary>Where the vehicle comes from and goes to, against the hero.</summary>
    static readonly Vector3 entryPosition = new(0, 0, -10), exitPosition = new(0, 0, 10);

    public SceneObject parentObject = null!;
    public Vehicle? vehicleInstance;

    /// <summary>Seen where the hero calls, where the vehicle lands, about it while it is ridden, where it drives off to, and where it is destroyed.</summary>
    public Template callPS = VehicleEffects.Call, landingPS = VehicleEffects.Landing, activationParticleSystem = VehicleEffects.Wake,
        leavingPS = VehicleEffects.Leave, deathPS = VehicleEffects.Wreck;

    public SoundData? jumpSFX = Sound("leap"), flyBySFX = Sound("vehicle_fall"), entrySFX = Sound("vehicle_landing"), flyOffSFX = Sound("vehicle_leaving"),
        deathSFX = Sound("explosion");

    SceneObject? wake;
    Routine? ride;
    int fireIndex;

    Character Character => photonPlayerManager!.Character;

    public void Activate(bool resuming, int overrideRank)
    {
        if (!vehicleInstance.Exists()) return;
        if (IsLocalPlayer)
        {
            Rank = overrideRank > 0 ? overrideRank : VehicleData!.GetRank() ?? 1;
            Publish(isRiding: true);
            if (!resuming) BeginRide();
        }
        ride?.Stop();
        ride = StartRoutine(Enter());
    }

    /// <summary>Ends the ride. What was still to come of its beginning does not come any more.</summary>
    public void Deactivate()
    {
        ride?.Stop();
        if (IsLocalPlayer)
        {
            EndRide();
            flyOffSFX?.PlaySound();
            photonPlayerManager!.heroUnit.InstantTeleport(FindFooting());
        }
        Dismount();
        Character.CharacterAnimation.Jump();
        Leap(Character.Place, from: new Vector3(0, 3, 0), timeBetweenJumpAndExit);
        ride = StartRoutine(Leave());
    }

    /// <summary>Without any show, as when a run begins.</summary>
    public void DeactivateInstantly()
    {
        if (!IsActive && !parentObject.IsActive) return;
        ride?.Stop();
        if (IsLocalPlayer)
        {
            EndRide();
            photonPlayerManager!.heroUnit.InstantTeleport(FindFooting());
        }
        Dismount();
        Hide();
    }

    /// <summary>The hero died in it.</summary>
    public void Die()
    {
        ride?.Stop();
        if (IsLocalPlayer) EndRide();
        deathSFX?.PlaySound();
        deathPS.Create(Place.Position);
        Dismount();
        Hide();
    }

    /// <summary>One shot of the vehicle, at the target or straight ahead. Its muzzles fire in turn.</summary>
    public void Fire(Quaternion rotation, IDamageable? currentTarget)
    {
        var from = vehicleInstance!.FireTransforms[fireIndex].Position;
        fireIndex = (fireIndex + 1) % vehicleInstance.FireTransforms.Count;
        var way = currentTarget.OrNone() is { } target ? target.centralBodyTransform.Position - from : Place.Forward;
        var hit = photonPlayerManager!.heroUnit.RollDamage(1, DamageTarget.ENEMY).Mulitply(VehicleData!.GetDamage(Rank));
        VehicleData.projectileData.Fire(hit, from, rotation, way.Length() > 1e-5f ? Vector3.Normalize(way) : Place.Forward);
        // Only the recoil of the shot before. The vehicle itself may still be on its way.
        parentObject.Place.StopTweens();
        parentObject.Place.LocalPosition = default;
        parentObject.Place.PunchPosition(VehicleData.punchPositionVector, VehicleData.punchPositionDuration, vibrato: 0, elasticity: 0)
            .Ease(VehicleData.punchEase);
        if (IsLocalPlayer) MainCameraManager.Instance.OrNone()?.ShakeCamera(VehicleData.fireShakeDuration, VehicleData.fireShakeAmplitude,
            VehicleData.fireShakeFrequency);
    }

    void SpawnVehicle()
    {
        vehicleInstance.OrNone()?.Object.Destroy();
        vehicleInstance = VehicleData!.modelPrefab!.Create(parentObject).Get<Vehicle>()!;
        vehicleInstance.Object.SetLayerBelow(Object.Layer);
        vehicleInstance.CharacterAnimation = photonPlayerManager?.Character.CharacterAnimation;
    }

    void BeginRide()
    {
        SuperManager.SE_SuperStateChange.Raise(VehicleData!, true);
        StartingTime = App.Time.SinceSceneLoad;
        TimeRemaining = Duration;
        SetSuper(0);
        AttributeManager.ExecuteAttributes<OnEnterSuperItemAttribute>(photonPlayerManager!.heroUnit);
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.SUPER, SoundManager.AUDIO_SNAPSHOTS.BOSS_ROOM, setContextualBackingTrack: false);
    }

    void EndRide()
    {
        (TimeRemaining, CooldownRemaining) = (0, CooldownTime);
        Publish(isRiding: false);
        SuperManager.SE_SuperStateChange.Raise(VehicleData!, false);
        SoundManager.Instance.OrNone()?.PlayContextualMusic();
        MainFollowCamera.Instance.OrNone()?.SetCamDistance(1, timeToReachCamDistance);
    }

    IEnumerator<Wait> Enter()
    {
        var vehicle = vehicleInstance!.Place;
        vehicle.StopTweens();
        (vehicle.LocalPosition, vehicle.LocalScale) = (entryPosition, Vector3.Zero);
        fireIndex = 0;
        vehicleInstance!.ShowDriver(false);
        parentObject.IsActive = true;
        if (IsLocalPlayer)
        {
            jumpSFX?.PlaySound();
            flyBySFX?.PlaySound();
        }
        callPS.Create(Place.Position);
        Character.CharacterAnimation.Jump();
        Leap(Character.Place, from: default, timeBetweenJumpAndEntry);
        vehicle.LocalMoveTo(default, timeBetweenJumpAndEntry).Ease(Ease.InQuad);
        vehicle.ScaleTo(Size, timeToScale);
        yield return Wait.Seconds(timeBetweenJumpAndEntry);
        Land(vehicle);
    }

    void Land(Place vehicle)
    {
        vehicle.PunchPosition(new Vector3(0, punchPositionY, 0), punchPosition, vibrato: 1, elasticity: 10);
        vehicle.PunchScale(new Vector3(0.25f, -0.35f, 0.25f), 0.35f, vibrato: 3, elasticity: 0.6f);
        landingPS.Create(Place.Position);
        wake = activationParticleSystem.Create(Object);
        wake.SetLayerBelow(Object.Layer);
        Character.SetPartActive(false);
        vehicleInstance!.ShowDriver(true);
        photonPlayerManager?.playerCanvas.OnSuperStateChange(true);
        if (!IsLocalPlayer) return;
        entrySFX?.PlaySound();
        MainCameraManager.Instance.OrNone()?.ShakeCamera(0.8f, 3, 2);
        MainFollowCamera.Instance.OrNone()?.SetCamDistance(camDistanceMultiplier, timeToReachCamDistance);
        vehicleInstance!.SetLocalPlayerCollider();
    }

    IEnumerator<Wait> Leave()
    {
        var vehicle = vehicleInstance!.Place;
        vehicle.StopTweens();
        vehicle.LocalPosition = default;
        yield return Wait.For(vehicle.LocalMoveTo(exitPosition, timeToMoveOnExit).Ease(Ease.InQuad));
        leavingPS.Create(vehicle.Position);
        Hide();
    }

    void Dismount()
    {
        wake?.Destroy();
        wake = null;
        Character.SetPartActive(true);
        vehicleInstance.OrNone()?.ShowDriver(false);
        photonPlayerManager?.playerCanvas.OnSuperStateChange(false);
        Character.Place.StopTweens();
        Character.Place.LocalPosition = default;
        Place.LocalRotation = Quaternion.Identity;
    }

    void Hide()
    {
        parentObject.IsActive = false;
        vehicleInstance.OrNone()?.Place.StopTweens();
    }

    /// <summary>Where the hero gets off: the nearest place with room for it. Over water that lies ashore.</summary>
    Vector3 FindFooting() =>
        App.Ground.TryNearestWithRoom(Place.Position, SafeDistanceFromEdge, out var footing, within: FarthestFooting) ? footing : Place.Position;

    static void Leap(Place character, Vector3 from, float seconds)
    {
        character.StopTweens();
        character.LocalPosition = from;
        character.LocalMoveTo(new Vector3(0, LeapHeight, 0), seconds * 0.5f).Ease(Ease.OutQuad)
            .Then(() => character.LocalMoveTo(default, seconds * 0.5f).Ease(Ease.InQuad));
    }

    static SoundData? Sound(string id) => App.Definitions.Find<SoundData>(id);
}
