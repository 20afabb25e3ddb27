/*
 * Shows each hit on the dummy as an animation and a number that fades above it.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>Flinches, and says how much it hurt.</summary>
sealed class PlaygroundDummy : Component
{
    SceneObject model = null!;

    public void Hit(int damage)
    {
        model.Get<Animator>()!.Fire("Take Damage");
        var number = new Label { Text = damage.ToString(), TypeSize = 44, Weight = TypeWeight.Bold, Color = Style.Warm, Size = new(200, 60) };
        // A separate object in the scene that follows the dummy from 6 above its origin, so
        // several numbers can fade at once.
        var floating = new SceneObject("number", number, new WorldAnchor { Target = Object, Offset = new(0, 6, 0) });
        App.Scenes.Add(floating);
        // Removes the number after its 0.8 second fade; otherwise every hit would leave an
        // invisible label behind.
        number.Glide(0, 0.8f, n => n.Opacity, (n, v) => n.Opacity = v).Then(floating.Destroy);
    }

    protected override void OnCreated() => model = TrainingDummy.Template.Create(Object);
}
