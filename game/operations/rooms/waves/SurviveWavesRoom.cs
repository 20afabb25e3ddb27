/*
 * Ties the wave area to the room: Build makes the area, gives it the wave count of the objective
 * and puts the room component beside it. Prepare hands the room to the area and hides the rift
 * display, which Activate shows again. Progress and its sign are read from the area, so the room
 * keeps no count of its own.
 */
using Corvane.UI;

/// <summary>A room in which the player calls wave after wave itself, for what is in the chest.</summary>
public sealed class SurviveWavesRoom : AreaRoom
{
    public SurviveWavesRiftArea SurviveWavesArea = null!;

    public override string Progress => DescribeWaves(SurviveWavesArea.WavesRemaining(), SurviveWavesArea.WaveNumber, SurviveWavesArea.WaveKillTarget);
    public override Icon ProgressSign => SurviveWavesArea.WavesRemaining() > 0 ? Icons.Blades : Icons.Check;
    protected override Place Middle => SurviveWavesArea.Place;

    internal static SceneObject Build(Surroundings around)
    {
        var room = new SceneObject("Wave Room");
        var objective = (SurviveWavesObjectiveData)OperationRooms.Objective("survive_waves");
        var area = SurviveWavesRiftArea.Build(around, AreaLooks.Gates(room, (-36, 0), (36, 0), (-26, 30), (26, 30), (0, 38), (-26, -26), (26, -26)));
        var waves = area.Get<SurviveWavesRiftArea>()!;
        // Has to be set before Prepare runs, as Setup writes this number on the sign.
        waves.WaveKillTarget = objective.Waves;
        room.Add(new SurviveWavesRoom { roomType = RoomType.SURVIVE_WAVES, SurviveWavesArea = waves, mainObjective = objective,
            possibleBonusObjectives = [OperationRooms.Objective("lose_no_health"), OperationRooms.Objective("catch_nothing"),
            OperationRooms.Objective("reach_combo")] });
        return room.With([area.At(new(0, 0, 6)), .. AreaLooks.Turrets]);
    }

    public override void DespawnEnemies() => SurviveWavesArea.DespawnEnemies();

    protected override void Prepare()
    {
        SurviveWavesArea.Setup(this);
        RiftManager.Instance.ToggleRiftHudVisibility(visible: false, animated: false);
    }

    protected override IEnumerator<Wait> PlayArea()
    {
        SurviveWavesArea.Activate();
        // Killing once is not enough, since later waves bring new enemies; so it is repeated every
        // two seconds until the spawner has no waves left.
        while (SurviveWavesArea.WavesRemaining() > 0)
        {
            UnitManager.Instance.KillAllEnemies();
            yield return Wait.Seconds(2);
        }
        yield return Wait.Seconds(2);
    }
}
