/// <summary>The thresholds of a target's health, rising from the lowest. Falling below one is an event: segments of the bar, pickups, phases.</summary>
public static class HealthUtility
{
    /// <summary>The thresholds between so many equal parts: one fewer than there are parts.</summary>
    public static float[] Divide(float health, int divisions)
    {
        var breakpoints = new float[Math.Max(divisions, 1) - 1];
        for (var i = 0; i < breakpoints.Length; i++) breakpoints[i] = health / divisions * (i + 1);
        return breakpoints;
    }

    /// <summary>Reports one threshold at most, the lowest that the hit went through. Ending exactly on it is not below it.</summary>
    public static bool DidHitBreakpoint(float[] breakpoints, float startingHealth, float endingHealth, Action<int>? onHitBreakPoint)
    {
        for (var i = 0; i < breakpoints.Length; i++)
        {
            if (startingHealth <= breakpoints[i] || endingHealth >= breakpoints[i]) continue;
            onHitBreakPoint?.Invoke(i);
            return true;
        }
        return false;
    }

    /// <summary>How many segments of the bar are lost.</summary>
    public static int QuantityOfBreakPointsHit(float[] breakpoints, float currentHealth)
    {
        var count = 0;
        foreach (var breakpoint in breakpoints)
            if (breakpoint > currentHealth) count++;
        return count;
    }
}
