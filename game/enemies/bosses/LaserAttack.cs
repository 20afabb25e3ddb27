/// <summary>Beams that turn about a place, one way and then the other. The hero runs along with them, or hides behind something.</summary>
public sealed class LaserAttack : BaseAttack
{
    const float TimeToBeam = 1, BeamHeight = 4;

    /// <summary>Of a <see cref="LaserParent"/>.</summary>
    public required Template laserBeamPrefab;

    public LaserParent? laserbeamInstance;

    /// <summary>The boss, which stood still for it, walks again afterwards.</summary>
    public bool enableDisableAgent = true;

    public List<RotationWrapper> rotationList = [];
    public float damageMultiplier = 1;

    /// <summary>Where the beams stand.</summary>
    public Vector3 attackPosition;

    public override float Length => TimeToBeam + rotationList.Sum(turn => turn.timeToRotate);

    public override void Play(Action? onComplete = null) => StartRoutine(Run(onComplete));

    public override void CleanUp(Unit unit)
    {
        base.CleanUp(unit);
        RemoveBeam();
    }

    IEnumerator<Wait> Run(Action? onComplete)
    {
        RemoveBeam();
        yield return Wait.Seconds(TimeToBeam);
        laserbeamInstance = laserBeamPrefab.Create<LaserParent>(attackPosition + new Vector3(0, BeamHeight, 0), Quaternion.Identity);
        laserbeamInstance.SetDamage(enemyUnit.RollDamage().value * damageMultiplier);
        foreach (var turn in rotationList)
        {
            laserbeamInstance.OrNone()?.Place.TurnBy(new(0, turn.rotationDegrees, 0), turn.timeToRotate).Ease(Ease.InOutSine);
            yield return Wait.Seconds(turn.timeToRotate);
        }
        if (enableDisableAgent) enemyUnit.SetAgentState(true);
        RemoveBeam();
        onComplete?.Invoke();
    }

    void RemoveBeam()
    {
        laserbeamInstance.OrNone()?.Object.Destroy();
        laserbeamInstance = null;
    }
}
