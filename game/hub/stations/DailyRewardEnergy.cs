/*
 * Pays 60 energy a day to a player with the premium pass who touches the station. The base class
 * watches contacts and the clock, and this class adds the pass as a further condition. A contact
 * passes IsCollectable, then SpawnReward asks the server to pay, and its answer leads back to
 * CheckReward. A bought pass and a new season end in CheckReward too, so the text follows.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>Gives whoever holds the season pass a full load of energy every day.</summary>
public sealed class DailyRewardEnergy : DailyRewardBase
{
    const int Energy = 60;
    const float Reach = 4.2f, Height = 7.6f;

    static readonly Surface gold = Paint.Light("#FFC64A");

    static readonly Model model = new Model("Energy Station")
    {
        Cylinder(2.9f, 0.5f, 0.9f, sides: 16).At(0, 0.3f, 0).In(Paint.Frame), Ring(2.8f, 0.16f, 0.93f, 24).At(0, 0.56f, 0).In(gold),
        Cylinder(1.5f, 0.9f, 0.8f, sides: 12).At(0, 0.9f, 0).In(Paint.Yellow), Cylinder(0.84f, 3.2f, sides: 12).At(0, 2.8f, 0).In(gold),
        Cylinder(1.3f, 0.7f, 0.7f, sides: 12).At(0, 4.7f, 0).In(Paint.Yellow),
        Enumerable.Range(0, 4).Select(i => Box(0.3f, 3.9f, 0.3f)
            .At(MathF.Sin(i * MathF.PI / 2 + 0.785f) * 1.16f, 2.8f, MathF.Cos(i * MathF.PI / 2 + 0.785f) * 1.16f).In(Paint.Steel)),
        new Model("Ring 1", 0, 2.2f, 0) { Ring(1.6f, 0.24f, 0.86f, 20).In(Paint.Shell), Box(0.5f, 0.4f, 0.4f).At(1.5f, 0, 0).In(gold) },
        new Model("Ring 2", 0, 3.4f, 0) { Ring(1.6f, 0.24f, 0.86f, 20).In(Paint.Shell), Box(0.5f, 0.4f, 0.4f).At(-1.5f, 0, 0).In(gold) },
    }.Merge();

    /// <summary>
    /// The rings turn and bob against each other. At a quarter of the clip Ring 1 has risen from
    /// 2.2 to 2.7 and Ring 2 has sunk from 3.4 to 2.9; a swing above 0.6 would make them cross.
    /// </summary>
    static readonly Clip idle = new(4, pose =>
    {
        var round = MathF.Tau * pose.Part;
        pose.Turn("Ring 1", 0, 360 * pose.Part, 0);
        pose.Turn("Ring 2", 0, -360 * pose.Part, 0);
        pose.Shift("Ring 1", 0, 0.5f * MathF.Sin(round), 0);
        pose.Shift("Ring 2", 0, -0.5f * MathF.Sin(round), 0);
    });

    public static readonly Template Template = new("Daily Energy Station", () => new DailyRewardEnergy().Build());

    /// <summary>The pass was bought while the game ran.</summary>
    public bool overridenPremiumPass;

    public bool hasPremium => PlayfabManager.PlayerHasPremiumPass || overridenPremiumPass;

    public override bool IsCollectable => base.IsCollectable && hasPremium;

    public void OnPlayerPurchasedPremiumPass()
    {
        // Set before CheckReward, which chooses the text by hasPremium.
        overridenPremiumPass = true;
        CheckReward();
    }

    /// <summary>The pass has ended with its season.</summary>
    public void OnPlayerChangedSeason()
    {
        overridenPremiumPass = false;
        CheckReward();
    }

    public override void CheckReward()
    {
        // A null timestamp leaves the last known one in place.
        SetData(PlayfabManager.DailyRewardsUtcTimestampData.DailyEnergyReward);
        UpdateCountdownText();
    }

    public override void UpdateCountdownText()
    {
        if (hasPremium) base.UpdateCountdownText();
        else (showRemainingTime, countdownText.Text) = (false, CVLocalization.GetTranslation("Locked"));
    }

    public override void SpawnReward()
    {
        // Comes first because it sets rewardSpawned, which keeps OnContactStay from paying again
        // while the server settles.
        base.SpawnReward();
        if (hasPremium) PayEnergy(DailyRewardType.DailyEnergyReward, Energy);
    }

    protected override void OnStart()
    {
        PlayfabManager.E_PlayerPurchasedPremiumPass += OnPlayerPurchasedPremiumPass;
        PlayfabManager.E_PlayerChangedSeason += OnPlayerChangedSeason;
    }

    protected override void OnDestroyed()
    {
        // The events are static: without this they would hold on to a destroyed station and still
        // call it.
        PlayfabManager.E_PlayerPurchasedPremiumPass -= OnPlayerPurchasedPremiumPass;
        PlayfabManager.E_PlayerChangedSeason -= OnPlayerChangedSeason;
    }

    SceneObject Build()
    {
        var body = new SceneObject("Body", new CapsuleCollider { Radius = 2.2f, Height = 8, Centre = new(0, 3, 0) }, Obstacle.Round(2.2f));
        return new SceneObject("Daily Energy Station", new SphereCollider { Radius = Reach, Centre = new(0, 1.5f, 0), IsTrigger = true }, this,
            new Figure(model), new SceneryMotion(idle)) { Layer = WorldLayers.Zones }
            .With(body, Sign(Height, StatIcons.Energy, Style.Legendary));
    }
}
