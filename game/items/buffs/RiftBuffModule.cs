/*
 * Shows one artifact of a buff offer and, when pressed, puts its next rank to work for the run.
 * Build comes first, since it creates the stars and the tag ribbon that the reveal fills in. Setup
 * then notes the artifact and its rank in this run and starts the opening, which is given Reveal
 * to call. A press hands the artifact to ArtifactManager and tells RiftBuffSelect which card was
 * taken.
 */
using Corvane.UI;

/// <summary>A card of the buff pick: an artifact, and what its next rank would do.</summary>
public sealed class RiftBuffModule : OfferCard
{
    const float SafeTime = 3;
    const int Ranks = 3;

    public readonly Label title = Text(Style.Heading, TypeWeight.Bold),
        artifactTagText = new() { TypeSize = Style.Tiny, Weight = TypeWeight.Bold, Color = Style.Ground, FitsWidth = true, Size = new(0, 30) };

    /// <summary>Said of the artifact: new in this run, a higher rank, and of what kind it is.</summary>
    public readonly SceneObject newObject = Ribbon(Spot.TopRight, Style.Good, Words("NewBuff")),
        upgradeObject = Ribbon(Spot.TopRight, Style.Legendary, Words("BetterBuff")), abilityObject = Ribbon(Spot.TopLeft, Style.Accent, Words("AbilityBuff"));

    public ArtifactData? artifactData;
    public SceneObject tagObject = null!;
    public StarDisplay starDisplay = null!;

    /// <summary>Taking it revives the hero.</summary>
    public bool reviveBuff;

    public int CurrentRank { get; private set; }
    /// <summary>
    /// Rank 0 leads to 1 and 2 to 3, while 3 stays at 3.
    /// </summary>
    public int NextRank => Math.Clamp(CurrentRank + 1, 1, Ranks);

    public SceneObject Build()
    {
        // Made here and not in a field initialiser, because it needs artifactTagText, another
        // field of the same object.
        tagObject = Ribbon(Spot.TopLeft, Style.Quiet, new SceneObject("tag", artifactTagText));
        var card = Build(new SceneObject("title", title), StarDisplay.Build(Ranks, 40, out starDisplay), new SceneObject("description", description));
        background.Object.With(newObject, upgradeObject, abilityObject, tagObject);
        return card;
    }

    public void Setup(StatPortal portal, bool revives)
    {
        (artifactData, reviveBuff, CurrentRank) = (portal.artifactData, revives, ArtifactManager.chosenArtifacts.GetValueOrDefault(portal.artifactData));
        StartRoutine(Open(portal.artifactData.rarityData.color, () => Reveal(portal.artifactData)));
    }

    public override void OnApplyButtonPress()
    {
        if (artifactData is not { } artifact) return;
        // Emptied before anything else happens, so a second press stops at the check above and
        // cannot add another rank.
        artifactData = null;
        ArtifactManager.AddArtifact(artifact);
        // CurrentRank still holds the rank from Setup, although AddArtifact has already raised the
        // count in chosenArtifacts; so the stars go from the old rank to the new one.
        starDisplay.AnimateDisplayButton(CurrentRank, NextRank, 0);
        Grow();
        RiftBuffSelect.Select(this);
        if (reviveBuff) HeroManager.localHero.OrNone()?.Revive(SafeTime);
    }

    /// <summary>Quick fingers may have taken it by now.</summary>
    void Reveal(ArtifactData artifact)
    {
        (buffIcon.Image, title.Text, description.Text) =
            (artifact.icon, CVLocalization.GetTranslation(artifact.displayName), artifact.attributeDictionary[NextRank].GetDescription(0));
        // Abilities and followers share one ribbon; other kinds show the tag ribbon in the same
        // corner, so just one of the two is visible.
        var isAbility = artifact.ArtifactTag is ArtifactTags.ABILITY or ArtifactTags.FOLLOWER;
        artifactTagText.Text = CVLocalization.GetTranslation($"{artifact.ArtifactTag}").ToLowerInvariant().FirstCharToUpper();
        (abilityObject.IsActive, tagObject.IsActive, newObject.IsActive, upgradeObject.IsActive) = (isAbility, !isAbility, CurrentRank == 0, CurrentRank > 0);
        PlayRevealSound(NextRank);
        // An artifact without an owned rank counts as having its highest one.
        starDisplay.Setup(CurrentRank, artifact.GetRank() ?? artifact.MaxRank, artifact.MaxRank);
        starDisplay.PulseStarAtIndex(CurrentRank);
    }

    static SceneObject Ribbon(Spot corner, Color color, SceneObject words) => new SceneObject("ribbon",
        new Panel { Spot = corner, Position = new(corner == Spot.TopLeft ? 18 : -18, 18), Size = new(0, 38), FitsWidth = true, Corner = 19, Color = color,
            Flow = new Row { Padding = new(16, 0) } }).With(words);

    static SceneObject Words(string term) => Parts.Words(term, Style.Tiny, Style.Ground, TypeWeight.Bold);
}
