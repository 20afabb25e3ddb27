/// <summary>For development: goes to another scene.</summary>
public sealed class DebugController : Component
{
    public void LoadScene(int sceneNum) => App.Scenes.Load(sceneNum);
}
