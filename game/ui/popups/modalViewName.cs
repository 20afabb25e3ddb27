namespace Corvane;

/// <summary>The views that cover everything until they are answered.</summary>
public enum modalViewName { none, npcDialog }
