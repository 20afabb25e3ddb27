namespace Corvane.Engine;

/// <summary>
/// A thing of the scene. References to it outlive it, so whoever kept one asks <see cref="LiveExtensions.Exists"/> first; its plain data stays readable.
/// </summary>
public interface ILive
{
    bool IsGone { get; }
}
