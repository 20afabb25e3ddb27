/// <summary>
/// The hero of a lost connection. It waits, held and safe, until the next room brings another one, which takes over what this one has by then: a way home, or
/// into a room, may have ended meanwhile. Any other new hero begins with nothing of that.
/// </summary>
public sealed class StrandedHero(HeroUnit hero)
{
    TimeRequest? pause;

    public Vector3 Position => hero.Place.Position;

    /// <summary>For each frame in which it waits, since others may let it go.</summary>
    public void Hold()
    {
        hero.restrictMovement = true;
        HeroManager.KeepSafe();
        // In a run the player is alone, and everything can wait with it. Only doors that are closed have to open first.
        if (Game.InBuffXpMode && !TransitionScreen.IsCovering) pause ??= App.Time.Request(0, hero);
    }

    /// <summary>To be called in the frame in which this one goes, while it is still whole. What changes the largest health comes before the health.</summary>
    public void HandOver(HeroUnit next)
    {
        foreach (var buff in hero.Buffs)
            if (buff.buffDurationType != BuffDurationType.TIME) next.AddRiftBuff(buff);
        next.SetCurrentHealthRaw(MathF.Min(hero.CurrentHealth, next.MaxHealth));
        next.super.TakeOver(hero.super);
        if (next.IsDead) next.LieDead();
    }
}
