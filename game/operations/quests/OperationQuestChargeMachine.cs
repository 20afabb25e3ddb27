/*
 * Runs a defence quest around a machine and the robot beside it. Build puts quest and spawner on
 * one object and takes the pad from the robot; OnCreated then chooses enemies and the places they
 * come from. The robot's second action calls StartQuest, which blocks the exit and starts the
 * waves, and the spawner calls OnQuestCompleted once they are done. QuestActive and
 * QuestCompleted, kept in the base, let the quest run only once.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>A machine that draws enemies while it charges. Until they are beaten, the room keeps its exit shut.</summary>
public sealed class OperationQuestChargeMachine : OperationQuest
{
    const int Waves = 3;
    const float ChargedSpeed = 360;

    /// <summary>Around the machine, with the robot beside it in it.</summary>
    const float PadRadius = 11;

    static readonly Vector3 besideMachine = new(7, 0, -2);

    static readonly Color light = Color.Hex("#5CF2B8");

    static readonly Model foot = new Model("Machine")
    {
        Cylinder(3.6f, 0.6f, 0.92f, soft: 0, sides: 8).At(0, 0.3f, 0).In(Paint.Frame), Cylinder(2.4f, 3, 0.8f, sides: 8).At(0, 2, 0).In(Paint.Shell),
        Ring(2.5f, 0.5f, 0.85f, 8).At(0, 1.6f, 0).In(Paint.GreenLight), Cylinder(1.4f, 2, 0.8f, sides: 8).At(0, 4.4f, 0).In(Paint.Steel),
    }.Merge();

    static readonly Model wheel = new Model("Wheel") { Ring(3, 0.5f, 0.88f, 14).In(Paint.Teal), Box(5.4f, 0.34f, 0.5f).In(Paint.Frame),
        Box(0.5f, 0.34f, 5.4f).In(Paint.Frame), Sphere(0.9f, 10).In(Paint.GreenLight) }.Merge();

    public static readonly Template Template = new("Charge Machine", Build);

    public SceneObject surroundingParticles = null!, innerParticles = null!, topParticles = null!;
    public AutoMoveAndRotate autoMoveAndRotate = null!;
    public WorldSign botUi = null!;
    public TimedWaveSpawner spawner = null!;

    public override void StartQuest()
    {
        if (QuestActive || QuestCompleted) return;
        // Must be matched by EndExitBlockingQuest in OnQuestCompleted, or the exit stays blocked.
        CurrentRoom?.StartExitBlockingQuest();
        Toast("mission-started");
        // Added before the waves start, so that their end cannot be missed.
        spawner.OnWavesCompleted.Add(OnQuestCompleted);
        spawner.StartWaveSpawning(Waves);
        surroundingParticles.IsActive = innerParticles.IsActive = true;
        botUi.Text = CVLocalization.GetTranslation("HoldOut");
        // Nobody wants to read offers in a fight.
        interactiveItem.Object.IsActive = false;
        QuestActive = true;
    }

    public override void OnQuestCompleted()
    {
        base.OnQuestCompleted();
        spawner.OnWavesCompleted.RemoveAdded();
        (surroundingParticles.IsActive, topParticles.IsActive) = (false, true);
        // Only Y changes, from the 40 set in Build to 360, so the wheel turns nine times as fast;
        // X and Z are kept.
        autoMoveAndRotate.rotation = autoMoveAndRotate.rotation with { Y = ChargedSpeed };
        botUi.Text = "";
        // Undoes the hiding in StartQuest, so that the robot can be talked to again. The next line
        // then takes away the charging action and leaves the talk.
        interactiveItem.Object.IsActive = true;
        TryRemoveInteractiveItemAction(QuestAction);
        SpawnRewardItems();
        Toast("mission-completed");
        CurrentRoom?.EndExitBlockingQuest();
    }

    /// <summary>The enemies are those of the place, and come from where the room's own came from.</summary>
    protected override void OnCreated()
    {
        // Found on the same object, where Build puts the spawner next to the quest.
        spawner = Get<TimedWaveSpawner>()!;
        botUi.Text = CVLocalization.GetTranslation("ChargeMachine");
        // Without a run or a floor, the waves named in Build stay in use.
        if (RiftManager.Instance.OrNone()?.current_floor.OrNone()?.floorData is { } floor)
            spawner.SpawnData = App.Definitions.Find<WaveSpawnData>(Surroundings.Of(floor).Waves)!;
        // Where there is no room above, or it has no spawners, the enemies come from the machine's
        // own place.
        spawner._spawnPositions = GetAbove<Room>() is { spawners: { Count: > 0 } lairs } ? lairs.ConvertAll(lair => lair.Place) : [Place];
    }

    /// <summary>Enemies that nobody beats any more go with the room.</summary>
    protected override void OnDestroyed() => spawner.StopAndDespawn();

    static SceneObject Build()
    {
        var rotor = new AutoMoveAndRotate { rotation = new(0, 40, 0) };
        var quest = new OperationQuestChargeMachine
        {
            surroundingParticles = AreaLooks.Hidden("Around", AreaLooks.Glow(7, light)), innerParticles = AreaLooks.Hidden("Inside", Effects.LootGlow(light)),
            topParticles = AreaLooks.Hidden("Charged", AreaLooks.Triumph(4, light)), autoMoveAndRotate = rotor,
        };
        var spawner = new TimedWaveSpawner { SpawnData = App.Definitions.Find<WaveSpawnData>("deep_space_waves")!, spawnRadius = 6,
            enemySpawnCallerMode = SpawnCaller.riftWaveSpawner };
        var robot = OperationQuestChargeMachineBot.Build(quest);
        var built = new SceneObject("Charge Machine", new CapsuleCollider { Radius = 3.2f, Height = 12, Centre = new(0, 4, 0) }, Obstacle.Round(3.2f), spawner,
            quest).With(
            new SceneObject("Foot", new Figure(foot)), new SceneObject("Wheel", new Figure(wheel), rotor).At(new(0, 6, 0)), quest.surroundingParticles,
            quest.innerParticles, quest.topParticles, robot.At(besideMachine));
        // The pad hangs below the robot, which stands at (7, 0, -2). Moving it by (-7, 0, 2)
        // brings its centre back to the machine. The robot is then about 7.3 from the centre, well
        // within the radius of 11.
        var pad = robot.GetBelow<InteractiveItem>()!;
        pad.Place.LocalPosition = -besideMachine;
        pad.Get<SphereCollider>()!.Radius = PadRadius;
        (quest.interactiveItem, quest.rewardSpawnLocation, quest.spawner) = (pad, robot.Place, spawner);
        // The sign needs the finished object to hang over, so it comes last; OnCreated already
        // writes to it.
        quest.botUi = WorldSign.Over(built, 9, Icons.Bolt, light);
        return built;
    }
}
