namespace Corvane.Engine;

/// <summary>Whether a path leads to where it was asked to, or only as near as one can walk.</summary>
public enum PathKind { None, Partial, Complete }
