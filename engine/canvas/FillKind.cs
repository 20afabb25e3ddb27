namespace Corvane.Engine;

/// <summary>The way in which a picture fills: to the right, upwards, or clockwise from the top.</summary>
public enum FillKind { Right, Up, Turn }
