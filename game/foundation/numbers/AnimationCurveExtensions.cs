/// <summary>Curves that may not be drawn yet.</summary>
public static class AnimationCurveExtensions
{
    /// <summary>The value of a curve, level before its first point and after its last. A single point makes no curve, and gives 0.</summary>
    public static float ClampedEvaluation(this Curve curve, float x) => curve.Count < 2 ? 0 : curve.At(x);
}
