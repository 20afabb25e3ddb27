namespace Corvane.Engine.Tests;

/// <summary>A world in which things keep a diary of their contacts.</summary>
public abstract class PhysicsTest : HeadlessTest
{
    protected List<string> Diary { get; } = [];

    private protected Feeler Feeler => new(Diary);

    protected static SceneObject Put(string name, Vector3 position, params ReadOnlySpan<Component> parts)
    {
        var made = new SceneObject(name, parts).At(position);
        App.Scenes.Add(made);
        return made;
    }

    /// <summary>One frame with exactly one physics step.</summary>
    protected static void Step(int count = 1)
    {
        for (; count > 0; count--) App.RunFrame(Clock.NormalStep);
    }

    /// <summary>What was written since the last time.</summary>
    protected string[] Read()
    {
        var lines = Diary.ToArray();
        Diary.Clear();
        return lines;
    }
}
