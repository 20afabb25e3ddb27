namespace Corvane;

/// <summary>
/// How the hero's arms carry, aim, fire and reload one kind of weapon. All places are measured on the chest, so that the arms go with a body that runs and
/// leans.
/// </summary>
sealed class GunHandling
{
    static readonly Handle chest = "Chest";
    static readonly Handle magazine = "Magazine";

    readonly Vector3 carried;
    readonly Vector3 aimed;
    readonly Vector3 support;
    readonly float kick;

    /// <param name="carried">Where the right hand is at ease.</param>
    /// <param name="aimed">Where it is while firing.</param>
    /// <param name="support">Where the left hand takes hold, seen from the right.</param>
    /// <param name="kick">How far a shot throws the weapon back.</param>
    /// <param name="reloadLength">Seconds of the reload at speed 1.</param>
    public GunHandling(Vector3 carried, Vector3 aimed, Vector3 support, float kick, float reloadLength)
    {
        (this.carried, this.aimed, this.support, this.kick) = (carried, aimed, support, kick);
        Carry = new Clip(1, pose => Hold(pose, 0)) { IsLoop = true };
        Aim = new Clip(1, pose => Hold(pose, 1)) { IsLoop = true };
        Shoot = new Clip(0.32f, pose => Hold(pose, 1, Recoil(pose.Time)));
        Reload = new Clip(reloadLength, Change).Raise(reloadLength * 0.3f, "OnMagazineOut").Raise(reloadLength * 0.68f, "OnMagazineIn");
        Throw = new Clip(0.6f, pose => Hold(pose, 0)).Turn("Arm_Left", (0, -20, 0, -10), (0.2f, 50, 0, -30), (0.34f, -130, 0, -10), (0.6f, -30, 0, -10))
            .Turn("Forearm_Left", (0, -40, 0, 0), (0.2f, -100, 0, 0), (0.34f, -10, 0, 0), (0.6f, -50, 0, 0));
    }

    public Clip Carry { get; }
    public Clip Aim { get; }
    public Clip Shoot { get; }
    public Clip Reload { get; }
    public Clip Throw { get; }

    /// <summary>The set that puts this handling in place of another.</summary>
    public ClipSet InPlaceOf(GunHandling other) => new()
    {
        [other.Carry] = Carry,
        [other.Aim] = Aim,
        [other.Shoot] = Shoot,
        [other.Reload] = Reload,
        [other.Throw] = Throw,
    };

    static float Recoil(float time) => time < 0.03f ? time / 0.03f : MathF.Exp(-(time - 0.03f) * 11);

    void Hold(Pose pose, float raised, float recoil = 0)
    {
        var gun = Turn.Euler(float.Lerp(24, 0, raised) - recoil * kick * 40, float.Lerp(-38, 0, raised), float.Lerp(-12, 0, raised));
        var grip = Vector3.Lerp(carried, aimed, raised) - new Vector3(0, 0, recoil * kick);
        RightHand(pose, grip, gun);
        LeftHand(pose, grip + Vector3.Transform(support, gun), gun);
    }

    /// <summary>Tips the weapon up, draws the magazine, fetches another from the belt and drives it home.</summary>
    void Change(Pose pose)
    {
        var part = pose.Part;
        var tipped = Rise(part, 0, 0.15f) - Rise(part, 0.82f, 1);
        var gun = Turn.Euler(-38 * tipped + 10 * (1 - tipped), -30, 24 * tipped);
        var grip = Vector3.Lerp(carried, aimed, 0.4f) + new Vector3(0, 0.1f * tipped, 0);
        var atGun = grip + Vector3.Transform(support * 0.7f - new Vector3(0, 0.16f, 0), gun);
        var atBelt = new Vector3(-0.6f, -0.34f, 0.3f);
        var away = Rise(part, 0.26f, 0.42f) - Rise(part, 0.5f, 0.68f);
        RightHand(pose, grip - new Vector3(0, 0, 0.08f * Bump(part, 0.68f, 0.08f)), gun);
        LeftHand(pose, Vector3.Lerp(atGun, atBelt, away), gun);
        pose.Shift(magazine, 0, -1.1f * away, 0);
        pose.Stretch(magazine, 1 - away, 1 - away, 1 - away);
    }

    static void RightHand(Pose pose, Vector3 at, Quaternion gun) => Reach(pose, HeroSide.Right, at, new Vector3(0.7f, -1, -0.5f), gun);

    static void LeftHand(Pose pose, Vector3 at, Quaternion gun) => Reach(pose, HeroSide.Left, at, new Vector3(-0.8f, -1, -0.3f), gun * Turn.Euler(-50, 30, 0));

    static void Reach(Pose pose, HeroSide side, Vector3 at, Vector3 elbow, Quaternion hand) =>
        pose.Reach(side.Arm, side.Forearm, side.Hand, pose.PointOn(chest, at.X, at.Y, at.Z), elbow, pose.RotationOf(chest) * hand);

    static float Rise(float at, float from, float to)
    {
        var part = Math.Clamp((at - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }

    static float Bump(float at, float middle, float width) => MathF.Max(0, 1 - MathF.Abs(at - middle) / width);
}
