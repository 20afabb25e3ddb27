namespace Corvane.Engine;

/// <summary>What a <see cref="Marker"/> warns of: a blast, the edge of a reach, a sweep, a charge or shot.</summary>
public enum MarkerShape { Disc, Ring, Sector, Line }
