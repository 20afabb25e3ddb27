/// <summary>What lies on the ground while the hero aims. All are of size 1 and grow with the ability.</summary>
static class AimMarks
{
    public static readonly Template Target = new("Aim Target", () => new SceneObject("Aim Target", new Marker { Radius = 1 }));
    public static readonly Template Range = new("Aim Range", () => new SceneObject("Aim Range", new Marker { Shape = MarkerShape.Ring, Radius = 1 }));
    public static readonly Template Line = new("Aim Line", () => new SceneObject("Aim Line", new Marker { Shape = MarkerShape.Line }));
}
