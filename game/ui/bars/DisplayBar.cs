namespace Corvane;

/// <summary>A bar that shows a value as a part of another, with a number if wanted.</summary>
public class DisplayBar : Component
{
    public required Bar bar;
    public Label? label;
    public bool isActive;
    public float val, max;

    public virtual void Setup(float val, float max) => (this.val, this.max, isActive) = (val, max, true);

    public virtual void UpdateDisplay(float val, float max) => bar.Value = max > 0 ? MathF.Max(val, 0) / max : 0;
}
