using Corvane;
using Corvane.UI;

/// <summary>The box in which somebody speaks. Each line waits for the player.</summary>
public sealed class NPCText : UIPanel
{
    static readonly ViewPart Part = new(() => new NPCText().Build()) { Modal = modalViewName.npcDialog };

    public readonly Label npcNameText = Parts.Text("", Style.Heading, Style.Accent, TypeWeight.Bold), npcMessageText = Parts.Text("", 34);
    public SceneObject okButton = null!;

    /// <summary>The player has read the line.</summary>
    public bool canContinue;

    public IEnumerator<Wait> DisplayMessageList(NPCDialogArgs dialogArgs)
    {
        npcNameText.Text = dialogArgs.npcName;
        foreach (var message in dialogArgs.messages) yield return Wait.For(StartRoutine(DisplayText(message)));
    }

    public IEnumerator<Wait> DisplayText(string message)
    {
        npcMessageText.Text = message;
        (canContinue, okButton.IsActive) = (false, true);
        yield return Wait.Until(() => canContinue);
        okButton.IsActive = canContinue = false;
    }

    public void OnOkButtonClicked() => canContinue = true;

    SceneObject Build()
    {
        (npcMessageText.Wraps, npcMessageText.FitsHeight) = (true, true);
        okButton = Parts.Button("OK", OnOkButtonClicked, isMain: true, isRepeated: true);
        okButton.Add(new KeyTouch { Key = Key.E });
        var box = Parts.Panel();
        (box.Spot, box.Position, box.Size, box.FitsHeight, box.Flow) = (Spot.Bottom, new(0, -64), new(1180, 0), true, new Row { Padding = new(44, 32), Gap = 32 });
        return new SceneObject("Dialog", new Element { Spot = Spot.All, Order = 4, TakesTouch = true }, new ViewElement { In = Entrance.From(0, 80) }, this, new NPCManager { npcTextDialogView = this }).With(
            new SceneObject("box", box).With(new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 8 } }).With(new SceneObject("name", npcNameText), new SceneObject("text", npcMessageText)), okButton));
    }
}
