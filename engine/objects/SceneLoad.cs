namespace Corvane.Engine;

/// <summary>A scene on its way in; a routine can wait for it.</summary>
public sealed class SceneLoad : IWaitable
{
    internal SceneLoad(SceneTemplate template, bool isBeside) => (Template, IsBeside) = (template, isBeside);

    public bool IsOver { get; internal set; }
    internal SceneTemplate Template { get; }
    internal bool IsBeside { get; }
}
