using Corvane.UI;

/// <summary>Leaves the operation or the arena, once the player has said that it means it.</summary>
public static class ExitGameModeButton
{
    public static SceneObject Build(Vector2 position, float size)
    {
        var button = Parts.Round("exit", Icons.Exit, Spot.Right, position, size, new KeyTouch { Key = Key.Escape });
        button.Get<Button>()!.Clicked.Bind(OnButtonPress);
        button.Add(new UIInteractionSoundPlayer());
        return button;
    }

    public static void OnButtonPress() =>
        ConfirmationPopup.Instance.Open(CVLocalization.GetTranslation(Game.CurrentGameMode == GameMode.Operation ? "EndOperation" : "EndArena"), Leave, () => ViewManager.instance.GoToPreviousView());

    static void Leave()
    {
        ViewManager.instance.ResetViews();
        if (Game.CurrentGameMode == GameMode.Operation) RiftManager.Instance.ExitRift();
        else ArenaManager.Instance.ExitArena(forcedQuit: false);
    }
}
