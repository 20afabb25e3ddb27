namespace Corvane;

/// <summary>Turns a robot's face to the local hero while it is near.</summary>
sealed class Gaze : Component
{
    const float Sight = 17;

    readonly Aim aim;

    public Gaze(Animator animator, Handle face, float limit)
    {
        aim = new Aim(face) { Limit = limit };
        animator.Aims.Add(aim);
    }

    protected override void OnFrame()
    {
        var hero = HeroManager.localHero.OrNone();
        var isNear = hero is not null && Vector3.DistanceSquared(hero.Place.Position, Place.Position) < Sight * Sight;
        (aim.Target, aim.Weight) = (isNear ? hero!.centralBodyTransform : null, 1);
    }
}
