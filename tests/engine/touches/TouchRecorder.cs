/*
 * Logs each touch event as its name and the finger's id, such as "down0", into a list the test
 * owns.
 */
namespace Corvane.Engine.Tests;

/// <summary>Writes down what fingers tell its element.</summary>
class TouchRecorder(List<string> log) : Component
{
    protected override void OnTouchDown(Finger finger) => Note("down", finger);
    protected override void OnTouchUp(Finger finger) => Note("up", finger);
    protected override void OnClick(Finger finger) => Note("click", finger);
    protected override void OnTouchEnter(Finger finger) => Note("enter", finger);
    protected override void OnTouchExit(Finger finger) => Note("exit", finger);

    /// <summary>
    /// Subclasses write through this too, so their entries share one format and order.
    /// </summary>
    protected void Note(string what, Finger finger) => log.Add(what + finger.Id);
}
