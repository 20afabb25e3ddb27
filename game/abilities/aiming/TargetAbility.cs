/// <summary>
/// An ability that strikes the ground. A ring shows how far it reaches, and a disc at each spot what will be struck: both the discs and the strikes come from
/// <see cref="SpotAt"/>,
/// so that nothing else is hit. It begins at the target of the hero's gun, or at the hero.
/// </summary>
public abstract class TargetAbility : AimedAbility
{
    static readonly Color refused = Color.Hex("#5A6078");

    /// <summary>Units of the world for one of the canvas.</summary>
    public static float rangeSensitivity = 0.5f;

    public TargetingControlData controlValues = App.Definitions.Find<TargetingControlData>("aiming")!;
    public float maxTargetRangeRadius = 25;

    /// <summary>Of each spot.</summary>
    public float targetRadius = 6;

    public Template targetObjectPrefab = AimMarks.Target, rangeObjectPrefab = AimMarks.Range;

    /// <summary>Where it is aimed at, and the ground there.</summary>
    public Vector3 currentPos, finalPositon;

    readonly List<SceneObject> spots = [];
    readonly Hit[] waterHits = new Hit[12];
    SceneObject? targetObjectInstance, rangeObjectInstance;
    Vector3 startOffset;

    /// <summary>The middle of what is shown, which is a moment behind the finger.</summary>
    protected Vector3 MarkerPosition => targetObjectInstance!.Place.Position;

    protected virtual int Spots => 1;
    protected sealed override Vector3 Aim => finalPositon;

    public override Vector2 GetDragTo(Vector3 point) => ToDrag(point - owner.Place.Position - startOffset) / rangeSensitivity;

    /// <summary>Where a spot lies against the point that is aimed at.</summary>
    protected virtual Vector3 SpotAt(int index) => default;

    protected override void OnPressed()
    {
        base.OnPressed();
        var hero = owner.Place.Position;
        startOffset = owner.heroShooting.currentTarget.OrNone() is { } target ? target.transform.Position - hero : default;
        if (startOffset.Length() >= maxTargetRangeRadius) startOffset = default;
        currentPos = hero + startOffset;
        rangeObjectInstance = Show(rangeObjectPrefab, hero, maxTargetRangeRadius, null);
        targetObjectInstance = new SceneObject("Target").At(currentPos);
        App.Scenes.Add(targetObjectInstance);
        for (var i = 0; i < Spots; i++) spots.Add(Show(targetObjectPrefab, currentPos, targetRadius, targetObjectInstance));
        OnHeld();
    }

    protected override void OnHeld()
    {
        base.OnHeld();
        var hero = owner.Place.Position;
        var way = startOffset + Way * rangeSensitivity;
        if (way.Length() >= maxTargetRangeRadius) way = Vector3.Normalize(way) * maxTargetRangeRadius;
        currentPos = hero + way;
        rangeObjectInstance!.Place.Position = hero;
        targetObjectInstance!.Place.MoveTo(currentPos, controlValues.Smoothing * controlValues.Speed / 60).Ease(controlValues.MovementEase);
        var color = CheckValid() ? data.Color : refused;
        for (var i = 0; i < spots.Count; i++)
        {
            spots[i].Place.LocalPosition = SpotAt(i);
            spots[i].Get<Marker>()!.Color = color;
        }
    }

    protected override void OnLetGo()
    {
        targetObjectInstance?.Destroy();
        rangeObjectInstance?.Destroy();
        (targetObjectInstance, rangeObjectInstance) = (null, null);
        spots.Clear();
    }

    /// <summary>Finds the ground below the aim. Where there is none, or it lies too deep, nothing can be cast.</summary>
    protected override bool CheckValid()
    {
        var found = App.Physics.Ray(currentPos + new Vector3(0, 10, 0), -Vector3.UnitY, waterHits, 100, controlValues.RayLayerMask);
        if (found == 0) return false;
        finalPositon = waterHits[0].Point;
        return found > 1 || finalPositon.Y - owner.Place.Position.Y > controlValues.minTerrainHeight;
    }

    SceneObject Show(Template template, Vector3 position, float radius, SceneObject? parent)
    {
        var mark = template.Create(position, parent);
        mark.Place.LocalScale = new Vector3(radius);
        mark.Get<Marker>()!.Color = data.Color;
        return mark;
    }
}
