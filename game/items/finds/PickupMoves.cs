/// <summary>How things move that wait to be picked up.</summary>
public static class PickupMoves
{
    /// <summary>Two quick turns, and then slow ones without end.</summary>
    public static void SpinAsLoot(this Place model) =>
        model.TurnBy(new Vector3(0, 720, 0), 0.4f).Ease(Ease.Linear).Then(() => model.TurnBy(new Vector3(0, 360, 0), 3).Ease(Ease.Linear).Repeat());

    /// <summary>Lets it jump out of what held it, to where it lies. That is chosen first, so that nothing is ever thrown out of reach.</summary>
    public static void TossFrom(this Place pickup, Vector3 origin)
    {
        var landing = pickup.Position;
        pickup.Position = origin;
        pickup.JumpTo(landing, RandomHelper.GetInRange(3f, 5f), 1, RandomHelper.GetInRange(0.5f, 0.7f));
    }
}
