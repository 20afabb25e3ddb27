/*
 * Builds the arena's entry card and turns a tap on its buttons into an event that carries the
 * chosen arena. Build lays out the picture, labels and buttons, and binds the taps; Setup fills
 * the labels and stores the data that Tell passes on. The labels are fields because both methods
 * work on the same ones. Until Setup has run, a tap raises nothing.
 */
using Corvane.UI;

namespace _SCRIPTS.Arena;

/// <summary>An arena that one can enter: who waits there, what it costs, and how long the player has lasted so far.</summary>
public sealed class ArenaEntryModule : Component
{
    /// <summary>Who is seen waiting: which picture, where, and how large.</summary>
    static readonly (Image Who, float X, float Size)[] guests = [(Guest(RoachLook.Template), -360, 500), (Guest(MindReaderLook.Template), 400, 520),
        (Guest(GolemLook.Template), 0, 780)];

    public readonly CVButton soloEntryButton = new();

    /// <summary>Nobody fights in twos yet, so this way in is not shown.</summary>
    public readonly CVButton duoEntryButton = new();

    public readonly Label priceLabel = Parts.Text("");
    public ArenaData? data;

    readonly Label nameLabel = new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 76) };
    readonly Label bestLabel = new() { TypeSize = Style.Body, Weight = TypeWeight.SemiBold, Color = Style.Legendary, FitsWidth = true, Size = new(0, 42) };

    public event Action<ArenaData>? SoloEntryTapped, DuoEntryTapped;

    /// <summary>
    /// Called whenever the panel opens with an arena to offer, so the record is read anew after
    /// each fight.
    /// </summary>
    public void Setup(ArenaData data)
    {
        this.data = data;
        (priceLabel.Text, nameLabel.Text) = (data.costEnergy.ToString(), CVLocalization.GetTranslation(data.displayNameTranslationKey));
        var account = PlayfabManager.Instance.OrNone();
        // The player's own row is found by its id. A missing account, board or row all end as 0,
        // which the next step takes as no record yet.
        var best = account?.arenaLeaderboardAroundPlayer?.Entries.Find(entry => entry.PlayerId == account._playfabId)?.Value ?? 0;
        // The value is in milliseconds, as ArenaManager posts it, and LeaderboardKind.Arena writes
        // it out for the TIME slot of the translated text.
        bestLabel.Text = best > 0 ? Texts.Fill(CVLocalization.GetTranslation("ArenaRecord"), ("TIME", LeaderboardKind.Arena.Write(best)))
            : CVLocalization.GetTranslation("ArenaNoRecord");
    }

    public void OnSoloEntryTapped() => Tell(SoloEntryTapped);
    public void OnDuoEntryTapped() => Tell(DuoEntryTapped);

    public SceneObject Build()
    {
        soloEntryButton.Clicked.Bind(OnSoloEntryTapped);
        duoEntryButton.Clicked.Bind(OnDuoEntryTapped);
        var picture = new SceneObject("picture",
            new Panel { Share = 1, Corner = Style.WideCorner, ClipsChildren = true, Color = Color.Lerp(Style.Ground, Style.Epic, 0.5f),
            LowerColor = Color.Lerp(Style.Ground, Style.Danger, 0.25f), TakesTouch = false });
        // The x offsets count from the middle of the picture: one guest stands 360 to the left,
        // one 400 to the right, and the largest in the centre.
        foreach (var (who, x, size) in guests)
            picture.With(new SceneObject("guest", new ImageBox { Image = who, Spot = Spot.Middle, Position = new(x, -10), Size = new(size) }));
        // The shade runs from clear at its top to 94 percent of the ground colour at the bottom,
        // where the name and record lie over the guests.
        picture.With(
            new SceneObject("shade",
                new Panel { Spot = Spot.BottomEdge, Size = new(0, 260), Color = Style.Ground.WithAlpha(0), LowerColor = Style.Ground.WithAlpha(0.94f),
                TakesTouch = false }),
            new SceneObject("words", new Element { Spot = Spot.BottomEdge, Position = new(0, -24), Size = new(-72, 124), Flow = new Column { Gap = 4 } }).With(
                new SceneObject("name", nameLabel), new SceneObject("best", bestLabel)));
        // The module is itself a component of the object it returns, and the labels placed here
        // stay empty of arena details until Setup.
        return new SceneObject("arena", new Element { Share = 1, Flow = new Column { Gap = 24 } }, this).With(picture,
            new SceneObject("foot", new Element { Size = new(0, Style.Tap), Flow = new Row { Gap = 20 } }).With(
                Parts.Words("ArenaRule", Style.Small, Style.Quiet, wraps: true).Wide(), Parts.Pill(StatIcons.Energy, priceLabel, Style.Accent),
                Parts.MainButton(soloEntryButton, Parts.Words("EnterArena", Style.Body, Style.Ground, TypeWeight.Bold)).Shining().Sounding("launch").ByEnter()),
            new SceneObject("duo", new Element(), duoEntryButton) { IsActive = false });
    }

    static ModelImage Guest(Template look) => ModelImage.Of(look, yaw: 155, pitch: 10);

    /// <summary>
    /// Takes the event's current listeners as a value, which is null when nobody listens; then, as
    /// with missing data, the tap is dropped.
    /// </summary>
    void Tell(Action<ArenaData>? tapped)
    {
        if (data is not null) tapped?.Invoke(data);
    }
}
