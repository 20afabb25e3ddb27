using static RoomKeys;

namespace Corvane;

/// <summary>The templates of all rooms. A room is what one does in it, a plan of its ground, and surroundings that fill the plan: a few lines each here give a room in all places.</summary>
static class OperationRooms
{
    /// <summary>The way that the camera looks, so that plans lie as they are drawn.</summary>
    public const float Yaw = Hub.Yaw;

    /// <summary>Far from the open world, whose sea ends before it.</summary>
    public static readonly Vector3 Place = new(1800, 0, 0);

    public static readonly IReadOnlyDictionary<RoomKeys, Template> Templates = new Dictionary<RoomKeys, Template>(
    [
        .. Everywhere(BASIC_ROOM_1, BASIC_ROOM_1_ICE, BASIC_ROOM_1_VOLCANO, RoomPlans.Hall, Fight),
        .. Everywhere(BASIC_ROOM_2, BASIC_ROOM_2_ICE, BASIC_ROOM_2_VOLCANO, RoomPlans.Hourglass, Fight),
        .. Everywhere(BASIC_ROOM_3, BASIC_ROOM_3_ICE, BASIC_ROOM_3_VOLCANO, RoomPlans.Ring, Fight),
        .. Everywhere(BASIC_ROOM_4, BASIC_ROOM_4_ICE, BASIC_ROOM_4_VOLCANO, RoomPlans.Crescent, Fight),
        .. Everywhere(BASIC_ROOM_5, BASIC_ROOM_5_ICE, BASIC_ROOM_5_VOLCANO, RoomPlans.Cross, Fight),
        .. Everywhere(BASIC_ROOM_6, BASIC_ROOM_6_ICE, BASIC_ROOM_6_VOLCANO, RoomPlans.Terraces, Fight),
    ]);

    static IEnumerable<KeyValuePair<RoomKeys, Template>> Everywhere(RoomKeys space, RoomKeys ice, RoomKeys volcano, RoomPlan plan, Func<Room> make) =>
        [Make(space, plan, Surroundings.DeepSpace, make), Make(ice, plan, Surroundings.Ice, make), Make(volcano, plan, Surroundings.Volcano, make)];

    static KeyValuePair<RoomKeys, Template> Make(RoomKeys key, RoomPlan plan, Surroundings around, Func<Room> make) =>
        new(key, new Template(key.ToString(), () => new SceneObject(key.ToString(), make(), new RoomScenery(plan, around))));

    static Room Fight() => new() { mainObjective = Objective("kill_enemies"), possibleBonusObjectives = [Objective("reach_combo"), Objective("lose_no_health"), Objective("catch_nothing"), Objective("be_quick")] };

    static OperationObjectiveData Objective(string id) => App.Definitions.Find<OperationObjectiveData>(id)!;
}
