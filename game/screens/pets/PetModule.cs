/*
 * Builds and redraws the card of one pet and tells its figure on the meadow how to appear. The
 * constructor makes the buttons, Build lays them out, and UpdateDisplay fills in what depends on
 * the player, so it has to run after Build and again when ownership or following changes.
 * Ownership is not stored: item asks PetManager each time it is read, and null means that the
 * player does not have the pet.
 */
using Corvane.UI;

/// <summary>The card of a pet: what it is, what it can do, and whether it comes along.</summary>
public sealed class PetModule : Component
{
    const float Width = 640;

    public readonly Label rarityLabel = Parts.Text("", Style.Small, weight: TypeWeight.Bold),
        followText = Parts.Text("", Style.Body, Style.Ground, TypeWeight.Bold);
    public readonly ImageBox abilityIcon = new() { Size = new(84) };
    public readonly Label abilityTitle = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly Label abilityDescriptionText = new() { TypeSize = Style.Small, Color = Style.Quiet, Wraps = true, FitsHeight = true, Across = Align.Start };
    /// <summary>
    /// Stays in place at zero opacity; UpdateDisplay fades it in while the pet follows.
    /// </summary>
    public readonly Panel activeBorder = new() { Spot = Spot.All, IsFree = true, Corner = Style.WideCorner, Color = Color.Clear, Border = Style.Accent,
        BorderWidth = 5, TakesTouch = false, Opacity = 0 };
    public readonly SceneObject followButton, assignButton, foundInButton;

    /// <summary>
    /// Made by the meadow and shared with it: the meadow decides which pet is in front, the card
    /// whether this one appears as known.
    /// </summary>
    readonly PetOnMeadow model;
    readonly StarDisplay starDisplay;
    readonly SceneObject stars;
    readonly Panel abilityGround = new() { Size = new(112), Corner = Style.Corner, TakesTouch = false };

    internal PetModule(PetData data, PetOnMeadow model)
    {
        (this.data, this.model) = (data, model);
        stars = StarDisplay.Build(1, 36, out starDisplay);
        var follow = new CVButton { disableAfterClick = false };
        follow.Clicked.Bind(OnFollowPressed);
        followText.FitsWidth = true;
        followButton = Parts.MainButton(follow, new SceneObject("text", followText)).ByEnter();
        assignButton = Parts.Button("Assign", OnAssignPressed, isRepeated: true);
        foundInButton = Parts.Button("Where to find it", () => PurchaseHelper.Instance.ShowWhereToFind(), isMain: true, isRepeated: true);
    }

    public PetData data { get; }

    /// <summary>The player's own; nothing while it has none.</summary>
    public PetItem? item => PetManager.GetPetItemByItemID(data.localItemID);

    public SceneObject Build()
    {
        var ground = Parts.Panel();
        (ground.Spot, ground.Position, ground.Size, ground.Flow) =
            (Spot.RightEdge, new(-28, 0), new(Width, -56), new Column { Padding = new(34, 30), Gap = 20 });
        return new SceneObject(data.Id, new Element { Share = 1 }, this).With(new SceneObject("card", ground).With(
            new SceneObject("border", activeBorder),
            Parts.Row(Parts.Words(data.displayName, Style.Title, weight: TypeWeight.Bold), stars), new SceneObject("rarity", rarityLabel),
            Parts.Words(data.description, Style.Body, Style.Quiet, wraps: true),
            new SceneObject("line", new Panel { Size = new(0, 3), Color = Style.Line }),
            Parts.Row(new SceneObject("ability", abilityGround).With(new SceneObject("icon", abilityIcon)), new SceneObject("title", abilityTitle).Wide()),
            Parts.Scroll(Parts.Column(new SceneObject("text", abilityDescriptionText))),
            Parts.Pair(assignButton, followButton, foundInButton)));
    }

    public void UpdateDisplay()
    {
        var isFollowing = item?.IsFollowing == true;
        // Show returns at once while the known state is the same, so the model is replaced only on
        // the first call or when the pet is gained or lost.
        model.Show(data, isKnown: item is not null);
        starDisplay.Setup(1, 0, 1);
        // Ownership steers both sets: an owned pet has stars, follow and assign, any other only
        // the button that tells where to find it.
        stars.IsActive = followButton.IsActive = assignButton.IsActive = item is not null;
        foundInButton.IsActive = item is null;
        followText.Text = CVLocalization.GetTranslation(isFollowing ? "Following" : "Follow");
        // A fade still running from the last update would work against the new one.
        activeBorder.StopTweens();
        activeBorder.FadeTo(isFollowing ? 1 : 0, 0.2f).RealTime();
        (rarityLabel.Text, rarityLabel.Color) = (data.rarityData.Words.FirstCharToUpper(), data.rarityData.color);
        // Comes after all that holds for any pet, so one without an ability still gets the rest
        // and merely leaves the ability row as it was.
        if (data.Ability is not { } ability) return;
        (abilityIcon.Image, abilityTitle.Text, abilityDescriptionText.Text) = (ability.icon, ability.GetTitle(), ability.GetDescription());
        (abilityGround.Color, abilityGround.LowerColor) = (Color.Lerp(Style.Ground, ability.Color, 0.3f), Color.Lerp(Style.Ground, ability.Color, 0.75f));
    }

    /// <summary>A pet that follows stays at home, and any other takes its place.</summary>
    public void OnFollowPressed()
    {
        // The button is hidden for a pet that the player does not own, but the method is public,
        // so a null item ends it here.
        if (item is not { } pet) return;
        if (pet.IsFollowing) pet.SetFollowing(false);
        else PetManager.SetFollowing(pet.ItemID);
        // Redraws this card alone; the others are reached through the container's UpdateDisplay.
        UpdateDisplay();
    }

    /// <summary>Lets the player choose the button for its ability.</summary>
    public void OnAssignPressed()
    {
        if (data.Ability is not { } ability) return;
        // ChangeView is given no ability, so it is handed over in a static member, which has to be
        // set before the view changes.
        AbilitySelectionPanel.displayedData = ability;
        ViewManager.instance.ChangeView(viewName.AbilitySelectPanel, hideCurrent: false);
    }
}
