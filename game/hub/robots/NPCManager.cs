/// <summary>Lets one robot speak at a time. Whoever asks while another one speaks is not heard, and goes on at once.</summary>
public sealed class NPCManager : Singleton<NPCManager>
{
    public NPCText npcTextDialogView = null!;
    public SoundData? botBeeps = App.Definitions.Find<SoundData>("bot_beeps");
    public bool NPCTextViewBusy;

    /// <summary>It stands with the display.</summary>
    public NPCManager() => DontDestroyOnLoadEnabled = false;

    public IEnumerator<Wait> ShowMessagesRoutine(NPCDialogArgs dialogArgs)
    {
        // A dialog comes to its end here, whatever becomes of the robot.
        if (!NPCTextViewBusy) yield return Wait.For(StartRoutine(Show(dialogArgs)));
    }

    IEnumerator<Wait> Show(NPCDialogArgs dialogArgs)
    {
        NPCTextViewBusy = true;
        ViewManager.instance.ShowModalView(modalViewName.npcDialog);
        if (botBeeps is { Clips: { Length: > 0 } beeps }) SoundManager.Instance.OrNone()?.PlaySound(beeps[App.Chance.Whole(0, beeps.Length)]);
        yield return Wait.For(npcTextDialogView.StartRoutine(npcTextDialogView.DisplayMessageList(dialogArgs)));
        NPCTextViewBusy = false;
        ViewManager.instance.HideCurrentModal(instantAction: true);
    }
}
