/// <summary>Counts kills in quick succession, in operations and in the arena: each adds one and begins the time anew in which the next must come.</summary>
public static class ComboManager
{
    public const float timeout = 8;

    static Routine? countdown;

    /// <summary>A kill was counted.</summary>
    public static event Action? E_ComboIncrement;

    /// <summary>No other kill came in time.</summary>
    public static event Action? E_ComboComplete;

    /// <summary>Kills in the current combo.</summary>
    public static int comboCounter { get; private set; }

    /// <summary>Seconds left for the next kill.</summary>
    public static float timeoutCounter { get; private set; } = timeout;

    /// <summary>Called by the manager of enemies when it starts.</summary>
    public static void Initialise()
    {
        UnitManager.SE_UnitDied -= OnUnitDied;
        UnitManager.SE_UnitDied += OnUnitDied;
        SuperManager.ResetComboTotals();
        Reset();
    }

    public static void OnUnitDied(Unit unit)
    {
        if (Game.CurrentGameMode is not (GameMode.Operation or GameMode.Arena)) return;
        comboCounter++;
        timeoutCounter = timeout;
        E_ComboIncrement.Raise();
        AttributeManager.ExecuteAttributes<OnComboItemAttribute>(unit);
        // Whatever ended the last countdown, a combo never stays without one.
        if (countdown is not { IsOver: false }) countdown = IEnumeratorObject.Instance.StartRoutine(ComboCountdown());
    }

    static IEnumerator<Wait> ComboCountdown()
    {
        while (timeoutCounter > 0)
        {
            timeoutCounter -= App.Time.Delta;
            yield return Wait.NextFrame;
        }
        E_ComboComplete.Raise();
        SuperManager.ResetComboTotals();
        Reset();
    }

    static void Reset() => (comboCounter, timeoutCounter) = (0, timeout);
}
