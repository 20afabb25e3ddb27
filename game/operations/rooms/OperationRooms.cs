/*
 * Maps each room key to a template that builds its room on demand. Each row of the table passes
 * through Everywhere, which turns one plan and one builder into three entries, and Make wraps each
 * of these in a factory. The factory runs the builder first, then names the result and adds the
 * scenery. Rooms with no builder of their own use Fight, a plain Room with objectives.
 */
using static RoomKeys;

namespace Corvane;

/// <summary>
/// The templates of all rooms. A room is what one does in it, a plan of its ground, and surroundings that fill the plan: a few lines each here give a room in
/// all places.
/// </summary>
static class OperationRooms
{
    /// <summary>The way that the camera looks, so that plans lie as they are drawn.</summary>
    public const float Yaw = Hub.Yaw;

    /// <summary>Far from the open world, whose sea ends before it.</summary>
    public static readonly Vector3 Place = new(1800, 0, 0);

    /// <summary>
    /// Fourteen rows give 42 entries. The constructor throws on a repeated key, which would make
    /// the whole class fail to initialise, so a key may stand in one row only.
    /// </summary>
    public static readonly IReadOnlyDictionary<RoomKeys, Template> Templates = new Dictionary<RoomKeys, Template>(
    [
        .. Everywhere(BASIC_ROOM_1, BASIC_ROOM_1_ICE, BASIC_ROOM_1_VOLCANO, RoomPlans.Hall, Fight),
        .. Everywhere(BASIC_ROOM_2, BASIC_ROOM_2_ICE, BASIC_ROOM_2_VOLCANO, RoomPlans.Hourglass, Fight),
        .. Everywhere(BASIC_ROOM_3, BASIC_ROOM_3_ICE, BASIC_ROOM_3_VOLCANO, RoomPlans.Ring, Fight),
        .. Everywhere(BASIC_ROOM_4, BASIC_ROOM_4_ICE, BASIC_ROOM_4_VOLCANO, RoomPlans.Crescent, Fight),
        .. Everywhere(BASIC_ROOM_5, BASIC_ROOM_5_ICE, BASIC_ROOM_5_VOLCANO, RoomPlans.Cross, Fight),
        .. Everywhere(BASIC_ROOM_6, BASIC_ROOM_6_ICE, BASIC_ROOM_6_VOLCANO, RoomPlans.Terraces, Fight),
        .. Everywhere(DEFEND_ROOM_1, DEFEND_ROOM_1_ICE, DEFEND_ROOM_1_VOLCANO, RoomPlans.Keep, DefendAreaRoom.Build),
        .. Everywhere(WAVE_ROOM_1, WAVE_ROOM_1_ICE, WAVE_ROOM_1_VOLCANO, RoomPlans.Pit, SurviveWavesRoom.Build),
        .. Everywhere(OBELISK_ROOM_1, OBELISK_ROOM_1_ICE, OBELISK_ROOM_1_VOLCANO, RoomPlans.Sanctuary, ObeliskRoom.Build),
        .. Everywhere(DESTROY_TARGETS_ROOM_1, DESTROY_TARGETS_ROOM_1_ICE, DESTROY_TARGETS_ROOM_1_VOLCANO, RoomPlans.Course, DestroyTargetsRoom.Build),
        .. Everywhere(SHOP_ROOM_1, SHOP_ROOM_1_ICE, SHOP_ROOM_1_VOLCANO, RoomPlans.Islet, ShopRoom.Build),
        .. Everywhere(BOSS_ROOM_1, BOSS_ROOM_1_ICE, BOSS_ROOM_1_VOLCANO, RoomPlans.Stage, BossRoom.Build),
        .. Everywhere(BOSS_ROOM_2, BOSS_ROOM_2_ICE, BOSS_ROOM_2_VOLCANO, RoomPlans.Stage, BossRoom.Build),
        .. Everywhere(MINI_BOSS_ROOM_DEEPSPACE, MINI_BOSS_ROOM_ICE, MINI_BOSS_ROOM_VOLCANO, RoomPlans.Stage, MiniBossRoom.Build),
    ]);

    /// <summary>
    /// The order of the keys decides the surroundings: deep space, ice, volcano. All three share a
    /// type, so swapped keys still compile and give a room the wrong look.
    /// </summary>
    static IEnumerable<KeyValuePair<RoomKeys, Template>> Everywhere(RoomKeys space, RoomKeys ice, RoomKeys volcano, RoomPlan plan,
        Func<Surroundings, SceneObject> build) =>
        [Make(space, plan, Surroundings.DeepSpace, build), Make(ice, plan, Surroundings.Ice, build), Make(volcano, plan, Surroundings.Volcano, build)];

    /// <summary>
    /// Only the factory is stored here, so objectives are looked up when a room is built, not when
    /// the table is filled.
    /// </summary>
    static KeyValuePair<RoomKeys, Template> Make(RoomKeys key, RoomPlan plan, Surroundings around, Func<Surroundings, SceneObject> build) =>
        new(key, new Template(key.ToString(), () =>
    {
        var room = build(around);
        // Replaces the builder's own name, such as "Fight", so BASIC_ROOM_2_ICE is called just
        // that.
        room.Name = key.ToString();
        room.Add(new RoomScenery(plan, around));
        return room;
    }));

    /// <summary>
    /// Room.SetupObjectives tracks the main objective and draws one of the four bonus objectives at
    /// random.
    /// </summary>
    static SceneObject Fight(Surroundings around) =>
        new SceneObject("Fight",
            new Room { mainObjective = Objective("kill_enemies"),
            possibleBonusObjectives = [Objective("reach_combo"), Objective("lose_no_health"), Objective("catch_nothing"), Objective("be_quick")] })
        .With(OperationQuestSpawner.Build());

    /// <summary>
    /// The id must exist: without a main objective, nothing would lead to OnRoomComplete and open
    /// the way on.
    /// </summary>
    internal static OperationObjectiveData Objective(string id) => App.Definitions.Find<OperationObjectiveData>(id)!;
}
