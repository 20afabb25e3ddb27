/// <summary>For development: sends a walker to where the mouse is pressed, and marks the place for a moment.</summary>
public sealed class TestNavMesh : Visual
{
    const float SecondsMarked = 1;

    public required View cam;
    public required Walker agent;

    Vector3 goal;
    float mark;

    public override (Vector3 Centre, float Radius) Reach => (goal, 2);

    public override void Draw(DrawList list)
    {
        if (mark > 0) list.AddSphere(goal, mark, Color.White);
    }

    protected override void OnFrame()
    {
        foreach (var touch in App.Touches.All)
            if (touch.Phase == TouchPhase.Began && App.Physics.Ray(cam.Position, cam.ToRay(touch.Position), out var hit)) Send(hit.Point);
    }

    void Send(Vector3 point)
    {
        (goal, mark) = (point, 1);
        agent.GoTo(point);
        StopRoutines();
        StartRoutine(GizmoExtensions.GizmoRoutine(() => mark = MathF.Max(0, mark - App.Time.Delta / SecondsMarked), SecondsMarked));
    }
}
