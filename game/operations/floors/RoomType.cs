/// <summary>What is done in a room, and by which sign the map shows it.</summary>
public enum RoomType { REGULAR, MINI_BOSS, BOSS, DEFEND, SURVIVE_WAVES, SHOP, NONE, DESTROY_TARGETS }
