namespace Corvane;

/// <summary>The joints of the hero, without anything on them: armour goes on slot by slot. "Trigger_Right" is where the right hand holds a weapon.</summary>
static class HeroSkeleton
{
    public static readonly Model Joints = new("Hero")
    {
        new Model("Hips", 0, 1.62f, 0)
        {
            new Model("Chest", 0, 0.3f, 0)
            {
                new Model("Head", 0, 1.22f, 0.02f),
                new Model("Back", 0, 0.62f, -0.52f),
                Arm("Left", -1),
                Arm("Right", 1),
            },
            Leg("Left", -1),
            Leg("Right", 1),
        },
    };

    static Model Arm(string side, float x) => new("Arm_" + side, x * 0.82f, 0.94f, 0)
    {
        new Model("Forearm_" + side, 0, -0.66f, 0)
        {
            new Model("Hand_" + side, 0, -0.7f, 0) { new Model("Trigger_" + side, 0, -0.16f, 0.06f) },
        },
    };

    static Model Leg(string side, float x) => new("Thigh_" + side, x * 0.42f, -0.04f, 0)
    {
        new Model("Shin_" + side, 0, -0.66f, 0) { new Model("Foot_" + side, 0, -0.66f, 0) },
    };
}
