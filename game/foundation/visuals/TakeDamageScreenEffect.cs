/// <summary>Lets the player feel the hits of the local hero: the edges of the picture light up, and the camera shakes.</summary>
public sealed class TakeDamageScreenEffect : Component
{
    const float FlashTime = 0.45f;

    public Color color = Color.Hex("#FF2A45").WithAlpha(0.75f);
    public CameraShake? camShake;

    protected override void OnStart() => HeroUnit.E_TakeHealthDamage += Show;

    protected override void OnDestroyed() => HeroUnit.E_TakeHealthDamage -= Show;

    void Show(HeroUnit hero, bool isLocal, float damage)
    {
        if (!isLocal) return;
        this.StopTweens();
        App.Atmosphere.Flash = color;
        this.Glide(color.WithAlpha(0), FlashTime, _ => App.Atmosphere.Flash, (_, value) => App.Atmosphere.Flash = value);
        camShake?.ShakeCamera();
    }
}
