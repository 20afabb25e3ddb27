namespace Corvane;

/// <summary>Tells the opponent's game how a hero is. Its own device alone decides that; the copy is seen to be hit, to fall and to lose.</summary>
public sealed class DuelVitals : Component, IStreamed
{
    HeroUnit hero = null!;

    protected override void OnCreated() => hero = GetBelow<HeroUnit>()!;

    /// <summary>Whoever lives has at least one part of 255.</summary>
    void IStreamed.Write(BinaryWriter state)
    {
        if (PhotonManager.IsDuelRoom) state.Write((byte)MathF.Ceiling(Math.Clamp(hero.CurrentHealthPercentage / 100, 0, 1) * byte.MaxValue));
    }

    void IStreamed.Read(BinaryReader state)
    {
        if (PhotonManager.IsDuelRoom) hero.FollowHealth((float)state.ReadByte() / byte.MaxValue);
    }
}
