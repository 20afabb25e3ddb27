/*
 * Shows one operation as a tall tile and reports when the player chooses it. The constructor makes
 * the parts that depend on the operation, Build joins them into one scene object, and Setup fills
 * in the texts and switches the glow, the lock and the banner by the player's progress. Setup can
 * run again whenever that progress changes, since it only sets values on parts that exist already.
 * A click on the button ends in OnEnterPressed, which passes the tile and the operation's id to
 * OnRiftEntryClicked.
 */
using Corvane.UI;

/// <summary>One operation of the list: what awaits the player, and how far it has come there.</summary>
public sealed class RiftEntryModule : Component
{
    public const float Width = 500, Height = 1120;

    public readonly FloorData operationData;
    /// <summary>
    /// Stays usable after a click, so the same tile can be chosen more than once.
    /// </summary>
    public readonly CVButton enterButton = new() { disableAfterClick = false };
    public readonly Label operationLevelText = new() { Spot = Spot.BottomEdge, Position = new(0, -76), Size = new(-48, 56), TypeSize = Style.Heading,
        Weight = TypeWeight.Bold };
    public readonly SceneObject completedBanner, lockedBanner, glowPulse;
    public readonly Panel highlight = new() { Spot = Spot.All, Size = new(12), Color = Color.Clear, Corner = Style.WideCorner + 6, Border = Style.Accent,
        BorderWidth = 5, TakesTouch = false };

    /// <summary>The tile was tapped; with the id of its operation.</summary>
    public Action<RiftEntryModule, int>? OnRiftEntryClicked;

    readonly OperationPicture tileImage = new();
    readonly Label enemyLevels = new() { Spot = Spot.BottomEdge, Position = new(0, -34), Size = new(-48, 36), TypeSize = Style.Small,
        Weight = TypeWeight.SemiBold, Color = Style.Quiet };

    /// <summary>Enter chooses the operation that stands in the middle.</summary>
    public readonly KeyTouch key = new() { Key = Key.Enter };

    /// <summary>
    /// Null when nothing has to be done first; Setup then leaves the line under the lock empty.
    /// </summary>
    readonly FloorData? before;
    readonly Label after = new() { Spot = Spot.Middle, Position = new(0, 56), Size = new(Width - 48, 40), TypeSize = Style.Body, Weight = TypeWeight.SemiBold };

    /// <param name="before">What has to be done first.</param>
    public RiftEntryModule(FloorData operation, FloorData? before)
    {
        (operationData, this.before) = (operation, before);
        // The panel is kept in a local because it is needed twice: as the element of the glow
        // object and as the image that the pulse works on.
        var glow = new Panel { Spot = Spot.All, Color = Color.Clear, Corner = Style.WideCorner, Border = operation.color, BorderWidth = 6, TakesTouch = false };
        glowPulse = new SceneObject("glow", glow, new GlowPulse { glowImage = glow, scaleAmount = 1.09f, scaleTime = 1.4f, fadeTime = 1.4f });
        completedBanner = Banner(Icons.Check, "OperationDone", Style.Good);
        lockedBanner = new SceneObject("locked",
            new Panel { Spot = Spot.All, Color = Style.Ground.WithAlpha(0.3f), Corner = Style.WideCorner, TakesTouch = false }).With(
            new SceneObject("lock", new ImageBox { Image = Icons.Lock, Size = new(84), Position = new(0, -20), Color = Style.Text }),
            new SceneObject("after", after));
        enterButton.Clicked.Bind(OnEnterPressed);
    }

    public SceneObject Build()
    {
        var card = new SceneObject("card", new Element { Spot = Spot.All }).With(
            glowPulse, tileImage.Build(new Element { Spot = Spot.All }), new SceneObject("title", operationLevelText), new SceneObject("levels", enemyLevels),
            lockedBanner, completedBanner, new SceneObject("highlight", highlight));
        // The button sits on the outermost object but targets the card inside it. The operation's
        // own scale is set on the tile between them, so the two do not write to the same
        // transform.
        enterButton.targetTransform = card.Place;
        var tile = new SceneObject("tile", new Element { Spot = Spot.All }).With(card);
        tile.Place.LocalScale = operationData.tileScale;
        return new SceneObject(operationData.Id, new Element { Size = new(Width, Height), TakesTouch = true }, enterButton, key,
            new UIInteractionSoundPlayer(), this).With(tile);
    }

    /// <summary>Shows the operation as it stands with the player.</summary>
    public void Setup(bool isNext)
    {
        var record = OperationManager.Instance;
        // The highlight is cleared on each Setup, so whoever marks a tile has to do it afterwards.
        SetHighlight(false);
        tileImage.Show(operationData, operationData.IsUnlocked());
        after.Text = before is null
            ? "" : Texts.Fill(CVLocalization.GetTranslation("OperationAfter"), ("OPERATION", CVLocalization.GetTranslation(before.titleKey)));
        (operationLevelText.Text, enemyLevels.Text) = (operationData.Title, CVLocalization.GetTranslation("Enemy Levels") + operationData.GetEnemyLevelText());
        // The veil, the lock and the line about the earlier operation are children of one object
        // and come and go together.
        lockedBanner.IsActive = !operationData.IsUnlocked();
        // Progress is one number: with a highest id of 3, regular operations up to 3 carry the
        // banner and 4 does not. Operations of another type never carry it, whatever their id.
        completedBanner.IsActive = operationData.operationType == OperationType.REGULAR && operationData.id <= record.HighestOperationID();
        glowPulse.IsActive = isNext;
    }

    /// <summary>
    /// The lock is not asked here; a receiver that cares about it has to check operationData
    /// itself.
    /// </summary>
    public void OnEnterPressed() => OnRiftEntryClicked?.Invoke(this, operationData.id);

    public void SetHighlight(bool on) => highlight.IsHidden = !on;

    static SceneObject Banner(Icon icon, string term, Color color) =>
        new SceneObject("completed",
            new Panel { Spot = Spot.Top, Position = new(0, 24), Size = new(0, 52), FitsWidth = true, Corner = 26, Color = Style.Ground.WithAlpha(0.8f),
            Border = color.WithAlpha(0.8f), TakesTouch = false, Flow = new Row { Gap = 10, Padding = new(18, 0, 22, 0) } }).With(
            new SceneObject("sign", new ImageBox { Image = icon, Size = new(26), Color = color }), Parts.Words(term, Style.Small, color, TypeWeight.Bold));
}
