/*
 * Draws the ammo display from two sources. Events for shots, reloads and gear lead to
 * UpdateValues, which writes the text, the colors and the clip ring, while OnFrame looks after
 * what has to be watched constantly: the reload ring and a changed clip size. The icon is set
 * apart from these, in OnStart and OnGearSet. Handlers that receive a hero also receive isLocal,
 * and other players' heroes are ignored.
 */
using Corvane.UI;

/// <summary>The gun of the local hero: its kind, the bullets in its clip, and a ring that fills anew while it reloads.</summary>
public sealed class WeaponHUD : UIPanel
{
    /// <summary>The part of a clip from which it counts as nearly empty.</summary>
    const float NearlyEmpty = 0.25f;

    /// <summary>How faint the ring becomes so many seconds after the gun was last used.</summary>
    const float Faint = 0.7f, SecondsToRest = 5;

    static readonly ViewPart Part = new(() => new WeaponHUD().Build(), ViewPart.OverPlay) { GivesWayToDialogs = true };

    public readonly Dial fill = new() { Spot = Spot.All, Width = 9, Color = Style.Accent };
    public readonly ImageBox weaponTypeIcon = new() { Size = new(50), Color = Style.Text };
    public readonly Label ammoCapacity = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 60) };

    readonly Dial reload = new() { Spot = Spot.All, Width = 9, Color = Style.Warm, Value = 0 };

    readonly Panel ground = new() { Spot = Spot.Bottom, FitsWidth = true, Size = new(0, 96), Corner = 48, Color = Style.Panel.WithAlpha(0.85f),
        Border = Style.Line, TakesTouch = false, Flow = new Row { Padding = new(6, 0, 32, 0), Gap = 18 } };

    /// <summary>
    /// The clip size last written to the label. OnFrame compares it with the stats, so a change
    /// that raises no event is still noticed.
    /// </summary>
    int clipSize;

    SceneObject Build() =>
        Screens.Display(this, Spot.Bottom, new(0, -52), new(400, 96), null, new SceneObject("ground", ground, new CoversSigns()).With(
            new SceneObject("kind", new Element { Size = new(84) }).With(
                new SceneObject("ring", new Dial { Spot = Spot.All, Width = 9, Color = Style.Ground.WithAlpha(0.8f) }),
                new SceneObject("clip", fill), new SceneObject("reload", reload), new SceneObject("icon", weaponTypeIcon)),
            new SceneObject("bullets", ammoCapacity)));

    protected override void OnStart()
    {
        base.OnStart();
        CharacterGear.OnTrySetPart += OnGearSet;
        HeroShooting.SE_HeroWeaponFired += UpdateValues;
        HeroShooting.SE_HeroWeaponReloaded += OnReloaded;
        HeroUnit.E_ShipEquippedWeapon += OnEquipped;
        HeroUnit.E_ShipStart += UpdateValues;
        // The subscriptions above come first, so that a hero who appears later is still picked up
        // by events; one who is already here is shown right away.
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        weaponTypeIcon.Image = hero.heroShooting.currentWeaponData.typeIcon;
        UpdateValues(hero, isLocal: true);
    }

    protected override void OnDestroyed()
    {
        CharacterGear.OnTrySetPart -= OnGearSet;
        HeroShooting.SE_HeroWeaponFired -= UpdateValues;
        HeroShooting.SE_HeroWeaponReloaded -= OnReloaded;
        HeroUnit.E_ShipEquippedWeapon -= OnEquipped;
        HeroUnit.E_ShipStart -= UpdateValues;
    }

    /// <summary>While the gun reloads, the ring tells of that alone. Gear, upgrades and points may change the clip at any time.</summary>
    protected override void OnFrame()
    {
        var hero = HeroManager.localHero.OrNone();
        // The size starts at 0, so the first stats with a real clip also trigger an update.
        // UpdateValues stores the new size, which keeps this from running again on the next frame.
        if (hero?.heroStats is { } stats && stats.ClipSize != clipSize) UpdateValues(hero, isLocal: true);
        var gun = hero?.heroShooting;
        var isReloading = gun is { IsReloading: true };
        fill.IsHidden = isReloading;
        // The percentage is turned round: at 0.75 the dial stands at 0.25, and it goes back to 0
        // once the reload is over.
        reload.Value = isReloading ? 1 - gun!.CurrentReloadPercentage : 0;
    }

    void UpdateValues(HeroUnit? hero, bool isLocal)
    {
        if (!isLocal || hero?.heroStats is not { } stats) return;
        var gun = hero.heroShooting;
        clipSize = stats.ClipSize;
        ammoCapacity.Text = $"{gun.RemainingBullets}/{clipSize}";
        fill.Value = gun.CurrentAmmoPercentage;
        // Zero is tested first because an empty clip would also pass as nearly empty. At 0.2 of a
        // clip both text and ring are warm; with no bullets the text alone changes to the danger
        // color.
        ammoCapacity.Color = gun.RemainingBullets == 0 ? Style.Danger : fill.Value <= NearlyEmpty ? Style.Warm : Style.Text;
        fill.Color = fill.Value <= NearlyEmpty ? Style.Warm : Style.Accent;
        // Each update starts the wait anew. If the earlier fade were left running, it could dim
        // the ring in the middle of a burst.
        fill.StopTweens();
        fill.Opacity = 1;
        fill.FadeTo(Faint, 1).Delay(SecondsToRest);
    }

    void OnReloaded(HeroUnit hero, bool isLocal)
    {
        UpdateValues(hero, isLocal);
        if (!isLocal) return;
        weaponTypeIcon.Place.StopTweens();
        weaponTypeIcon.Place.LocalScale = Vector3.One;
        weaponTypeIcon.Place.PunchScale(new Vector3(0.25f, 0.25f, 0), 0.25f, 6, 0.5f);
    }

    /// <summary>
    /// Only the numbers are renewed here; the icon follows from OnGearSet.
    /// </summary>
    void OnEquipped(HeroUnit hero, bool isLocal, WeaponItemData weapon) => UpdateValues(hero, isLocal);

    void OnGearSet(EquippableSlotType slot, EquippableItemData data, bool isLocal)
    {
        // The slot has to be checked before the cast below, which would throw for gear that is no
        // weapon.
        if (slot != EquippableSlotType.Weapon || !isLocal || HeroManager.localHero.OrNone() is not { } hero) return;
        weaponTypeIcon.Image = ((WeaponItemData)data).typeIcon;
        UpdateValues(hero, isLocal);
    }
}
