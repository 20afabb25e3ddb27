namespace Corvane;

/// <summary>What the hero is doing at large: every system asks here whether it roams the hub or is inside a run, a duel or the arena.</summary>
public static class Game
{
    /// <summary>Raised by every call that sets the mode, also when it stays the same.</summary>
    public static event Action<GameMode>? SE_OnChangedGameMode;

    public static GameMode CurrentGameMode { get; private set; } = GameMode.FreeRoam;

    /// <summary>The version of this build.</summary>
    public static string Version { get; } = typeof(Game).Assembly.GetName().Version!.ToString(3);

    /// <summary>
    /// Nothing is being played, and nothing was asked for that is still being paid or on its way. Only then does an operation, the arena or a duel begin.
    /// </summary>
    public static bool IsFree => CurrentGameMode == GameMode.FreeRoam && RiftManager.Instance.OrNone() is not { IsOpening: true }
        && ArenaManager.Instance.OrNone() is not { IsEntering: true };

    /// <summary>Whether buff experience is won.</summary>
    public static bool InBuffXpMode => CurrentGameMode is GameMode.Operation or GameMode.Arena;

    /// <summary>Whether the vehicle charges and may be called.</summary>
    public static bool InVehicleMode => CurrentGameMode is GameMode.Operation or GameMode.Arena;

    public static void SetCurrentGameMode(GameMode mode)
    {
        CurrentGameMode = mode;
        SE_OnChangedGameMode.Raise(mode);
    }

    /// <summary>What coins are worth here: an operation's floor multiplies them, and a part of a coin is lost.</summary>
    public static int GetCoinValue(int coins) =>
        CurrentGameMode == GameMode.Operation ? (int)(coins * RiftManager.Instance.CurrentOperationData!.coinMultiplier) : coins;
}
