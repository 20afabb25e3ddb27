/// <summary>Shows the way to a point.</summary>
public sealed class TargetPointer : TargetPointerBase
{
    public static readonly Template Template = MakeTemplate("Target Pointer", Color.Hex("#00FFFD").Times(1.2f), () => new TargetPointer());

    /// <summary>How far from the hero it is.</summary>
    public float forwardOffset = 6;

    protected override void Follow(Vector3 hero)
    {
        Place.LookAt(LookAtPoint with { Y = Place.Position.Y });
        GoBeside(hero, LookAtPoint, forwardOffset);
        CheckDistance(hero, LookAtPoint);
    }
}
