/// <summary>Lets a model bob up and down without end, once it is told to begin.</summary>
public sealed class ModelHover : Component
{
    public float topPos = 0.5f, bottomPos;
    public float upTime = 1, downTime = 1;
    public Ease upease = Ease.InOutSine, downease = Ease.InOutSine;

    public void StartNew()
    {
        Place.StopTweens();
        this.StopTweens();
        Place.LocalPosition = default;
        this.InTurn(
            () => Place.LocalMoveTo(new Vector3(0, topPos, 0), upTime).Ease(upease),
            () => Place.LocalMoveTo(new Vector3(0, bottomPos, 0), downTime).Ease(downease)).Repeat();
    }
}
