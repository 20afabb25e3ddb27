/// <summary>Sells a buff for coins: one for a while, or one for the rest of the run. It is gone once it has given.</summary>
public sealed class BuffPortal : RiftPortal
{
    /// <summary>So many levels of the run apart the dearer ones begin.</summary>
    const int LevelsPerRank = 12;

    public static readonly Template Template = MakeTemplate("Buff Portal", () => new BuffPortal());

    public Buff buff = null!;

    public void Setup(BuffData data, bool requiresPurchase)
    {
        (buff, cost) = (data.CreateBuff(), data.GetCost());
        Setup(requiresPurchase, showRiftMap: false);
        SetRarity((Rarity.RarityKey)data.Rank);
        (icon.Image, description.Text) = (data.icon, Describe(data));
    }

    public override void OnSuccess()
    {
        base.OnSuccess();
        var hero = HeroManager.localHero!;
        if (buff.buffDurationType == BuffDurationType.TIME) hero.AddTimedBuff(buff);
        else hero.AddRiftBuff(buff);
        Object.Destroy();
    }

    /// <summary>Nobody can pay for the best in the first operations.</summary>
    protected override void OnStart()
    {
        if (buff is not null) return;
        var highest = 2 + RiftManager.Instance.currentRiftLevel / LevelsPerRank;
        Setup(App.Chance.Pick(App.Definitions.All<BuffData>().Where(data => data.Rank <= highest).ToArray()), requiresPurchase: true);
    }

    string Describe(BuffData data) => Texts.Fill(CVLocalization.GetTranslation(buff.buffDurationType == BuffDurationType.TIME ? "BuffForTime" : "BuffForRun"),
        ("NAME", CVLocalization.GetTranslation(data.displayName)), ("STAT", data.stat.GetDisplayName()), ("GAIN", MathF.Round(buff.percentage * 100)),
        ("SECONDS", buff.duration));
}
