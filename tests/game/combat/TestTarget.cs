namespace Corvane.Tests;

/// <summary>A unit of any kind that takes every hit as it comes and writes down what was done to it.</summary>
sealed class TestTarget : Unit
{
    public List<float> Hits { get; } = [];
    public float Speed { get; private set; } = 1;
    public Vector3 ThrownTo { get; private set; }
    public Action<Damage>? Receiving { get; init; }

    public override void TakeDamage(Damage damage)
    {
        Hits.Add(damage.value);
        Receiving?.Invoke(damage);
    }

    public override void ChangeSpeedMultiplier(float multiplier, float duration) => Speed += multiplier;
    public override void RemoveSpeedMultiplier(float multiplier) => Speed -= multiplier;
    public override void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time) => ThrownTo = targetPosition;
}
