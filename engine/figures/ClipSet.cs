namespace Corvane.Engine;

/// <summary>Clips that stand in for others, such as those of one kind of weapon: <c>new ClipSet { [Hold] = HoldPistol }</c>.</summary>
public sealed class ClipSet : Dictionary<Clip, Clip>;
