/*
 * Shows the end of a duel and then takes the player home. PvPManager raises OnMatchComplete first,
 * which starts EndRoutine, and only then sends the result to be counted. If the points come back
 * while EndRoutine still runs, OnMatchRanked starts CountPoints beside it, and EndRoutine waits
 * for that before it calls EndPvPMatch. Without an answer, or in a duel that does not count, the
 * row of ranks stays hidden and the panel closes after its fixed time.
 */
using _SCRIPTS.PvP;
using Corvane.UI;

/// <summary>Says who has won the duel, lets the winner be looked at, and shows what it did to the player's rank. Then it leads home.</summary>
public sealed class PvPEndPanel : UIPanel
{
    const float SecondsShown = 3, SecondsOfNewRank = 1, PointsPerSecond = 60;

    static readonly ViewPart Part = new(() => new PvPEndPanel().Build(), viewName.PvPEndPanel);

    public readonly Label winStateText = new() { TypeSize = Style.Display, Weight = TypeWeight.Bold, Outline = Style.Ground, OutlineWidth = 10,
        Spot = Spot.All };

    /// <summary>Says so when the other one did not wait for the end.</summary>
    public readonly Label leaverText = new() { IsPlain = true, TypeSize = Style.Body, Weight = TypeWeight.SemiBold, Across = Align.Middle, Size = new(0, 48) };

    public readonly Label currentRankText = Points(), rankDifferenceText = Points(), rankName = Points();
    public readonly ImageBox currentRankIcon = new() { Image = Icons.Medal, Size = new(72), Color = Style.Quiet },
        newRankIcon = new() { Image = Icons.Medal, Size = new(72), Color = Style.Legendary };
    public Color winTextColor = Style.Accent, loseTextColor = Style.Danger, increaesColor = Style.Good, decreaseColor = Style.Danger;
    public SoundData? winStateSFX = App.Definitions.Find<SoundData>("legendary_loot"), loseStateSFX = App.Definitions.Find<SoundData>("machine_death"),
        numberTickSFX = App.Definitions.Find<SoundData>("swap");

    public readonly TweenAnimation winStateTextScale = new() { way = Entrance.Grow }, currentRankTextScale = new() { way = Entrance.Grow },
        differenceTextScale = new() { way = Entrance.Grow },
        currentRankIconScale = new() { way = Entrance.Grow }, newRankIconScale = new() { way = Entrance.Grow };

    readonly CharacterUI winner = HeroRig.MenuModel.Build().Get<CharacterUI>()!;
    readonly Panel band = new() { Spot = Spot.Middle, Size = new(3200, 136), Color = Style.Ground.WithAlpha(0.8f), BorderWidth = 8,
        Shadow = Color.Black.WithAlpha(0.5f), ShadowSize = 50 };
    readonly Panel ground = new() { Spot = Spot.All, Order = 2, Color = Style.Ground, LowerColor = Style.Ground,
        Flow = new Column { Padding = new(80, 40), Along = Align.Middle } };
    readonly Beams light = new() { Opacity = 0.14f };
    /// <summary>
    /// The first is the whole ending, the second the run of the points within it. Whether they are
    /// over decides if a late answer is still shown and how long the panel waits.
    /// </summary>
    Routine? routine, counting;
    SceneObject ranks = null!;

    public void OnMatchComplete(PVPResult result)
    {
        ViewManager.instance.ChangeViewWhenFree(viewName.PvPEndPanel);
        winner.SetNetworkState(result.Winner());
        // Set in either case, so that the text of an earlier duel does not remain when nobody has
        // left.
        leaverText.Text = PvPManager.Instance.HasOpponentLeft ? NetworkNotificationsUI.Describe(result.Loser().photonPlayer!, "just Left") : "";
        StartEndRoutine(result.Winner().IsLocalPlayer());
    }

    /// <summary>
    /// An ending that still runs is stopped first, or it would lead home in the middle of the new
    /// one.
    /// </summary>
    public void StartEndRoutine(bool victory)
    {
        ResetAll();
        routine?.Stop();
        routine = StartRoutine(EndRoutine(victory));
    }

    /// <summary>For developers: the end of a duel that counts, without one.</summary>
    public void DebugStartEndRoutine(bool victory, int currentPoints, int finalPoints, VersusRank currentRank, VersusRank finalRank)
    {
        // Runs the result and the points without EndRoutine, so nothing here calls EndPvPMatch and
        // the panel stays open.
        ResetAll();
        routine?.Stop();
        ShowResult(victory);
        counting = StartRoutine(CountPoints(new(currentPoints), new(finalPoints)));
    }

    protected override void OnCreated()
    {
        // Both events are static and would hold on to this panel after its end, so OnDestroyed
        // takes off what is added here.
        PvPManager.OnMatchComplete += OnMatchComplete;
        PvPManager.OnMatchRanked += OnMatchRanked;
    }

    protected override void OnDestroyed()
    {
        PvPManager.OnMatchComplete -= OnMatchComplete;
        PvPManager.OnMatchRanked -= OnMatchRanked;
    }

