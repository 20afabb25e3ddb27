/*
 * Presents one artifact in full and offers to equip it or to show where it is found. Setup stores
 * the artifact and UpdateDisplay derives everything from its rank, where 0 stands for one the
 * player does not have. A card with updateOnSelected listens to SE_OnArtifactSelected and so
 * follows the selection; others are filled by calling Setup. Equipping reads the target slot from
 * the static fields of ArtifactSelectionPanel, which also decide whether the equip button appears.
 */
using Corvane.UI;

/// <summary>
/// The card of an artifact: what it is, what its ranks add, and what the player can do with it. The collection shows one that follows the selected tile; the
/// reveal of prizes shows others.
/// </summary>
public sealed class ArtifactModule : Component
{
    const float SecondsToStars = 1, SecondsToRanks = 1.6f;

    public readonly Label displayNameLabel = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, Wraps = true, FitsHeight = true, Across = Align.Start,
        LineHeight = 0.9f };
    public readonly Label rarityLabel = Parts.Text("", Style.Small, weight: TypeWeight.Bold),
        artifactTypeText = Parts.Text("", Style.Small, Style.Quiet, TypeWeight.SemiBold);
    public readonly Label descriptionLabel = new() { TypeSize = Style.Small, Color = Style.Quiet, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly ImageBox icon = new() { Size = new(190) };
    public readonly Panel rarityBacking = new() { Size = new(220), Corner = Style.WideCorner, BorderWidth = 3, TakesTouch = false };
    public readonly StarDisplay starDisplay;
    public readonly RankDisplay rankDisplay = new();
    public readonly SceneObject equippedObject = Mark("In use", Style.Good), newTag = Mark("New", Style.Accent),
        maxDuplicate = Mark("Highest rank", Style.Legendary);
    public readonly SceneObject foundInButton, assignButton;

    /// <summary>How this card is used.</summary>
    public bool showFoundInButton = true, showCurrentMax = true, animateStarDisplay, animateRankDisplay, forceNoAssignButton, updateOnSelected;

    /// <summary>
    /// Made in the constructor, together with starDisplay, and placed in the card by Build.
    /// </summary>
    readonly SceneObject stars;

    public ArtifactModule()
    {
        rarityLabel.FitsWidth = artifactTypeText.FitsWidth = true;
        stars = StarDisplay.Build(3, 40, out starDisplay);
        foundInButton = Parts.Button("Where to find it", OnFoundInButtonPressed);
        assignButton = Parts.Button("Equip", OnAssignPressed, isMain: true, isRepeated: true);
    }

    /// <summary>The player has selected an artifact in the collection.</summary>
    public static Action<ArtifactData>? SE_OnArtifactSelected;

    public ArtifactData? data { get; private set; }

    /// <summary>The next display comes at once.</summary>
    public bool ForceNoAnimation { get; set; }

    public SceneObject Build()
    {
        var ground = Parts.Panel();
        (ground.Size, ground.Flow) = (new(720, 0), new Column { Padding = new(32, 28), Gap = 22 });
        return new SceneObject("card", ground, this).With(
            Parts.Row(new SceneObject("picture", rarityBacking).With(new SceneObject("icon", icon)),
                Parts.Column(new SceneObject("name", displayNameLabel),
                    Parts.Row(new SceneObject("rarity", rarityLabel), new SceneObject("type", artifactTypeText)), stars,
                    Parts.Row(equippedObject, newTag, maxDuplicate)).Wide()),
            new SceneObject("description", descriptionLabel),
            Parts.Scroll(rankDisplay.Build()),
            Parts.Pair(foundInButton, assignButton));
    }

    public void Setup(ArtifactData data)
    {
        this.data = data;
        UpdateDisplay();
    }

    public void UpdateDisplay()
    {
        if (data is null) return;
        // A missing rank counts as 0, the same as an artifact not owned.
        var (rank, rarity) = (data.GetRank() ?? 0, data.rarityData);
        // An animation for the artifact shown before could still be running and would write over
        // the new stars, so it is stopped before Setup.
        starDisplay.StopRoutines();
        rankDisplay.Clean();
        starDisplay.Setup(rank, showCurrentMax ? rank : 0, data.attributeDictionary.Count);
        rankDisplay.Setup(rank, data);
        // Both tags are cleared at each display, so a caller that wants one must set it after
        // Setup.
        SetNewTag(false);
        SetMaxDuplicateTag(false);
        (rarityBacking.Color, rarityBacking.LowerColor, rarityBacking.Border) =
            (Color.Lerp(rarity.artifactSlotColor, Style.Ground, 0.5f), rarity.artifactSlotColor, rarity.color.WithAlpha(0.7f));
        (rarityLabel.Text, rarityLabel.Color, artifactTypeText.Text) =
            (rarity.Words.FirstCharToUpper(), rarity.color, CVLocalization.GetTranslation($"{data.artifactTag}").ToLowerInvariant().FirstCharToUpper());
        (icon.Image, icon.Color) = (data.icon, rank > 0 ? Color.White : ItemArtifactModule.fadedColor);
        // At rank 0 the card keeps the secret: no description, the unknown sign for a name and a
        // faded icon. Rarity and type are still shown.
        descriptionLabel.Text = rank > 0 ? CVLocalization.GetTranslation(data.description) : "";
        displayNameLabel.Text = rank > 0 ? CVLocalization.GetTranslation(data.displayName) : StatLine.Unknown;
        // The animation needs an owned artifact and an item count no higher than its rank. Rank 2
        // with a count of 2 animates; rank 2 with a count of 3 does not.
        if (!ForceNoAnimation && rank > 0 && !(PlayfabManager.GetConsumableItemCount(data.localItemID) > rank)) Animate(rank, data);
        ForceNoAnimation = false;

        var isEquipped = ArtifactManager.IsArtifactAlreadyAssigned(data.localItemID);
        // The two buttons exclude each other: this one needs rank 0, the equip button a rank above
        // 0. The latter also needs a chosen slot (-1 means none) and an artifact not yet assigned.
        foundInButton.IsActive = showFoundInButton && rank == 0;
        equippedObject.IsActive = isEquipped && rank > 0;
        assignButton.IsActive = rank > 0 && ArtifactSelectionPanel.chooseForSlotIndex != -1 && !isEquipped && !forceNoAssignButton;
    }

    public void SetNewTag(bool isShown) => newTag.IsActive = isShown;
    public void SetMaxDuplicateTag(bool isShown) => maxDuplicate.IsActive = isShown;

    /// <summary>Whoever may not carry it there is told why.</summary>
    public void OnAssignPressed()
    {
        if (data is not null && ArtifactManager.EquipArtifact(ArtifactSelectionPanel.chooseForSlotType, data.localItemID,
            ArtifactSelectionPanel.chooseForSlotIndex))
            ViewManager.instance.GoToPreviousView();
    }

    public void OnFoundInButtonPressed() => PurchaseHelper.Instance.ShowWhereToFind();

    protected override void OnCreated()
    {
        if (updateOnSelected) SE_OnArtifactSelected += Setup;
    }

    /// <summary>
    /// Removing a handler that was never added does nothing, so cards without updateOnSelected need
    /// no check.
    /// </summary>
    protected override void OnDestroyed() => SE_OnArtifactSelected -= Setup;

    /// <summary>
    /// Plays the step from the rank below to the present one: rank 3 goes from 2 to 3. The ranks
    /// follow the stars by 0.6 seconds.
    /// </summary>
    void Animate(int rank, ArtifactData artifact)
    {
        if (animateStarDisplay) starDisplay.AnimateDisplayButton(rank - 1, rank, SecondsToStars);
        if (animateRankDisplay) rankDisplay.AnimateDisplayButton(rank - 1, rank, artifact, SecondsToRanks);
    }

    static SceneObject Mark(string term, Color color) =>
        new SceneObject(term, new Panel { Size = new(0, 40), FitsWidth = true, Corner = 13, Color = color.WithAlpha(0.16f), Border = color.WithAlpha(0.6f),
            TakesTouch = false, Flow = new Row { Padding = new(14, 0) } })
            { IsActive = false }.With(Parts.Words(term, Style.Small, color, TypeWeight.Bold));
}
