using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>One triangle over the whole picture. Its corners come from the shader, but the graphics library wants an array bound all the same.</summary>
sealed class FullPicture : IDisposable
{
    readonly uint array = Rlgl.LoadVertexArray();

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArray(0, 3);
    }

    public void Dispose() => Rlgl.UnloadVertexArray(array);
}
