/*
 * Ties a DefendRiftArea to a room: Build makes the gates, the zone and the objectives, Prepare
 * gives the zone its room and its time, and PlayArea runs until the zone is completed. Progress,
 * sign and despawning are all asked of the zone, so the room keeps no clock of its own.
 */
using Corvane.UI;

/// <summary>A room in which a zone has to be held against whoever comes.</summary>
public sealed class DefendAreaRoom : AreaRoom
{
    public DefendRiftArea DefendRiftArea = null!;

    public override string Progress => DefendRiftArea.Completed ? CVLocalization.GetTranslation("Complete") : $"{DefendRiftArea.GetTimeRemaining():0.0}s";
    public override Icon ProgressSign => DefendRiftArea.Completed ? Icons.Check : Icons.Shield;
    protected override Place Middle => DefendRiftArea.Place;

    internal static SceneObject Build(Surroundings around)
    {
        var room = new SceneObject("Defend Room");
        var zone = DefendRiftArea.Build(around, AreaLooks.Gates(room, (-38, 6), (38, 6), (-24, 34), (24, 34), (0, 40), (-30, -26), (30, -26)));
        room.Add(new DefendAreaRoom { roomType = RoomType.DEFEND, DefendRiftArea = zone.Get<DefendRiftArea>()!,
            mainObjective = OperationRooms.Objective("defend_area"), possibleBonusObjectives = [OperationRooms.Objective("remain_inside")] });
        return room.With([zone.At(new(0, 0, 6)), .. AreaLooks.Turrets]);
    }

    public override void DespawnEnemies() => DefendRiftArea.DespawnEnemies();

    protected override void Prepare()
    {
        // Fills timeRemaining from DefendTime. Left at 0, the zone would be finished in the first
        // frame with the hero inside.
        DefendRiftArea.Setup(this);
        // Hidden at once first, so that the animated call below has something to bring in.
        RiftManager.Instance.ToggleRiftHudVisibility(visible: false, animated: false);
        RiftManager.Instance.ToggleRiftHudVisibility(visible: true, animated: true);
    }

    protected override IEnumerator<Wait> PlayArea()
    {
        HurryInside();
        while (!DefendRiftArea.Completed)
        {
            UnitManager.Instance.KillAllEnemies();
            yield return Wait.Seconds(1);
        }
        yield return Wait.Seconds(4);
    }
}
