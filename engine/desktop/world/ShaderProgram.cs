/*
 * Puts two shader sources together from the assembly's resources, compiles them, and sets their
 * uniforms by name. Set and SetTexture write to whichever shader is in use, so Use must come
 * before them.
 */
using System.Text.RegularExpressions;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// A pair of shaders from the files beside the renderer. A shader that does not compile stops the program, since it would draw nothing and say nothing.
/// </summary>
sealed class ShaderProgram : IDisposable
{
    /// <summary>
    /// GLSL wants the version before all else, so the files themselves must not begin with one.
    /// </summary>
    const string Version = "#version 330\n#extension GL_ARB_texture_gather : enable\n";

    readonly Shader shader;
    /// <summary>
    /// Saves asking the driver for each name again. A name that the shader lacks is kept as -1,
    /// which OpenGL ignores when it is set.
    /// </summary>
    readonly Dictionary<string, int> places = [];

    public ShaderProgram(string vertexFile, string fragmentFile, string defines = "")
    {
        var header = Version + defines + "\n";
        shader = Raylib.LoadShaderFromMemory(header + Read(vertexFile), header + Read(fragmentFile));
        // Raylib hands back its default shader when compiling fails, so an id of 0 alone would not
        // reveal it.
        if (shader.Id == 0 || shader.Id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException($"{vertexFile} with {fragmentFile} does not compile");
    }

    public void Use() => Rlgl.EnableShader(shader.Id);

    public unsafe void Set(string name, float value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Float, 1);
    public unsafe void Set(string name, Vector2 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec2, 1);
    public unsafe void Set(string name, Vector3 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec3, 1);
    public unsafe void Set(string name, Color value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec4, 1);
    /// <summary>
    /// Drops the alpha, for uniforms of three parts.
    /// </summary>
    public void SetLight(string name, Color value) => Set(name, new Vector3(value.R, value.G, value.B));

    /// <summary>Shaders multiply from the left, vector * matrix, as System.Numerics does.</summary>
    public void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(Place(name), value);

    public unsafe void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        // The sampler takes the number of the slot, not the id of the texture.
        Rlgl.SetUniform(Place(name), &slot, (int)ShaderUniformDataType.Int, 1);
    }

    public void Dispose() => Raylib.UnloadShader(shader);

    int Place(string name)
    {
        if (!places.TryGetValue(name, out var place)) places[name] = place = Raylib.GetShaderLocation(shader, name);
        return place;
    }

    static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream(file) ?? throw new FileNotFoundException(file);
        using var reader = new StreamReader(stream);
        // Replaces each include by the file's text, whose own includes are replaced in turn. A
        // file that includes itself, even by way of others, would never end.
        return Regex.Replace(reader.ReadToEnd(), "#include \"(.+)\"", part => Read(part.Groups[1].Value));
    }
}
