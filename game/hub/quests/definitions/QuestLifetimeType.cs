/// <summary>How long a list of quests lasts: a day, a week, or thirty days.</summary>
public enum QuestLifetimeType { Daily, Weekly, Monthly }
