/*
 * Checks how the picture passes to a camera rig of higher priority: 100 units away it is still
 * under way after 0.1 s, 600 units away it is already there.
 */
namespace Corvane.Engine.Tests;

public sealed class CamerasTests : HeadlessTest
{
    static SceneObject AddRig(Vector3 at, int priority)
    {
        var rig = new SceneObject("camera", new CameraRig { Priority = priority, Lag = 0 }).At(at);
        App.Scenes.Add(rig);
        return rig;
    }

    [Theory]
    [InlineData(100, true)]
    [InlineData(600, false)]
    public void The_picture_glides_to_a_near_camera_and_is_cut_to_a_far_one(float distance, bool glides)
    {
        AddRig(default, 0);
        App.RunFor(0.1f);
        var before = App.Cameras.Main.Position;
        var goal = before + new Vector3(distance, 0, 0);
        AddRig(new(distance, 0, 0), 1);
        App.RunFor(0.1f);
        Assert.Equal(!glides, Vector3.Distance(App.Cameras.Main.Position, goal) < 0.1f);
        // After 0.7 s in all, both cases must have arrived.
        App.RunFor(0.6f);
        Assert.Equal(goal.X, App.Cameras.Main.Position.X, 0.1f);
    }
}
