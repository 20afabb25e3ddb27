namespace Corvane.Engine;

/// <summary>What a finger did in this frame. The first value is also what an empty record reads as.</summary>
public enum TouchPhase { Began, Moved, Still, Ended }
