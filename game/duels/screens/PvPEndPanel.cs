using Corvane.UI;

/// <summary>Says who has won the duel, and lets the winner be looked at. Then it leads home.</summary>
public sealed class PvPEndPanel : UIPanel
{
    const float SecondsShown = 3;

    static readonly ViewPart Part = new(() => new PvPEndPanel().Build(), viewName.PvPEndPanel);

    public readonly Label winStateText = new() { TypeSize = Style.Display, Weight = TypeWeight.Bold, Outline = Style.Ground, OutlineWidth = 10, Spot = Spot.All };
    public readonly Label currentRankText = Points(), rankDifferenceText = Points();
    public readonly ImageBox currentRankIcon = new() { Image = Icons.Shield, Size = new(72), Color = Style.Quiet }, newRankIcon = new() { Image = Icons.Crown, Size = new(72), Color = Style.Legendary };
    public Color winTextColor = Style.Accent, loseTextColor = Style.Danger, increaesColor = Style.Good, decreaseColor = Style.Danger;
    public SoundData? winStateSFX = App.Definitions.Find<SoundData>("legendary_loot"), loseStateSFX = App.Definitions.Find<SoundData>("machine_death"), numberTickSFX = App.Definitions.Find<SoundData>("swap");

    public readonly TweenAnimation winStateTextScale = new() { way = Entrance.Grow }, currentRankTextScale = new() { way = Entrance.Grow }, differenceTextScale = new() { way = Entrance.Grow },
        currentRankIconScale = new() { way = Entrance.Grow }, newRankIconScale = new() { way = Entrance.Grow };

    readonly CharacterUI winner = HeroRig.MenuModel.Build().Get<CharacterUI>()!;
    readonly Panel band = new() { Spot = Spot.Middle, Size = new(3200, 136), Color = Style.Ground.WithAlpha(0.8f), BorderWidth = 8, Shadow = Color.Black.WithAlpha(0.5f), ShadowSize = 50 };
    readonly Panel ground = new() { Spot = Spot.All, Order = 2, Color = Style.Ground, LowerColor = Style.Ground, Flow = new Column { Padding = new(80, 40), Along = Align.Middle } };
    Routine? routine;
    SceneObject ranks = null!;

    public void OnMatchComplete(PVPResult result)
    {
        ViewManager.instance.ChangeViewWhenFree(viewName.PvPEndPanel);
        winner.SetNetworkState(result.Winner());
        StartEndRoutine(result.Winner().IsLocalPlayer());
    }

    public void StartEndRoutine(bool victory) => Begin(EndRoutine(victory));

    /// <summary>For a duel that counts: the points run from the old number to the new. Duels count for nothing yet, so only developers see it.</summary>
    public void DebugStartEndRoutine(bool victory, int currentPoints, int finalPoints, _SCRIPTS.PvP.VersusRank currentRank, _SCRIPTS.PvP.VersusRank finalRank) =>
        Begin(RankedRoutine(victory, currentPoints, finalPoints));

    protected override void OnCreated() => PvPManager.OnMatchComplete += OnMatchComplete;
    protected override void OnDestroyed() => PvPManager.OnMatchComplete -= OnMatchComplete;

    SceneObject Build()
    {
        useTweenAnimations = false;
        winner.SetLocalPlayerOnStart = false;
        ranks = new SceneObject("ranks", new Element { Size = new(0, 80), Flow = new Row { Gap = 24, Along = Align.Middle } }) { IsActive = false };
        ranks.With(new SceneObject("rank", currentRankIcon, currentRankIconScale), new SceneObject("new rank", newRankIcon, newRankIconScale), new SceneObject("points", currentRankText, currentRankTextScale), new SceneObject("change", rankDifferenceText, differenceTextScale));
        var slant = new SceneObject("band", band);
        slant.Place.LocalRotation = Turn.Euler(0, 0, -3);
        return new SceneObject("Duel Over", ground, new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, this).With(
            new SceneObject("result", new Element { Size = new(0, 190) }, winStateTextScale).With(slant, new SceneObject("text", winStateText)), HeroStage.Build(new Element { Share = 1 }, winner), ranks);
    }

    void Begin(IEnumerator<Wait> course)
    {
        ResetAll();
        routine?.Stop();
        routine = StartRoutine(course);
    }

    void ResetAll() => (newRankIcon.IsHidden, currentRankIcon.IsHidden, ranks.IsActive) = (true, false, false);

    IEnumerator<Wait> EndRoutine(bool victory)
    {
        winStateText.Color = victory ? winTextColor : loseTextColor;
        ground.Color = Color.Lerp(Style.Ground, winStateText.Color, 0.35f);
        band.Border = winStateText.Color;
        ShowResult(victory);
        winner.Play(EmoteMoves.Cheer, times: 2);
        yield return Wait.Seconds(SecondsShown);
        PvPManager.Instance.EndPvPMatch();
    }

    IEnumerator<Wait> RankedRoutine(bool victory, int current, int final)
    {
        ranks.IsActive = true;
        ShowResult(victory);
        currentRankIconScale.Restart();
        yield return Wait.Seconds(0.3f);
        currentRankTextScale.Restart();
        yield return Wait.Seconds(0.8f);
        rankDifferenceText.Color = current < final ? increaesColor : decreaseColor;
        (currentRankText.Text, rankDifferenceText.Text) = ($"{current}", $"{final - current}");
        differenceTextScale.Restart();
        yield return Wait.Seconds(1);
        var sign = final < current ? -1 : 1;
        for (var left = Math.Abs(final - current) - 1; left >= 0; left--)
        {
            numberTickSFX?.PlaySound();
            (rankDifferenceText.Text, currentRankText.Text) = ($"{(sign < 0 ? "-" : "+")}{left}", $"{final - sign * left}");
            yield return Wait.NextFrame;
        }
        rankDifferenceText.Text = "";
        (currentRankIcon.IsHidden, newRankIcon.IsHidden) = (true, false);
        newRankIconScale.Restart();
    }

    void ShowResult(bool victory)
    {
        (victory ? winStateSFX : loseStateSFX)?.PlaySound();
        winStateText.Text = CVLocalization.GetTranslation(victory ? "Victory" : "Defeat");
        winStateTextScale.Restart();
    }

    static Label Points() => new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 72) };
}
