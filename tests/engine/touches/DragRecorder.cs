/*
 * Adds drags and their ends to the log of its base, in order of arrival.
 */
namespace Corvane.Engine.Tests;

/// <summary>Keeps its drags to itself.</summary>
sealed class DragRecorder(List<string> log) : TouchRecorder(log)
{
    protected override void OnDrag(Finger finger) => Note("drag", finger);
    protected override void OnDragEnd(Finger finger) => Note("end", finger);
}
