/// <summary>The live model of a large prize on a reward track. It turns to the player while it waits, and once round when it is taken.</summary>
public sealed class TimelineGoalModel(Place _model) : Component
{
    const float SecondsBetweenTurns = 2.5f;

    bool isWaiting;

    public void Show(bool isCollectable, bool isCollected)
    {
        if (isWaiting && isCollected) StartRoutine(DoModelFullRotate());
        isWaiting = isCollectable;
    }

    public IEnumerator<Wait> DoModelRotate()
    {
        yield return Wait.For(_model.PunchRotation(new(0, 180, 0), 0.6f, vibrato: 2, elasticity: 0.3f).Ease(Ease.OutExpo).RealTime());
    }

    public IEnumerator<Wait> DoModelFullRotate()
    {
        yield return Wait.For(_model.TurnBy(new(0, 360, 0), 0.5f).Ease(Ease.OutExpo).RealTime());
    }

    public void ResetModel()
    {
        _model.StopTweens();
        _model.LocalRotation = Quaternion.Identity;
    }

    protected override void OnEnabled() => StartRoutine(Beckon());

    /// <summary>Half a turn that was cut short would stay.</summary>
    protected override void OnDisabled() => ResetModel();

    IEnumerator<Wait> Beckon()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsBetweenTurns);
            if (isWaiting && Get<Element>()!.IsShown) yield return Wait.For(StartRoutine(DoModelRotate()));
        }
    }
}
