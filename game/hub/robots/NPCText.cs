using Corvane.UI;

/// <summary>
/// The box in which somebody speaks: the large one, whose lines wait for the player, or a bubble over the head of a robot that talks to itself.
/// </summary>
public sealed class NPCText : UIPanel
{
    const float BubbleTime = 0.2f, SecondsToSimulate = 1;

    static readonly ViewPart Part = new(() => new NPCText().Build()) { Modal = modalViewName.npcDialog };

    public readonly Label npcNameText = Parts.Text("", Style.Heading, Style.Accent, TypeWeight.Bold), npcMessageText = Parts.Text("");
    public SceneObject okButton = null!;

    /// <summary>How long a delayed line keeps the player from going on.</summary>
    public float waitTimePerCharacter = 0.025f;

    /// <summary>The player has read the line.</summary>
    public bool canContinue;

    /// <summary>A bubble over a thing in the world. It is closed until it has something to say.</summary>
    public static NPCText Bubble(SceneObject speaker, float height)
    {
        var bubble = new NPCText();
        var text = bubble.npcMessageText;
        (text.TypeSize, text.Size, text.Wraps, text.FitsHeight, text.Across) = (Style.Small, new(300, 0), true, true, Align.Middle);
        var ground = Parts.Panel(24);
        (ground.Spot, ground.Size, ground.FitsHeight, ground.FitsWidth, ground.IsTouchable) = (Spot.Bottom, default, true, true, false);
        (ground.Order, ground.Flow) = (-1, new Column { Padding = new(24, 16) });
        var made = new SceneObject("bubble", ground, new WorldAnchor { Offset = new(0, height, 0) }, new ReadableSign(), bubble)
            .With(new SceneObject("text", text));
        made.Place.LocalScale = Vector3.Zero;
        speaker.With(made);
        return bubble;
    }

    public IEnumerator<Wait> DisplayMessageList(NPCDialogArgs dialogArgs)
    {
        Place.LocalScale = Vector3.One;
        npcNameText.Text = dialogArgs.npcName;
        foreach (var message in dialogArgs.messages) yield return Wait.For(StartRoutine(DisplayText(message)));
    }

    public IEnumerator<Wait> DisplayText(string message) => Display(message, secondsBefore: 0);

    /// <summary>Lets the player go on only after the time that it takes to read the line.</summary>
    public IEnumerator<Wait> DisplayDelayedText(string message) => Display(message, CalculateWaitTime(message));

    public float CalculateWaitTime(string message) => waitTimePerCharacter * message.Length;

    public void OnOkButtonClicked() => canContinue = true;

    /// <summary>Opens the bubble for a while.</summary>
    public void DisplayText(string msg, float time)
    {
        npcMessageText.Text = msg;
        Place.ScaleTo(1, BubbleTime).Ease(Ease.OutBack);
        this.PerformActionAfterDelay(SetDefault, time);
    }

    public void SetDefault() => Place.ScaleTo(0, BubbleTime).Then(() => npcNameText.Text = "");

    protected override void OnDisabled()
    {
        Place.LocalScale = Vector3.Zero;
        npcNameText.Text = "";
    }

    IEnumerator<Wait> Display(string message, float secondsBefore)
    {
        npcMessageText.Text = message;
        if (secondsBefore > 0)
        {
            okButton.IsActive = false;
            yield return Wait.Seconds(secondsBefore);
        }
        (canContinue, okButton.IsActive) = (false, true);
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(OnOkButtonClicked, SecondsToSimulate);
        // An opponent does not wait for the last line.
        yield return Wait.Until(() => canContinue || Game.CurrentGameMode == GameMode.Pvp);
        okButton.IsActive = canContinue = false;
    }

    SceneObject Build()
    {
        (npcMessageText.Wraps, npcMessageText.FitsHeight) = (true, true);
        okButton = Parts.Button("OK", OnOkButtonClicked, isMain: true, isRepeated: true);
        okButton.Add(new KeyTouch { Key = Key.E });
        okButton.Add(new KeyTouch { Key = Key.Escape });
        okButton.With(Parts.KeyCap(Key.E));
        okButton.Find("key")!.Get<Element>()!.IsFree = true;
        var box = Parts.Cover();
        (box.Spot, box.Position, box.Size, box.FitsHeight, box.Flow) =
            (Spot.Bottom, new(0, -64), new(1180, 0), true, new Row { Padding = new(44, 32), Gap = 32 });
        return new SceneObject("Dialog", new Element { Spot = Spot.All, Order = 4, TakesTouch = true }, new ViewElement { In = Entrance.From(0, 80) }, this,
            new NPCManager { npcTextDialogView = this }).With(
            new SceneObject("box", box)
                .With(new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 8 } })
                .With(new SceneObject("name", npcNameText), new SceneObject("text", npcMessageText)), okButton));
    }
}
