/// <summary>Who has come into a pad or a zone.</summary>
static class HeroContact
{
    /// <summary>The hero of this device as it walks. Its body, its vehicle and other players' heroes do not count.</summary>
    public static bool IsLocalHero(this Collider other) => other.Get<PhotonPlayerManager>() is { heroUnit: { } hero } && hero == HeroManager.localHero;
}
