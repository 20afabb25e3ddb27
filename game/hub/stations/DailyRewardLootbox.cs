/*
 * Opens a chest once a day and drops a rolled find in front of it. The base class decides when a
 * contact may collect; SpawnReward then shows the find at once and asks the server to grant it.
 * Picking the find up closes the chest, and so does a refusal, which also removes the find. The
 * light follows IsCollectable, not the lid.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>A chest on a stand, with something new in it every day.</summary>
public sealed class DailyRewardLootbox : DailyRewardBase
{
    const float Reach = 4.2f, Height = 6.4f;

    /// <summary>Whoever comes from the front stands on what falls out: it waits until it has been seen.</summary>
    const float SecondsToSee = 1.5f;

    static readonly Surface gold = Paint.Light("#FFC64A");

    static readonly Model stand = new Model("Stand")
    {
        Cylinder(3, 0.5f, 0.9f, sides: 16).At(0, 0.3f, 0).In(Paint.Frame), Ring(2.9f, 0.16f, 0.93f, 24).At(0, 0.56f, 0).In(gold),
        Cylinder(2.2f, 0.3f, 0.9f, sides: 16).At(0, 0.66f, 0).In(Paint.Shell),
    }.Merge();

    /// <summary>
    /// The lid swings past its mark to -124 degrees, springs back to -98 and rests at -108.
    /// SpawnReward and Close fire these trigger names, so they must match.
    /// </summary>
    static readonly ClipGraph moves = new(new ClipLayer("Lid").State("Closed")
        .Until("Close", "Open", new Clip(0.6f).Turn("Lid", (0, 0, 0, 0), (0.22f, -124, 0, 0), (0.36f, -98, 0, 0), (0.6f, -108, 0, 0)), rise: 0.3f));

    public static readonly Template Template = new("Daily Loot Station", () => new DailyRewardLootbox().Build());

    public SceneObject boxParticles = null!;
    public Animator lootBoxAnimator = null!;

    /// <summary>Shines while there is something in it.</summary>
    public SceneObject rewardLight = null!;

    public Place lootspawnTransform = null!;

    public override void CheckReward()
    {
        SetData(PlayfabManager.DailyRewardsUtcTimestampData.DailyReward);
        UpdateCountdownText();
    }

    /// <summary>
    /// Asked by the base class before SpawnReward; with a full bag the chest stays shut and the day
    /// is not used up.
    /// </summary>
    protected override bool HasRoom => InventoryManager.Instance.CanAdd(1);

    public override void UpdateCountdownText()
    {
        base.UpdateCountdownText();
        rewardLight.IsActive = IsCollectable;
    }

    /// <summary>The day may be over while the player is there.</summary>
    public override void DisplayRemainingTime()
    {
        base.DisplayRemainingTime();
        // Runs at each refresh of the countdown, by default every 60 seconds, so the light can
        // come on up to a minute after the day is over.
        rewardLight.IsActive = IsCollectable;
    }

    public override void SpawnReward()
    {
        base.SpawnReward();
        lootBoxAnimator.Fire("Open");
        boxParticles.IsActive = true;
        if (LootManager.Instance.RollForDrop(lootspawnTransform.Position, EnemyRarity.Basic,
            ignoreDropPercentage: true)?.Get<CollectableSpawn>() is not { } drop) return;
        drop.E_ItemPickedUp += Close;
        // Without its collider the find cannot be touched until SecondsToSee have passed.
        drop.Get<Collider>()!.IsEnabled = false;
        drop.PerformActionAfterDelay(() => drop.Get<Collider>()!.IsEnabled = true, SecondsToSee);
        // Whoever drives past has it all the same.
        drop.IsGranted = true;
        // Only an equippable find carries item data; for others item stays null and the callback
        // adds nothing to the bag.
        var find = new PlayerPrizeReward(drop.Definition, 1) { item = (drop as EquippableItemSpawn)?.itemSpawnData };
        Pay(DailyRewardType.DailyReward, find, isPaid =>
        {
            // The bag may have filled since HasRoom was asked, so a granted item goes in
            // regardless of the limit.
            if (isPaid && find.item is { } item) InventoryManager.Instance.Add(item, overrideBagLimit: true);
            if (isPaid || drop.IsGone) return;
            drop.Object.Destroy();
            Close();
        });
    }

    void Close()
    {
        // The server's answer or the pickup can come after the station is gone.
        if (IsGone) return;
        lootBoxAnimator.Fire("Close");
        boxParticles.IsActive = false;
    }

    SceneObject Build()
    {
        lootBoxAnimator = new Animator(moves);
        boxParticles = new SceneObject("Particles", Effects.LootGlow(Style.Legendary)) { IsActive = false };
        // Must exist by the time OnCreated runs, since CheckReward ends in switching this light.
        rewardLight = new SceneObject("Light",
            new Figure(new Model("Light")
            { Ring(3.5f, 0.1f, 0.94f, 28).At(0, 0.2f, 0).In(gold), Cylinder(0.12f, 2.6f, sides: 6).At(2.3f, 1.8f, -1.2f).In(gold),
            Cylinder(0.12f, 2.6f, sides: 6).At(-2.3f, 1.8f, -1.2f).In(gold) })) { IsActive = false };
        // At 6 ahead the find lands outside the trigger's reach of 4.2.
        var drop = new SceneObject("Drop").At(new(0, 0, 6));
        lootspawnTransform = drop.Place;
        var chest = new SceneObject("Chest", new Figure(PropLooks.Chest), lootBoxAnimator).At(new(0, 0.8f, 0));
        var body = new SceneObject("Body", new CapsuleCollider { Radius = 2.4f, Height = 8, Centre = new(0, 3, 0) }, Obstacle.Round(2.4f));
        return new SceneObject("Daily Loot Station", new SphereCollider { Radius = Reach, Centre = new(0, 1.5f, 0), IsTrigger = true }, this)
            { Layer = WorldLayers.Zones }
            .With(new SceneObject("Stand", new Figure(stand)), chest, body, boxParticles, rewardLight, drop, Sign(Height, Icons.Calendar, Style.Legendary));
    }
}
