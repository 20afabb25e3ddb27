/// <summary>Beams that turn about a place, one way and then the other. The hero runs along with them, or hides behind something.</summary>
public sealed class LaserAttack : BaseAttack
{
    const float TimeToBeam = 1, BeamHeight = 4;

    static readonly Template strip = new("Beam Mark", () => new SceneObject("Beam Mark", new Marker { Shape = MarkerShape.Line }));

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
        foreach (var beam in laserBeamPrefab.Get<LaserParent>()!.laserList) Mark(beam);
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

    /// <summary>Shows on the ground where a beam will come. When the mark is full, it hurts there.</summary>
    void Mark(LaserBeamBase beam)
    {
        var start = attackPosition + beam.Place.LocalPosition;
        var mark = strip.Create(start with { Y = attackPosition.Y }, beam.Place.LocalRotation).Get<Marker>()!;
        var isStopped = App.Physics.Ray(start + new Vector3(0, BeamHeight, 0), mark.Place.Forward, out var hit, beam.MaxLength, WarningLine.Cover);
        (mark.Radius, mark.Width) = (isStopped ? hit.Distance : beam.MaxLength, beam.width);
        mark.FillUp(TimeToBeam + beam.HarmlessTime).Then(mark.Object.Destroy);
    }

    void RemoveBeam()
    {
        laserbeamInstance.OrNone()?.Object.Destroy();
        laserbeamInstance = null;
    }
}
