/// <summary>An arrow at the local hero's side that shows the way to something. It is only seen while that is far away.</summary>
public abstract class TargetPointerBase : Component
{
    const float FadeTime = 0.1f, LastFadeTime = 0.4f;

    public Vector3 LookAtPoint;
    public PointerArrow sprite = null!;

    /// <summary>Seconds since the distance was looked at.</summary>
    public float timer;

    public float checkDistanceInterval = 0.25f, fadeOutDistance = 20;
    public bool pointerVisible;

    public void SetLookAtTarget(Vector3 point) => LookAtPoint = point;

    public void FadeInPointer() => Fade(isVisible: true);
    public virtual void FadeOutPointer() => Fade(isVisible: false);

    /// <summary>Nobody needs it any more.</summary>
    public void HideAndDestroy()
    {
        IsEnabled = false;
        sprite.StopTweens();
        sprite.FadeTo(0, LastFadeTime).Then(Object.Destroy);
    }

    protected static Template MakeTemplate(string name, Color color, Func<TargetPointerBase> make) => new(name, () =>
    {
        var pointer = make();
        pointer.sprite = new PointerArrow { Color = color };
        return new SceneObject(name, pointer.sprite, pointer);
    });

    protected override void OnFrame()
    {
        if (HeroManager.localHero.OrNone() is { } hero) Follow(hero.Place.Position);
    }

    protected abstract void Follow(Vector3 hero);

    /// <summary>Goes to the hero's side that the point lies on.</summary>
    protected void GoBeside(Vector3 hero, Vector3 point, float distance)
    {
        var way = (point - Place.Position) with { Y = 0 };
        Place.Position = hero + (way.LengthSquared() > 1e-6f ? Vector3.Normalize(way) * distance : default);
    }

    protected void CheckDistance(Vector3 hero, Vector3 point)
    {
        timer += App.Time.Delta;
        if (timer < checkDistanceInterval) return;
        timer = 0;
        if (Vector3.Distance(hero, point) >= fadeOutDistance) FadeInPointer();
        else FadeOutPointer();
    }

    void Fade(bool isVisible)
    {
        if (pointerVisible == isVisible) return;
        pointerVisible = isVisible;
        sprite.StopTweens();
        sprite.FadeTo(isVisible ? 1 : 0, FadeTime);
    }
}
