/*
 * Builds the round exit button, which Escape also triggers, and asks for confirmation before
 * anything ends. Question and Leave both choose by the current game mode: one picks the text, the
 * other the manager that ends the run.
 */
using Corvane.UI;

/// <summary>Leaves the operation, the arena or the duel, once the player has said that it means it.</summary>
public static class ExitGameModeButton
{
    public static SceneObject Build(Vector2 position, float size)
    {
        var button = Parts.Round("exit", Icons.Exit, Spot.Right, position, size, new KeyTouch { Key = Key.Escape });
        button.Get<Button>()!.Clicked.Bind(OnButtonPress);
        button.Add(new UIInteractionSoundPlayer());
        return button;
    }

    /// <summary>
    /// Staying just returns to the view before the popup; Leave runs on consent.
    /// </summary>
    public static void OnButtonPress() =>
        ConfirmationPopup.Instance.Open(CVLocalization.GetTranslation(Question), Leave, () => ViewManager.instance.GoToPreviousView(), "Leave", "Stay");

    /// <summary>
    /// Any mode but Operation and Pvp counts as the arena, here and in Leave, so a new mode needs a
    /// case in both.
    /// </summary>
    static string Question => Game.CurrentGameMode switch
    {
        GameMode.Operation => "EndOperation",
        GameMode.Pvp => PvPManager.Instance.IsMatch ? "EndDuel" : "EndPractice",
        _ => "EndArena",
    };

    static void Leave()
    {
        ViewManager.instance.ResetViews();
        switch (Game.CurrentGameMode)
        {
            case GameMode.Operation: RiftManager.Instance.ExitRift(); break;
            case GameMode.Pvp: PvPManager.Instance.GiveUp(); break;
            default: ArenaManager.Instance.ExitArena(forcedQuit: false); break;
        }
    }
}
