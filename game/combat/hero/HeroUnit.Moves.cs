// How the hero moves other than by walking: rolls, teleports, and being thrown.
public sealed partial class HeroUnit
{
    /// <summary>Charges to roll; they come back one after another.</summary>
    public int currentRollCount;

    public bool isRolling;

    /// <summary>Seconds gathered towards the next charge.</summary>
    public float rollTimer;

    public float baseRollCooldown = 3;
    public float rollTime = 0.5f;

    /// <summary>In a second.</summary>
    public float rollDistance = 44;

    public float rollInvulnerabiltyTime = 0.1f;

    /// <summary>Seen where a teleport begins and where it ends.</summary>
    public Template teleportEffect = null!;

    /// <summary>Teleports and throws that have not ended yet; they may overlap.</summary>
    int journeys;

    public int MaxRolls => 1 + (int)AttributeManager.GetAdditiveAttributeValue<IncreaseMaxRollsItemAttribute>();

    public int CurrentRollCount
    {
        get => Math.Clamp(currentRollCount, 0, MaxRolls);
        set => currentRollCount = value;
    }

    /// <summary>Attributes can only shorten it.</summary>
    public float RollCooldown =>
        Math.Clamp(baseRollCooldown * AttributeManager.GetMultiplicitiveAttributeValue<DecreaseRollCooldownItemAttribute>(), 0, baseRollCooldown);

    /// <summary>From 0 to 1.</summary>
    public float RollTimeoutPercentage => RollCooldown > 0 ? rollTimer / RollCooldown : 0;

    public bool CanRoll => CurrentRollCount > 0 && !isRolling && !super.IsActive && CanMove;

    public void Roll()
    {
        if (CanRoll) StartRoutine(RollForward());
    }

    /// <summary>Puts the hero somewhere else at once, and shows it there after some seconds.</summary>
    public void Teleport(Vector3 destination, float time, bool reviveOnFinish, Action? onCompleteAction = null)
    {
        Depart();
        character.CharacterAnimation.ResetCharacter();
        character.Object.IsActive = false;
        ShowTeleport(Place.Position);
        cc.Place.Position = destination;
        this.PerformActionAfterDelay(() =>
        {
            Arrive();
            ShowTeleport(Place.Position);
            if (reviveOnFinish) Revive(1);
            onCompleteAction?.Invoke();
        }, time);
    }

    public void InstantTeleport(Vector3 destination)
    {
        Depart();
        cc.Place.Position = destination;
        this.PerformActionAtEndOfFrame(Arrive);
    }

    /// <summary>Sends a companion somewhere. One that cannot stand there stays, and the call is over at once.</summary>
    public void TeleportNavMeshAgent(Walker agent, Vector3 destination, float time, Action? onComplete)
    {
        var start = agent.Place.Position;
        ShowTeleport(start);
        if (!agent.Warp(destination))
        {
            onComplete?.Invoke();
            return;
        }
        this.PerformActionAfterDelay(() =>
        {
            if (agent.Exists()) ShowTeleport(agent.Place.Position);
            onComplete?.Invoke();
        }, time);
    }

    public void Rotate(Place lookAtTarget) => cc.Place.LookAt(lookAtTarget.Position);

    /// <summary>A blast throws the hero. It lands on the ground; the copies of other players' heroes are thrown on their own devices.</summary>
    public override void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time)
    {
        if (!IsDecidedHere || IsDead || !cc.IsOn) return;
        App.Ground.TryNearest(targetPosition, out var landing);
        if (isLocalPlayer && Controls.instance.Exists()) Controls.instance.speed = 0;
        isTeleporting = true;
        journeys++;
        cc.Place.JumpTo(landing, jumpPower, numberOfJumps, time);
        this.PerformActionAfterDelay(EndJourney, time);
    }

    IEnumerator<Wait> RollForward()
    {
        isRolling = true;
        SetInvunerable(rollInvulnerabiltyTime);
        character.CharacterAnimation.Roll();
        currentRollCount = CurrentRollCount - 1;
        rollTimer = 0;
        heroShooting.Reload();
        AttributeManager.ExecuteAttributes<OnStartRollItemAttribute>(this);
        for (var left = rollTime; left > 0;)
        {
            var part = MathF.Min(left, App.Time.Delta);
            left -= part;
            var step = rollDistance * part;
            if (!IsDead && Controls.instance.OrNone()?.CheckTerrain(cc.Place, step) != false) cc.Move(character.Place.Forward * step);
            yield return Wait.NextFrame;
        }
        AttributeManager.ExecuteAttributes<OnEndRollItemAttribute>(this);
        isRolling = false;
    }

    void RechargeRolls()
    {
        var cooldown = RollCooldown;
        if (CurrentRollCount >= MaxRolls)
        {
            rollTimer = cooldown;
            return;
        }
        rollTimer += App.Time.Delta;
        if (rollTimer < cooldown) return;
        currentRollCount = CurrentRollCount + 1;
        rollTimer = 0;
    }

    void Depart()
    {
        cc.Place.StopTweens();
        cc.IsEnabled = false;
        isTeleporting = true;
        journeys++;
        if (isLocalPlayer) ActionManager.NoItemsSet.Raise();
    }

    void Arrive()
    {
        character.Object.IsActive = true;
        cc.IsEnabled = true;
        if (isLocalPlayer) ActionManager.OfferAgain();
        EndJourney();
    }

    /// <summary>The hero moves by itself again only when the last of them is over.</summary>
    void EndJourney() => isTeleporting = --journeys > 0;

    void EndJourneys()
    {
        if (journeys == 0) return;
        journeys = 1;
        Arrive();
    }

    void ShowTeleport(Vector3 point) => teleportEffect.Create(point);
}