    SceneObject Build()
    {
        useTweenAnimations = false;
        // The figure stands for the winner, who may be the opponent; OnMatchComplete sets it.
        winner.SetLocalPlayerOnStart = false;
        // Inactive until CountPoints runs, so a duel without points shows no empty row.
        ranks = new SceneObject("ranks", new Element { Size = new(0, 80), Flow = new Row { Gap = 24, Along = Align.Middle } }) { IsActive = false };
        ranks.With(new SceneObject("rank", currentRankIcon, currentRankIconScale), new SceneObject("new rank", newRankIcon, newRankIconScale),
            new SceneObject("name", rankName), new SceneObject("points", currentRankText, currentRankTextScale),
            new SceneObject("change", rankDifferenceText, differenceTextScale));
        var slant = new SceneObject("band", band);
        slant.Place.LocalRotation = Turn.Euler(0, 0, -3);
        return new SceneObject("Duel Over", ground, new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, this).With(
            new SceneObject("result", new Element { Size = new(0, 190) }, winStateTextScale).With(slant, new SceneObject("text", winStateText)),
            new SceneObject("leaver", leaverText), HeroStage.Build(new Element { Share = 1 }, winner, light), ranks);
    }

    void ResetAll()
    {
        // Stops a count that still runs before its row is hidden, or it would go on writing into
        // it.
        counting?.Stop();
        (newRankIcon.Object.IsActive, currentRankIcon.Object.IsActive, ranks.IsActive) = (false, true, false);
    }

    /// <summary>The server may answer when the player is long home.</summary>
    void OnMatchRanked(VersusRankState before, VersusRankState after)
    {
        // An answer after 2 seconds starts the count, and EndRoutine then waits for it. One that
        // comes when EndRoutine is over is dropped.
        if (routine is { IsOver: false }) counting = StartRoutine(CountPoints(before, after));
    }

    IEnumerator<Wait> EndRoutine(bool victory)
    {
        ShowResult(victory);
        winner.Play(EmoteMoves.Cheer, times: 2);
        yield return Wait.Seconds(SecondsShown);
        // Checked only once the fixed time has passed, so a short count does not make the panel
        // close sooner.
        if (counting is { IsOver: false }) yield return Wait.For(counting);
        // The match is already complete here, so EndPvPMatch does not count it as lost but only
        // brings the player home.
        PvPManager.Instance.EndPvPMatch();
    }

    /// <summary>The points run from the old number to the new, and the rank follows them.</summary>
    IEnumerator<Wait> CountPoints(VersusRankState before, VersusRankState after)
    {
        var (current, final) = (before.RankPoints, after.RankPoints);
        ranks.IsActive = true;
        (currentRankText.Text, rankDifferenceText.Text) = ($"{current}", "");
        // Gives both medals the old colour, though only the old one is visible yet.
        ShowRank(before.Rank);
        currentRankIconScale.Restart();
        yield return Wait.Seconds(0.3f);
        currentRankTextScale.Restart();
        yield return Wait.Seconds(0.8f);
        rankDifferenceText.Color = current < final ? increaesColor : decreaseColor;
        (currentRankText.Text, rankDifferenceText.Text) = ($"{current}", $"{final - current}");
        differenceTextScale.Restart();
        yield return Wait.Seconds(1);
        // The way the number moves. Equal points give 1, but then nothing is left to run and the
        // loop is skipped.
        var sign = final < current ? -1 : 1;
        // Counts what is left down to 0. From 100 to 75 it begins at 25; with 24 left the labels
        // read -24 and 99, since 75 + 24 is 99. A frame of 0.1 seconds takes 6 points at once. As
        // left is at least 1 inside the loop, the upper limit of the clamp never falls below its
        // lower one.
        for (var left = Math.Abs(final - current); left > 0;)
        {
            // One for each frame, and on slow machines as many as fit their time.
            left -= Math.Clamp((int)(App.Time.Delta * PointsPerSecond), 1, left);
            // Sounds once a frame, however many points that frame took.
            numberTickSFX?.PlaySound();
            (rankDifferenceText.Text, currentRankText.Text) = ($"{(sign < 0 ? "-" : "+")}{left}", $"{final - sign * left}");
            yield return Wait.NextFrame;
        }
        rankDifferenceText.Text = "";
        (currentRankIcon.Object.IsActive, newRankIcon.Object.IsActive) = (false, true);
        // The medals change places even when the rank is the same; then only the points differ.
        ShowRank(after.Rank);
        newRankIconScale.Restart();
        // Keeps this routine running a little longer, because EndRoutine leads home as soon as it
        // is over.
        yield return Wait.Seconds(SecondsOfNewRank);
    }

    void ShowRank(VersusRank rank)
    {
        rankName.Text = RankLook.NameOf(rank);
        rankName.Color = currentRankIcon.Color = newRankIcon.Color = RankLook.ColorOf(rank);
    }

    void ShowResult(bool victory)
    {
        // The colour of the text is set first, since the light and the ground below take theirs
        // from it.
        winStateText.Color = band.Border = victory ? winTextColor : loseTextColor;
        light.Color = winStateText.Color;
        ground.Color = Color.Lerp(Style.Ground, winStateText.Color, 0.35f);
        (victory ? winStateSFX : loseStateSFX)?.PlaySound();
        winStateText.Text = CVLocalization.GetTranslation(victory ? "Victory" : "Defeat");
        winStateTextScale.Restart();
    }

    /// <summary>
    /// Static, because the field initialisers above call it.
    /// </summary>
    static Label Points() => new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 72) };
}
