/*
 * Gives canvas tests a screen as large as the reference, so that a unit is a pixel and expected
 * places can be written as plain numbers. The base constructor has started the program by then.
 */
namespace Corvane.Engine.Tests;

/// <summary>A canvas of 1000 by 500 units on as many pixels.</summary>
public abstract class CanvasTest : HeadlessTest
{
    protected CanvasTest() => App.Canvas.ReferenceSize = App.Canvas.ScreenSize = new Vector2(1000, 500);

    protected static T Add<T>(T element, SceneObject? parent = null, params Component[] others) where T : Element
    {
        var made = new SceneObject(element.GetType().Name, [element, .. others]);
        if (parent is null) App.Scenes.Add(made); else made.SetParent(parent, keepWorldPlace: false);
        return element;
    }

    protected static void RunFrames(int count)
    {
        for (; count > 0; count--) App.RunFrame(0.02f);
    }
}
