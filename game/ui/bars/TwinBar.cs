using Corvane.UI;

/// <summary>Health, and behind it for a moment what the last hit took.</summary>
public sealed class TwinBar
{
    const float Time = 0.1f;

    /// <summary>At which the number of a hit begins, also over somebody small.</summary>
    const float LeastHeight = 6;

    public Bar hpBar = new() { Spot = Spot.All, Size = new(-6), Ground = Color.Clear };
    public Bar hitBar = new() { Spot = Spot.All, Margin = 3, Color = Color.White, Ground = Style.Ground.WithAlpha(0.9f) };

    public TwinBar() => ShowAs(isEnemy: true);

    public SceneObject Build(Vector2 size) =>
        new SceneObject("health", new Element { Size = size }).With(new SceneObject("hit", hitBar), new SceneObject("left", hpBar));

    public static float PartOf(IDamageable target) => target.InitialHp > 0 ? MathF.Max(0, target.CurrentHp / target.InitialHp) : 0;

    /// <summary>Red is only for those who fight back.</summary>
    public void ShowAs(bool isEnemy)
    {
        var color = isEnemy ? Style.Danger : Style.Common;
        (hpBar.Color, hpBar.LowerColor) = (Color.Lerp(color, Color.White, 0.15f), color);
    }

    /// <summary>Begins anew with a target, without anything of the one before.</summary>
    public void Begin(IDamageable target)
    {
        hitBar.StopTweens();
        hitBar.Value = PartOf(target);
        Heal(target);
    }

    public void Heal(IDamageable target) => hpBar.ValueTo(PartOf(target), Time);

    public void Hit(IDamageable target)
    {
        hitBar.ValueTo(PartOf(target), Time).Delay(Time);
        Heal(target);
    }

    /// <summary>Lets the number of a hit rise from its target. Tells whether there was anything to show.</summary>
    public static bool ShowNumber(IDamageable target, Damage damage)
    {
        if (damage.value == 0) return false;
        NotifLayer.Instance.OrNone()?.GetNotif(NotifLayer.NotifType.TEXT)?.Setup(damage, PartOf(target), target.transform,
            new Vector3(0, MathF.Max(LeastHeight, HeadOf(target)), 0));
        return true;
    }

    /// <summary>Above the ground, with the bars that stand there.</summary>
    static float HeadOf(IDamageable target) => (target.centralBodyTransform.Position.Y - target.transform.Position.Y) * 2 + 2;
}
