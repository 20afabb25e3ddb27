/// <summary>
/// Presses, aims and casts the ability in one slot of the hero, and shows when it is ready again. With a mouse, the mark on the ground lies under the cursor.
/// An ability that is held for too long, or whose hero dies, is let go.
/// </summary>
public sealed class AbilityButton : Component
{
    const float FadeTime = 0.1f;

    /// <summary>The slot that it shows.</summary>
    public int abilityCategory;

    public ImageBox abiltyIcon = null!;

    /// <summary>What is left of the cooldown, over the icon and in seconds.</summary>
    public Dial coolDownBar = null!;

    public Label coolDownLabel = null!;

    /// <summary>A small stick that shows where the finger aims.</summary>
    public Element thumbstick = null!, thumbstickBacking = null!;

    /// <summary>Seconds of real time.</summary>
    public float maxCastTime = 20;

    Ability? currentAbility;
    float currentCastTime;
    bool isCooling;

    public void SetAbility(HeroUnit? hero)
    {
        var ability = hero.OrNone()?.heroAbilities.Abilities[abilityCategory];
        if (ability == currentAbility) return;
        currentAbility = ability;
        Get<Element>()!.IsHidden = ability is null;
        ShowCooldown(0);
        if (ability is null) return;
        abiltyIcon.Image = ability.data.icon;
        abiltyIcon.Color = Color.Lerp(ability.data.Color, Color.White, 0.35f);
        Get<Panel>()!.Border = ability.data.Color.WithAlpha(0.75f);
        Pop();
    }

    protected override void OnCreated()
    {
        Get<Element>()!.IsHidden = true;
        Get<KeyTouch>()!.Aim = FollowMouse;
        HeroManager.SE_HeroInitialised += SetAbility;
        HeroAbilities.SE_LocalAbilityConstructed += Refresh;
        HeroAbilities.SE_LocalAbilityDestroyed += Refresh;
    }

    protected override void OnDestroyed()
    {
        HeroManager.SE_HeroInitialised -= SetAbility;
        HeroAbilities.SE_LocalAbilityConstructed -= Refresh;
        HeroAbilities.SE_LocalAbilityDestroyed -= Refresh;
    }

    protected override void OnStart() => Refresh();

    protected override void OnTouchDown(Finger finger)
    {
        if (currentAbility.OrNone() is not { touchID: Touches.None, IsReady: true } ability || HeroManager.localHero.OrNone() is not { IsDead: false }) return;
        ability.touchID = finger.Id;
        ability.ExecutePress();
        currentCastTime = maxCastTime;
        if (ability.data.type is AbilityControlType.TARGET_SELECT or AbilityControlType.TARGET_DIRECTION) ShowStick(1);
    }

    protected override void OnDrag(Finger finger)
    {
        if (currentAbility?.touchID == finger.Id) thumbstick.Position = Get<Element>()!.FromPixels(finger.Position) - Get<Element>()!.ActualSize / 2;
    }

    protected override void OnTouchUp(Finger finger)
    {
        if (currentAbility.OrNone() is not { } ability || ability.touchID != finger.Id) return;
        ability.touchID = Touches.None;
        LetGo(ability);
    }

    protected override void OnFrame()
    {
        if (currentAbility.OrNone() is not { } ability) return;
        if (ability is { isActive: true, touchID: not Touches.None }
            && ((currentCastTime -= App.Time.RealDelta) <= 0 || HeroManager.localHero.OrNone() is not { IsDead: false })) LetGo(ability);
        if (isCooling || !ability.IsReady) ShowCooldown(ability.currentCoolDownTime);
    }

    /// <summary>A display that closes under the finger casts nothing, and a cooldown that nobody counts is not shown.</summary>
    protected override void OnDisabled()
    {
        ShowCooldown(0);
        if (currentAbility.OrNone() is not { isActive: true } ability) return;
        ability.Cancel();
        ShowStick(0);
    }

    void LetGo(Ability ability)
    {
        ability.Release();
        ShowStick(0);
    }

    void Refresh() => SetAbility(HeroManager.localHero);

    void ShowCooldown(float seconds)
    {
        var wasCooling = isCooling;
        isCooling = seconds > 0;
        coolDownBar.IsHidden = coolDownLabel.IsHidden = !isCooling;
        abiltyIcon.Opacity = isCooling ? 0.3f : 1;
        if (isCooling)
        {
            coolDownBar.Value = seconds / currentAbility!.data.cooldownTime;
            coolDownLabel.Text = NumberDisplay.Whole((int)seconds + 1, "");
        }
        else if (wasCooling) Pop();
    }

    /// <summary>It is there, or there again.</summary>
    void Pop() => abiltyIcon.Place.PunchScale(new Vector3(0.45f), 0.35f, vibrato: 3, elasticity: 0.5f);

    void ShowStick(float opacity)
    {
        thumbstick.FadeTo(opacity, FadeTime);
        thumbstickBacking.FadeTo(opacity, FadeTime);
        if (opacity == 0) thumbstick.MoveTo(default, FadeTime);
    }

    Vector2 FollowMouse(Vector2 pressedAt, Vector2 cursor)
    {
        if (currentAbility is not AimedAbility { isActive: true } ability
            || App.Cameras.Main.ToGround(cursor, ability.owner.Place.Position.Y) is not { } point) return pressedAt;
        var drag = ability.GetDragTo(point) * App.Canvas.Scale;
        return pressedAt + new Vector2(drag.X, -drag.Y);
    }
}
