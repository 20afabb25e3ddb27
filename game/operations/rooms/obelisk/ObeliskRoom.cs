/*
 * Puts an ObeliskArea into a room and passes its state on: progress is counted from the completed
 * zones at each read, and despawning goes straight to the area. Build makes the area first,
 * because the room component needs it, and Prepare connects its zones.
 */
using Corvane.UI;

/// <summary>A room in which an obelisk sleeps. It wakes when the hero has raised the ruins around it, one after the other.</summary>
public sealed class ObeliskRoom : AreaRoom
{
    /// <summary>
    /// Holds the obelisk area, not a room.
    /// </summary>
    public ObeliskArea room = null!;

    public override string Progress => $"{room.zones.Count(zone => zone.Completed)}/{room.zones.Count}";
    public override Icon ProgressSign => room.Completed ? Icons.Check : Icons.Burst;
    protected override Place Middle => room.Place;

    internal static SceneObject Build(Surroundings around)
    {
        var built = new SceneObject("Obelisk Room");
        var area = ObeliskArea.Build(around, AreaLooks.Gates(built, (-46, 16), (46, 16), (-20, 52), (20, 52), (-44, -22), (44, -22)), RoomPlans.Ruins);
        built.Add(new ObeliskRoom { roomType = RoomType.DEFEND, room = area.Get<ObeliskArea>()!, mainObjective = OperationRooms.Objective("wake_obelisk"),
            possibleBonusObjectives = [OperationRooms.Objective("reach_combo"), OperationRooms.Objective("lose_no_health"),
            OperationRooms.Objective("catch_nothing")] });
        return built.With(area);
    }

    public override void DespawnEnemies() => room.DespawnEnemies();

    /// <summary>
    /// Without this the ruins would still rise, but no enemies would come and the last ruin would
    /// not finish the obelisk.
    /// </summary>
    protected override void Prepare() => room.Setup();

    protected override IEnumerator<Wait> PlayArea()
    {
        HurryInside();
        yield return Wait.Seconds(1);
        room.ForceComplete();
        yield return Wait.Seconds(4);
    }
}
