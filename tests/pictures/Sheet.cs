using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>One kind of picture to look at. Every class derived from this is found by itself and drawn in a fresh program; its pictures are named after it.</summary>
abstract class Sheet
{
    public string Name => GetType().Name;

    public abstract IEnumerable<Picture> Draw();
}
