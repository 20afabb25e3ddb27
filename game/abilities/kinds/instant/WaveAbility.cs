/// <summary>
/// Waves run out from where the hero stood when it was pressed. Each strikes everybody once, at the moment at which it is seen to reach them, and runs on by
/// itself. It plays on the caster's device alone.
/// </summary>
public abstract class WaveAbility : Ability
{
    /// <summary>Seconds in which a wave that has come to its end goes down.</summary>
    const float SinkTime = 0.5f;

    public float radius = 15;

    /// <summary>The growth in a sixtieth of a second.</summary>
    public float expansionTime = 0.4f;

    public int waves = 1;

    /// <summary>What is seen of a wave; of radius 1, it grows with it.</summary>
    public Template wavePS = null!;

    readonly Collider?[] found = new Collider?[64];
    readonly HashSet<Unit> struck = [];

    protected WaveAbility() => networkSync = false;

    protected abstract void Strike(Unit unit);

    protected override void OnPressed() => StartRoutine(Roll(Place.Position));

    IEnumerator<Wait> Roll(Vector3 middle)
    {
        for (var i = 0; i < waves; i++)
        {
            struck.Clear();
            var wave = wavePS.Create(middle);
            try
            {
                for (var reach = 0f; reach < radius;)
                {
                    reach = MathF.Min(radius, reach + expansionTime * 60 * App.Time.Delta);
                    if (wave.Exists()) wave.Place.LocalScale = new Vector3(reach);
                    StrikeWithin(middle, reach);
                    yield return Wait.NextFrame;
                }
            }
            // Also when the hero goes before that, as with a lost connection.
            finally
            {
                if (wave.Exists()) wave.Place.ScaleTo(wave.Place.LocalScale with { Y = 0 }, SinkTime).Ease(Ease.InQuad).Then(wave.Destroy);
            }
        }
    }

    void StrikeWithin(Vector3 middle, float reach)
    {
        var count = App.Physics.Overlap(middle, reach, found, UnitManager.EnemyMask);
        for (var i = 0; i < count; i++)
            if (found[i] is { IsOn: true } collider && collider.Get<Unit>() is { } unit && struck.Add(unit)) Strike(unit);
    }
}
