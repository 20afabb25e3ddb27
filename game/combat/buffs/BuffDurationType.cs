/// <summary>How a buff ends: after its time, or with the run.</summary>
public enum BuffDurationType { None, TIME, RIFT }
