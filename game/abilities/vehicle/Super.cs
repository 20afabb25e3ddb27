using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>
/// The vehicle that the hero can summon for a while, and the meter that allows it. Only the copy on the player's own device counts and decides;
/// it tells the room whether it rides, and all others follow.
/// </summary>
public sealed partial class Super : Component
{
    public const string StateKey = "s";

    public PhotonPlayerManager? photonPlayerManager;
    public VehicleData? VehicleData;

    /// <summary>The rank that the vehicle is ridden at.</summary>
    public int? Rank = 1;

    /// <summary>Seconds left of the ride.</summary>
    public float TimeRemaining;

    public float CooldownRemaining;
    public float CooldownTime = 10;

    /// <summary>The meter.</summary>
    public float currentSuper;

    /// <summary>It was said that the meter is full.</summary>
    public bool ReadyTriggered;

    /// <summary>Since the scene was loaded.</summary>
    public float StartingTime;

    /// <summary>What the room was told last.</summary>
    SuperServerData? currentSuperState;

    public bool IsActive => TimeRemaining > 0;
    public bool IsOnCooldown => CooldownRemaining > 0;
    public bool CanDeactivate => ElapsedRealTime > SuperManager.MinimumTimeBeforeDeactivation;
    public float ElapsedRealTime => App.Time.SinceSceneLoad - StartingTime;
    public bool IsLocalPlayer => photonPlayerManager is not null && PhotonManager.localPlayerManager == photonPlayerManager;
    public bool IsReady => VehicleData is not null && currentSuper >= RequiredSuper;

    public float RequiredSuper => VehicleData!.GetRequiredSuper(Rank);
    public float Duration => VehicleData!.GetDuration(Rank);
    public float MovementSpeedGameplayValue => VehicleData!.GetTopSpeedGameplayValue(Rank);
    public float AccelerationGameplayValue => VehicleData!.GetAccelerationGameplayValue(Rank);
    public float DecelerationGameplayValue => VehicleData!.GetDecelerationGameplayValue(Rank);
    public float Range => VehicleData!.GetRange(Rank);

    /// <summary>Shots in a second.</summary>
    public float AttackSpeed => VehicleData!.GetAttackSpeed(Rank);

    /// <summary>
    /// While it stands still, so does the cooldown: in rooms that are made for vehicles, and in the open world for as long as nothing is fired.
    /// </summary>
    bool IsClockStopped => Game.InVehicleMode ? RiftManager.Instance.OrNone()?.DoesCurrentRoomRequireVehicle() == true : VehicleData!.FreeRoam
        && !ShootButton.isHeldDown;

    /// <summary>Readies a vehicle; the first of all without an id. One that the game does not know changes nothing.</summary>
    public void Equip(string? id)
    {
        if (DataStore.VehicleLookup[string.IsNullOrEmpty(id) ? VehicleManager.Default_Vehicle_ID : id] is not { } vehicle) return;
        VehicleData = vehicle;
        Rank = vehicle.GetRank() ?? 1;
        SpawnVehicle();
    }

    /// <summary>Readies the vehicle that everybody has.</summary>
    public void Unequip() => Equip(null);

    /// <summary>
    /// The local player stands there with its vehicle, or has chosen another one. A ride that was under way goes on, and the room hears of it.
    /// </summary>
    public void SetStateLocalPlayer(string? id)
    {
        Equip(id);
        if (IsActive) Activate(resuming: true, overrideRank: 0);
        else Publish(isRiding: false);
    }

    /// <summary>Goes on where the vehicle of a hero stood that is gone now: a ride is ridden to its end, whoever has lent the machine.</summary>
    public void TakeOver(Super former)
    {
        SetSuper(former.currentSuper);
        (ReadyTriggered, CooldownRemaining) = (former.ReadyTriggered, former.CooldownRemaining);
        if (!former.IsActive) return;
        Equip(former.VehicleData!.localItemID);
        // The ride would end with the one that has it.
        (TimeRemaining, former.TimeRemaining) = (former.TimeRemaining, 0);
        Activate(resuming: true, former.Rank ?? 0);
    }

    /// <summary>Another player has told the room about its vehicle.</summary>
    public void SetState(string jsonState)
    {
        if (!Json.TryRead<SuperServerData>(jsonState, out var state)) return;
        var wasActive = currentSuperState is { isActive: true };
        currentSuperState = state;
        if (VehicleData?.localItemID != state.vehicleID) Equip(state.vehicleID);
        if (state.isActive && !wasActive) Activate(resuming: false, overrideRank: 0);
        else if (!state.isActive && wasActive) Deactivate();
    }

    /// <summary>Fills the meter; a full one is announced once.</summary>
    public void AddSuper(float value)
    {
        if (!Game.InVehicleMode) return;
        currentSuper += value;
        SuperManager.SE_AddSuper.Raise(value);
        if (ReadyTriggered || !IsReady) return;
        ReadyTriggered = true;
        SuperManager.SE_SuperReady.Raise();
    }

    public void SetSuper(float value)
    {
        currentSuper = value;
        ReadyTriggered &= IsReady;
        SuperManager.SE_SetSuper.Raise(value);
    }

    /// <summary>The hero has picked up an orb.</summary>
    public void AddOrbSuper() => AddSuper(SuperManager.superFromOrb);

    public void AddSuperPercentage(float percentage) => AddSuper(RequiredSuper * percentage);

    /// <summary>No ride is left, and the next one has to wait.</summary>
    public void ResetSuperTimers() => (TimeRemaining, CooldownRemaining) = (0, CooldownTime);

    protected override void OnCreated()
    {
        photonPlayerManager = GetAbove<PhotonPlayerManager>();
        parentObject = new SceneObject("Vehicle") { IsActive = false };
        parentObject.SetParent(Object, keepWorldPlace: false);
    }

    protected override void OnFrame()
    {
        if (!IsLocalPlayer || VehicleData is null) return;
        if (IsActive)
        {
            if (IsClockStopped) return;
            TimeRemaining = MathF.Max(0, TimeRemaining - App.Time.Delta);
            if (!IsActive)
            {
                Deactivate();
                return;
            }
        }
        CooldownRemaining = MathF.Max(0, CooldownRemaining - App.Time.Delta);
    }

    /// <summary>The player leaves the room, or another hero takes over: nobody rides on.</summary>
    protected override void OnDisabled()
    {
        if (IsActive) EndRide();
    }

    void Publish(bool isRiding)
    {
        currentSuperState = new SuperServerData(VehicleData!.localItemID, isRiding);
        PhotonManager.Client.SetPlayerProperty(StateKey, JsonSerializer.Serialize(currentSuperState, Wire.Json));
    }
}
