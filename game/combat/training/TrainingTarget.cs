/// <summary>A dummy that shows what a hit did to it. Shot down, it stands up again after a while.</summary>
sealed class TrainingTarget : EnemyUnit
{
    const float Health = 900, SecondsDown = 2;

    public static readonly Template Template = new("Training Target", Build);

    /// <summary>The way that it runs there and back, and the seconds for one way.</summary>
    Vector3 way;
    float seconds;

    /// <summary>Nobody wins anything by it.</summary>
    public override void KillUnit()
    {
        Get<Collider>()!.IsEnabled = false;
        GetBelow<UnitUI>()!.CleanUp();
        var model = Anim!.Place;
        model.ScaleTo(new Vector3(1.3f, 0.1f, 1.3f), 0.2f);
        this.PerformActionAfterDelay(() =>
        {
            model.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
            StandUp();
            Get<Collider>()!.IsEnabled = true;
        }, SecondsDown);
    }

    public override bool ShowsInCurrentTargetUI => false;

    public void Run(Vector3 way, float seconds) => (this.way, this.seconds) = (way, seconds);

    protected override void OnCreated()
    {
        base.OnCreated();
        StandUp();
        if (seconds > 0) Place.MoveBy(way, seconds).Ease(Ease.InOutSine).BackAndForth();
    }

    void StandUp()
    {
        levelData = 1;
        InitializeHealth(Health, 1);
        GetBelow<UnitUI>(withInactive: true)!.Initialise();
    }

    static SceneObject Build()
    {
        var middle = new SceneObject("Middle").At(new(0, 2.2f, 0));
        return new SceneObject("Target", new CapsuleCollider { Radius = 1.3f, Height = 4.6f, Centre = new(0, 2.3f, 0) },
            new TrainingTarget { centralBodyTransform = middle.Place })
            { Layer = WorldLayers.Enemy }.With(middle, TrainingDummy.Template.Build(), UnitUI.Build(5.6f, 2.2f));
    }
}
