/*
 * Draws one day of the login calendar and lets the player claim it. Build assembles the tile and
 * binds the button, then Setup fills in the day and must run before OnStart, which reads
 * isClaimable to decide whether the present hops. A click leads to Claim, which marks the day as
 * claimed here first and then tells DailyLoginRewardManager. SetClaimedState serves both ways into
 * the claimed look, from Setup and from Claim.
 */
using Corvane.UI;

/// <summary>A day of the login calendar. Today's present hops until it is opened, tomorrow's is ajar.</summary>
public sealed class DailyLoginRewardCell : Component
{
    /// <summary>
    /// One hop takes HopTime, half up and half down, so with the pause a round lasts 0.14 + 0.14 +
    /// 0.9 = 1.18 seconds.
    /// </summary>
    const float TileScale = 0.62f, HopHeight = 12, HopTime = 0.28f, SecondsBetweenHops = 0.9f;

    /// <summary>
    /// The three pictures are static, so all cells share them; they differ only in the turn of the
    /// lid.
    /// </summary>
    static readonly Image closed = Picture(0), ajar = Picture(-16), opened = Picture(-112);

    public readonly Label dayToClaimText = new() { Spot = Spot.TopEdge, Position = new(0, 12), Size = new(-32, 32), TypeSize = Style.Small,
        Weight = TypeWeight.Bold, Color = Style.Quiet, Across = Align.Start };
    public readonly RewardModule rewardModule = new(TileScale) { IsStill = true };
    public readonly Panel backing = new() { Corner = Style.Corner, BorderWidth = 3 };
    public readonly CVButton button = new() { disableAfterClick = false, enableOnShow = false, showDisabledAlpha = false };
    public readonly SceneObject claimedOverlay, claimablePulse;

    readonly ImageBox present = new() { Spot = Spot.Left, Position = new(18, 14), Size = new(126) };

    public int id;
    public bool isClaimed, isClaimable;
    public Prize loginPrize = new();

    public DailyLoginRewardCell()
    {
        var glow = new Panel { Spot = Spot.All, Corner = Style.Corner, Color = Color.Clear, Border = Style.Accent, BorderWidth = 6, TakesTouch = false };
        claimablePulse = new SceneObject("pulse", glow, new GlowPulse { glowImage = glow, scaleAmount = 1.08f }) { IsActive = false };
        claimedOverlay = new SceneObject("claimed",
            new Panel { Spot = Spot.All, Corner = Style.Corner, Color = Style.Ground.WithAlpha(0.62f), TakesTouch = false }) { IsActive = false }.With(
            new SceneObject("check", new ImageBox { Spot = Spot.TopRight, Position = new(-12, 12), Size = new(40), Image = Icons.Check, Color = Style.Good }));
    }

    public SceneObject Build()
    {
        button.Clicked.Bind(Claim);
        var tile = rewardModule.Build();
        (tile.Get<Element>()!.Spot, tile.Get<Element>()!.Position) = (Spot.Right, new(-14, 10));
        return new SceneObject("day", backing, button, new UIInteractionSoundPlayer(), this)
            .With(claimablePulse, new SceneObject("day", dayToClaimText), new SceneObject("present", present), tile, claimedOverlay);
    }

    /// <summary>A present whose prize the game does not know stays closed.</summary>
    public void Setup(int dailyLoginPrizeId, bool prizeClaimed, bool prizeClaimable, Prize prize)
    {
        (id, isClaimed, isClaimable, loginPrize) = (dailyLoginPrizeId, prizeClaimed, prizeClaimable, prize);
        dayToClaimText.Text = GetTranslatedTitle(id);
        rewardModule.Setup(prize, showDisplayName: false, showRarityHighlight: false);
        // The accent wins on a claimable day, and the rarity of the prize is read only for the
        // others.
        var color = prizeClaimable ? Style.Accent : prize.serverObject!.rarityData.color;
        (backing.Color, backing.LowerColor, backing.Border) = (Color.Lerp(Style.Ground, color, 0.1f), Color.Lerp(Style.Ground, color, 0.3f),
            color.WithAlpha(0.5f));
        button.Switch(prizeClaimable);
        if (prizeClaimable) Object.ByEnter();
        claimablePulse.IsActive = prizeClaimable && !prizeClaimed;
        // Has to come after the title is written, because a claimed day clears it again.
        SetClaimedState(prizeClaimed);
    }

    public static string GetTranslatedTitle(int day) => Texts.Fill(CVLocalization.GetTranslation("day_x"), ("DAYNUMBER", day));

    /// <summary>
    /// With false this only hides the overlay and closes the present; the title and the button are
    /// left as Setup made them.
    /// </summary>
    public void SetClaimedState(bool claimed)
    {
        claimedOverlay.IsActive = claimed;
        present.Image = claimed ? opened : closed;
        if (!claimed) return;
        button.DisableButton();
        dayToClaimText.Text = "";
    }

    /// <summary>One can see that there will be something tomorrow.</summary>
    public void Tempt() => present.Image = ajar;

    public void Claim()
    {
        // Since isClaimed is set right below, a second click ends here and the reward is asked for
        // once.
        if (!isClaimable || isClaimed) return;
        isClaimed = true;
        claimablePulse.IsActive = false;
        SetClaimedState(true);
        // Ends the hopping, which otherwise has no end and would go on moving the opened present.
        StopRoutines();
        present.Place.PunchScale(new(0.4f, 0.4f, 0), 0.4f).RealTime();
        App.Definitions.Find<SoundData>("pickup")?.PlaySound();
        DailyLoginRewardManager.Instance.ClaimReward(id);
    }

    protected override void OnStart()
    {
        if (isClaimable) StartRoutine(Hop());
    }

    IEnumerator<Wait> Hop()
    {
        // Taken once, before the first hop, so that each hop lands where it began: from a Y of 14
        // up to 2 and back to 14.
        var ground = present.Position;
        while (true)
        {
            yield return Wait.For(present.MoveTo(ground - new Vector2(0, HopHeight), HopTime / 2).Ease(Ease.OutQuad).RealTime());
            yield return Wait.For(present.MoveTo(ground, HopTime / 2).Ease(Ease.InQuad).RealTime());
            yield return Wait.RealSeconds(SecondsBetweenHops);
        }
    }

    static ModelImage Picture(float lid) => new(list =>
    {
        var figure = new SceneObject("present", new Figure(PropLooks.DailyCrate)).Get<Figure>()!;
        figure.Pose.Turn("Lid", lid, 0, 0);
        figure.Settle();
        figure.Draw(list);
    }) { Yaw = 150, Pitch = 18 };
}
