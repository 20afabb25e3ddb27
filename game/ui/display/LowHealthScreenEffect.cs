using Corvane.UI;

/// <summary>Warns while the local hero is close to death: its heart is heard, and with every beat the edges of the picture glow.</summary>
public sealed class LowHealthScreenEffect : Component
{
    /// <summary>Percent of the whole health.</summary>
    const float AlarmBelow = 15;

    const float SecondsOfBeat = 0.95f, SecondsOfGlow = 0.8f;
    const float Brightest = 0.65f, Darkest = 0.15f;

    Routine? beating;

    public bool IsWarning => beating is not null;

    protected override void OnStart()
    {
        HeroUnit.E_TakeHealthDamage += OnHit;
        HeroUnit.E_HealthRecovery += Calm;
        HeroUnit.PlayerRevived += Calm;
        HeroUnit.SE_PlayerDied += Calm;
        HeroManager.SE_HeroInitialised += CalmFor;
    }

    protected override void OnDestroyed()
    {
        HeroUnit.E_TakeHealthDamage -= OnHit;
        HeroUnit.E_HealthRecovery -= Calm;
        HeroUnit.PlayerRevived -= Calm;
        HeroUnit.SE_PlayerDied -= Calm;
        HeroManager.SE_HeroInitialised -= CalmFor;
        App.Atmosphere.Alarm = Color.Clear;
    }

    /// <summary>The hit is told before it is taken off the hero's health.</summary>
    void OnHit(HeroUnit hero, bool isLocal, float damage)
    {
        if (isLocal) Switch((hero.CurrentHealth - damage) / hero.MaxHealth * 100 < AlarmBelow);
    }

    void Calm(HeroUnit hero, bool isLocal)
    {
        if (isLocal) Switch(false);
    }

    /// <summary>Another hero has come, and with it another health.</summary>
    void CalmFor(HeroUnit hero) => Switch(false);

    void Switch(bool isOn)
    {
        if (isOn == IsWarning) return;
        beating?.Stop();
        beating = isOn ? StartRoutine(Beat()) : null;
        if (!isOn) Glow(0);
    }

    IEnumerator<Wait> Beat()
    {
        var (sound, display) = (App.Definitions.Find<SoundData>("heartbeat"), GetAbove<ViewElement>()!);
        while (true)
        {
            // Nothing hurts the hero at home or over the results of a fight, but nothing heals it there either: its heart would beat on and on.
            var isHeard = display.IsShown && AreaManager.CurrentLocation != AreaManager.PlayerLocation.Base;
            if (isHeard)
            {
                sound?.PlaySound();
                App.Atmosphere.Alarm = Style.Danger.WithAlpha(Brightest);
            }
            Glow(isHeard ? Darkest : 0);
            yield return Wait.Seconds(SecondsOfBeat);
        }
    }

    void Glow(float strength)
    {
        this.StopTweens();
        this.Glide(Style.Danger.WithAlpha(strength), SecondsOfGlow, _ => App.Atmosphere.Alarm, (_, color) => App.Atmosphere.Alarm = color);
    }
}
