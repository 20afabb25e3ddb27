using Corvane;

/// <summary>One room of an operation's floor.</summary>
public class Room : Component;
