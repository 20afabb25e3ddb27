namespace Corvane.Engine;

/// <summary>
/// A way to arrange an element's children, in their order: a <see cref="Row"/>, a <see cref="Column"/> or a <see cref="Grid"/>. Inactive children take no room,
/// hidden ones keep theirs.
/// </summary>
public abstract record Flow
{
    public Edges Padding { get; init; }

    /// <summary>The free room between two children.</summary>
    public float Gap { get; init; }

    internal abstract float WidthOf(Element parent);
    internal abstract float HeightOf(Element parent, float width);
    internal abstract void Arrange(Element parent);

    /// <summary>The children that the flow arranges.</summary>
    private protected static Children Of(Element parent) => new(parent);

    private protected static void Put(Element child, Vector2 start, Vector2 size) => child.Take(start + size * child.Spot.Pivot, size);

    private protected static float Shift(Align align, float room) => align switch { Align.Middle => room / 2, Align.End => room, _ => 0 };

    private protected readonly ref struct Children(Element parent)
    {
        public Enumerator GetEnumerator() => new(parent.Object.Children);

        public int Count
        {
            get
            {
                var count = 0;
                foreach (var _ in this) count++;
                return count;
            }
        }
    }

    private protected ref struct Enumerator(ReadOnlySpan<SceneObject> objects)
    {
        readonly ReadOnlySpan<SceneObject> objects = objects;
        int index = -1;

        public readonly Element Current => objects[index].Element!;

        public bool MoveNext()
        {
            while (++index < objects.Length)
                if (objects[index] is { IsActive: true, Element.IsFree: false }) return true;
            return false;
        }
    }
}
