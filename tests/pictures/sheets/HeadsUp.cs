using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>
/// The display over play on every shape of screen: at home, in a fight, close to death, with a combo and at its end, and after the hero's death.
/// </summary>
sealed class HeadsUp : Sheet
{
    static HeroUnit Hero => HeroManager.localHero!;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen, "World");
            if (Next("base")) yield return Player.Look();

            Player.Begin(screen);
            Fight();
            if (Next("fight")) yield return Player.Look();
            AlmostDie();
            if (Next("almost dead")) yield return Player.Look();

            Hero.SetCurrentHealth(1);
            Game.SetCurrentGameMode(GameMode.Operation);
            // With the experience of all screens together, upgrades would cover the last.
            BuffXpManager.Initialise();
            Player.Open(viewName.riftView);
            foreach (var unit in UnitManager.Instance.activeUnits.ToArray()) unit.TakeDamage(new Damage(1e6f, DamageTarget.ENEMY));
            App.RunFor(0.6f);
            if (Next("combo")) yield return Player.Look();
            App.RunFor(8.1f);
            if (Next("combo over")) yield return Player.Look();

            App.Scenes.Add(new SceneObject("Operation", new RiftManager()));
            Hero.Die();
            App.RunFor(4);
            if (Next("down in an operation")) yield return Player.Look();
            Game.SetCurrentGameMode(GameMode.FreeRoam);
            Player.Open(viewName.mainView);
            Player.Open(viewName.deathOptionsView);
            if (Next("down at the base")) yield return Player.Look();
        }
    }

    static void Fight()
    {
        Hero.isInvunerable = true;
        Hero.cc.Place.Position = new Vector3(-18, 0, -90);
        App.RunFor(4);
        App.Touches.Keys.Press(Key.Space);
        for (var i = 0; i < 600 && Hero.heroShooting.currentTarget is null; i++) App.RunFrame(1 / 60f);
        App.RunFor(0.5f);
        Hero.SetCurrentHealth(0.8f);
        Hit();
        App.RunFor(0.15f);
    }

    static void AlmostDie()
    {
        App.Touches.Keys.Lift(Key.Space);
        Hero.heroShooting.Reload();
        Hero.SetCurrentHealth(0.3f);
        Hit();
        App.RunFor(0.5f);
    }

    /// <summary>Nothing but this hurts the hero.</summary>
    static void Hit()
    {
        Hero.isInvunerable = false;
        Hero.TakeDamage(new Damage(Hero.MaxHealth * 0.2f, DamageTarget.PLAYER));
        Hero.isInvunerable = true;
    }
}
