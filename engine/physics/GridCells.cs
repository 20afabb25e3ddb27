namespace Corvane.Engine;

/// <summary>A rectangle of cells of the <see cref="ColliderGrid"/>, last ones included.</summary>
readonly record struct GridCells(int FirstX, int FirstZ, int LastX, int LastZ)
{
    public int Count => (LastX - FirstX + 1) * (LastZ - FirstZ + 1);
}
