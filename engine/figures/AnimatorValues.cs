namespace Corvane.Engine;

/// <summary>The numbers, flags and triggers of one animator by name, with a softened copy of each for the movements.</summary>
sealed class AnimatorValues
{
    /// <summary>How much of a difference is left after a second.</summary>
    const float Sharpness = 14;

    readonly List<int> names = [];
    readonly List<float> values = [];
    readonly List<float> soft = [];

    public float Get(Handle name) => names.IndexOf(name.Number) is >= 0 and var at ? values[at] : 0;

    public float Soft(Handle name) => names.IndexOf(name.Number) is >= 0 and var at ? soft[at] : 0;

    public void Set(Handle name, float value)
    {
        var at = names.IndexOf(name.Number);
        if (at >= 0) { values[at] = value; return; }
        names.Add(name.Number);
        values.Add(value);
        soft.Add(0);
    }

    public void Reset(Dictionary<Handle, float> defaults)
    {
        names.Clear();
        values.Clear();
        soft.Clear();
        foreach (var (name, value) in defaults)
        {
            names.Add(name.Number);
            values.Add(value);
            soft.Add(value);
        }
    }

    public void Soften(float seconds)
    {
        var part = 1 - MathF.Exp(-Sharpness * seconds);
        for (var i = 0; i < soft.Count; i++) soft[i] += (values[i] - soft[i]) * part;
    }
}
