namespace Corvane;

/// <summary>For development: what is only to be seen for a while.</summary>
public static class GizmoExtensions
{
    /// <summary>Does something in every frame until the time is up.</summary>
    public static IEnumerator<Wait> GizmoRoutine(Action? action, float time)
    {
        for (var passed = 0f; passed < time;)
        {
            passed += App.Time.Delta;
            action?.Invoke();
            yield return Wait.NextFrame;
        }
    }
}
