/// <summary>The two reward tracks: that of the class level, and that of the season's trophies.</summary>
public enum TimelineViewType { none, meteor, paragon }
