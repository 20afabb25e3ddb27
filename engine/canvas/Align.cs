namespace Corvane.Engine;

/// <summary>Where something stands in the room that it has, along one direction.</summary>
public enum Align { Start, Middle, End, Stretch }
