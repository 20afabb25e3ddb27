/// <summary>Grows as far as the stick is pushed.</summary>
public sealed class PowerCircle : Component
{
    public float multiplier = 0.1f;

    protected override void OnFrame() => Place.LocalScale = new Vector3((Controls.instance.OrNone()?.currentDir.Length() ?? 0) * multiplier);
}
