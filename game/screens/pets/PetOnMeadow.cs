namespace Corvane;

/// <summary>A pet at home: it strolls about its place, or sits in front and keeps an eye on the mouse.</summary>
sealed class PetOnMeadow(Vector3 home, SceneObject bush) : Component
{
    const float Speed = 9, Stroll = 1.5f, FrontSize = 1.85f, BushSize = 0.62f, TurnTime = 0.16f;

    static readonly Vector3 front = new(1.2f, 0, 5.2f);
    static readonly Handle velX = "VelX", velZ = "VelZ";

    /// <summary>What is left of a pet that nobody has seen.</summary>
    static readonly Surface shade = new(Color.Hex("#24344F")) { Rim = Color.Hex("#8FB4E8").WithAlpha(0.5f) };

    readonly float phase = home.X;
    Animator? animator;

    /// <summary>Whether the player knew it when it was last drawn.</summary>
    bool? shown;

    /// <summary>Stands between an unknown pet and the player.</summary>
    public SceneObject Bush => bush;

    public bool IsChosen { get; set; }

    public void Show(PetData data, bool isKnown)
    {
        if (shown == isKnown) return;
        shown = isKnown;
        foreach (var old in Object.Children.ToArray()) old.Destroy();
        var model = data.SpawnUIModel(Object);
        if (!isKnown) ItemData.ChangeRendererMaterials(model, shade);
        animator = model.Get<Animator>();
        bush.IsActive = !isKnown;
    }

    protected override void OnCreated() => Place.LocalPosition = home;

    protected override void OnFrame()
    {
        var seconds = App.Time.RealDelta;
        if (seconds <= 0) return;
        var (sin, cos) = MathF.SinCos((float)(App.Time.RealNow * 0.35 % MathF.Tau) + phase);
        var isHidden = bush.IsActive;
        var goal = IsChosen ? front : isHidden ? home : home + new Vector3(cos * Stroll, 0, sin * Stroll);
        var way = goal - Place.LocalPosition;
        var step = way.Length() > Speed * seconds ? Vector3.Normalize(way) * Speed * seconds : way;
        Place.LocalPosition += step;
        Place.LocalScale = Vector3.Lerp(Place.LocalScale, new(IsChosen ? FrontSize : 1), 1 - MathF.Exp(-seconds / TurnTime));
        var speed = step.Length() / seconds;
        var yaw = speed > 0.3f ? Turn.YawOf(step) : IsChosen ? YawToMouse() : 0;
        Place.LocalRotation = Quaternion.Slerp(Place.LocalRotation, Turn.Yaw(yaw), 1 - MathF.Exp(-seconds / TurnTime));
        animator?.Set(velX, 0);
        animator?.Set(velZ, speed);
        // The bush goes along, so that a shadow stays one.
        bush.Place.LocalPosition = Place.LocalPosition + new Vector3(0.7f, -0.2f, 1.9f) * Place.LocalScale.Z;
        bush.Place.LocalScale = Place.LocalScale * BushSize;
    }

    float YawToMouse()
    {
        const float Most = 62;
        if (Object.GetAbove<ModelBox>() is not { } meadow) return 0;
        var aside = (App.Touches.Keys.Cursor.X - meadow.MiddlePixel.X) / App.Canvas.Scale + 380;
        return Math.Clamp(-aside * 0.09f, -Most, Most);
    }
}
