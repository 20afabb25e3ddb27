/*
 * Fills the panel from the targeting events of HeroShooting: OnTargetUpdated passes a new target
 * to Show, which sets texts, bar and size, and ResetTarget clears the bar when the target is lost.
 * Visibility is decided apart from this, by OnFrame, which asks Target in each frame. Enemies get
 * a name, badge and pack line, while other things that can be shot get the bar alone.
 */
using Corvane.UI;

/// <summary>Whom the local hero aims at: name, level, health, and what its pack can do. The colour tells how rare it is.</summary>
public sealed class CurrentEnemyPanel : UIPanel
{
    const int MostMarkers = 9;

    /// <summary>The bar, and the type above it.</summary>
    static readonly Vector2 plain = new(520, 28), grand = new(900, 36);

    static readonly ViewPart Part = new(() => new CurrentEnemyPanel().Build(), ViewPart.OverPlay);

    /// <summary>Its hits are numbered over the target itself.</summary>
    public readonly DamageableHealthBar healthBar = new() { showNumbers = false };

    /// <summary>The enemy shown. For anything else that can be shot there is none.</summary>
    public EnemyUnit? unit;

    /// <summary>There only while there is a target.</summary>
    public SceneObject panel = null!;

    public readonly Label level = new() { Spot = Spot.All, TypeSize = Style.Tiny, Weight = TypeWeight.Bold };
    public readonly Label displayName = Words(Style.Body, TypeWeight.Bold, Style.Text), packAttributes = Words(Style.Small, TypeWeight.SemiBold, Style.Warm);

    /// <summary>Stands at the left end of a boss's bar.</summary>
    readonly ImageBox crown = new() { Spot = Spot.Left with { Pivot = new(0.5f) }, Position = new(24, 0), Size = new(72), Image = Icons.Crown,
        Color = Style.Legendary };

    readonly Element words = new() { Size = new(0, 40), Flow = new Row { Gap = 14, Along = Align.Middle } };

    /// <summary>
    /// The corner is half the height of 34, which makes the ends round.
    /// </summary>
    readonly Panel badge = new() { Size = new(48, 34), Corner = 17, Color = Style.Ground.WithAlpha(0.9f), BorderWidth = 3, TakesTouch = false };

    SceneObject Build()
    {
        // Only this child is switched off, not the object that carries the component, so OnFrame
        // keeps running and can bring it back.
        panel = new SceneObject("target", new Element { Spot = Spot.All, Flow = new Column { Gap = 6 } }, new CoversSigns()) { IsActive = false }.With(
            new SceneObject("words", words).With(
                new SceneObject("level", badge).With(new SceneObject("number", level)), new SceneObject("name", displayName),
                new SceneObject("pack", packAttributes)),
            healthBar.Build(plain, MostMarkers).With(new SceneObject("crown", crown)));
        return Screens.Display(this, Spot.Top, new(0, 28), plain with { Y = 76 }, null, panel);
    }

    public void Initialise(IDamageable target) => healthBar.Initialise(target);

    protected override void OnStart()
    {
        base.OnStart();
        HeroShooting.SE_EnemyTargeted += OnTargetUpdated;
        HeroShooting.SE_CurrentTargetLost += ResetTarget;
    }

    protected override void OnDestroyed()
    {
        HeroShooting.SE_EnemyTargeted -= OnTargetUpdated;
        HeroShooting.SE_CurrentTargetLost -= ResetTarget;
    }

    protected override void OnFrame() => panel.IsActive = Target is not null;

    /// <summary>
    /// A target that does not want to be shown here counts as none, so the panel stays hidden for
    /// it.
    /// </summary>
    static IDamageable? Target => HeroManager.localHero.OrNone()?.heroShooting.currentTarget.OrNone() is { ShowsInCurrentTargetUI: true } target
        ? target : null;

    void OnTargetUpdated(HeroUnit hero, bool isLocal)
    {
        // An enemy already shown is skipped, so its entrance does not replay. For a thing, unit is
        // null, so each event shows it anew.
        if (Target is not { } target) ResetTarget(hero, isLocal);
        else if (isLocal && target != unit) Show(target);
    }

    void Show(IDamageable target)
    {
        unit = target as EnemyUnit;
        // Emptied first because Describe runs only for enemies; a thing would otherwise keep the
        // name of the last one.
        displayName.Text = packAttributes.Text = "";
        badge.Object.IsActive = unit is not null;
        // Things have a bar of their own, which is heard.
        healthBar.breakPointSFX = unit is null ? null : App.Definitions.Find<SoundData>("breakpoint");
        healthBar.bars.ShowAs(isEnemy: target is Unit);
        Initialise(target);
        // Needed for ordinary targets too, since it takes back the size that a boss has left
        // behind.
        SetStage(unit is Boss);
        if (unit is not null) Describe(unit);
        // Stops an entrance still running, so that a quick change of target starts the small
        // growth from 0.92 again.
        panel.Place.StopTweens();
        panel.Place.LocalScale = new Vector3(0.92f, 0.92f, 1);
        panel.Place.ScaleTo(1, 0.15f).Ease(Ease.OutBack);
    }

    /// <summary>Whoever ends a floor is announced larger than a crab.</summary>
    void SetStage(bool isBoss)
    {
        var size = healthBar.Get<Element>()!.Size = isBoss ? grand : plain;
        // A boss needs 54 for the words, 6 for the gap and 36 for the bar, 96 together. The plain
        // 76 must match the height given in Build.
        Get<Element>()!.Size = new(size.X, isBoss ? 96 : 76);
        crown.Object.IsActive = isBoss;
        words.Size = new(0, isBoss ? 54 : 40);
        (displayName.TypeSize, displayName.Size) = (isBoss ? Style.Heading : Style.Body, words.Size);
    }

    void Describe(EnemyUnit enemy)
    {
        // Only a leader of special rarity bears the special name; without data the name stays
        // empty.
        var isSpecial = enemy is { rank: EnemyRank.Leader, rarity: EnemyRarity.Special };
        displayName.Text = enemy.data is { } data ? App.Texts.Find(isSpecial ? data.specialDisplayName : data.displayName) : "";
        packAttributes.Text = enemy.packAbility?.GetDisplayName() ?? "";
        level.Text = enemy.levelData.ToString();
        badge.Border = displayName.Color = GetColorForRank(enemy.rarity);
    }

    void ResetTarget(HeroUnit hero, bool isLocal)
    {
        // Other heroes raise these events too, and their lost targets must not clear this display.
        if (!isLocal) return;
        // Forgetting the unit lets the same enemy be shown again later; OnTargetUpdated would
        // otherwise skip it and leave the bar cleared.
        unit = null;
        healthBar.CleanUp();
    }

    /// <summary>
    /// Any rarity not listed falls back to the plain text colour.
    /// </summary>
    static Color GetColorForRank(EnemyRarity rarity) => rarity switch
    {
        EnemyRarity.Pack => Style.Rare,
        EnemyRarity.ElitePack => Style.Epic,
        EnemyRarity.UltraPack or EnemyRarity.Special => Style.Legendary,
        _ => Style.Text,
    };

    static Label Words(float size, TypeWeight weight, Color color) =>
        new() { TypeSize = size, Weight = weight, Color = color, FitsWidth = true, Size = new(0, 40), Outline = Style.Ground.WithAlpha(0.8f),
            OutlineWidth = 4 };
}
