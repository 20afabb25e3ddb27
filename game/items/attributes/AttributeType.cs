/// <summary>Where an active attribute comes from: a run or a pickup, an equipped item, or an artifact.</summary>
public enum AttributeType { NONE, GAME_MODE, WEAPON, SEASONAL, WORLD }
