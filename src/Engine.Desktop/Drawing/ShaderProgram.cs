/*
 * Compiles a vertex and a fragment shader into one program and hands it values by name. Each
 * setter asks Place for the location of the name and does nothing if that is negative. The values
 * go to whichever program is in use, so Use has to come before any Set or SetTexture.
 */
using System.Text;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>A program of the graphics card. Values that it does not use may be set all the same.</summary>
sealed unsafe class ShaderProgram : IDisposable
{
    readonly Shader shader;
    readonly Dictionary<string, int> places = [];

    /// <param name="name">What errors call it.</param>
    public ShaderProgram(string name, string vertexCode, string fragmentCode)
    {
        shader = Raylib.LoadShaderFromMemory(vertexCode, fragmentCode);
        // When compiling fails, raylib can hand back its own default shader, which counts as
        // valid; only comparing the ids reveals that.
        if (!Raylib.IsShaderValid(shader) || shader.Id == Rlgl.GetShaderIdDefault())
            throw new WindowException($"The shader \"{name}\" does not work on this machine's graphics. A newer driver may help.");
    }

    public void Use() => Rlgl.EnableShader(shader.Id);

    public void Set(string name, Matrix4x4 value)
    {
        if (Place(name) is var place and >= 0)
            Rlgl.SetUniformMatrix(place, Matrix4x4.Transpose(value)); // the library wants columns
    }

    public void Set(string name, int value) => Set(name, &value, ShaderUniformDataType.Int, 1);
    public void Set(string name, float value) => Set(name, &value, ShaderUniformDataType.Float, 1);
    public void Set(string name, Vector2 value) => Set(name, &value, ShaderUniformDataType.Vec2, 1);
    public void Set(string name, Vector3 value) => Set(name, &value, ShaderUniformDataType.Vec3, 1);

    public void Set(string name, ReadOnlySpan<Vector3> values)
    {
        fixed (Vector3* first = values)
            Set(name, first, ShaderUniformDataType.Vec3, values.Length);
    }

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values)
            Set(name, first, ShaderUniformDataType.Vec4, values.Length);
    }

    /// <param name="slot">Each texture of a program has one of its own.</param>
    public void SetTexture(string name, int slot, uint texture)
    {
        // The shader is told the number of the slot, not the id of the texture. Slot 0 is made
        // active again at the end, so that textures bound later do not replace this one.
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Set(name, &slot, ShaderUniformDataType.Int, 1);
        Rlgl.ActiveTextureSlot(0);
    }

    public void Dispose() => Raylib.UnloadShader(shader);

    void Set(string name, void* value, ShaderUniformDataType type, int count)
    {
        if (Place(name) is var place and >= 0)
            Rlgl.SetUniform(place, value, (int)type, count);
    }

    int Place(string name)
    {
        // Negative answers are kept too, so the driver is asked only once for a name that the
        // program lacks.
        if (places.TryGetValue(name, out var place))
            return place;
        // The driver reads up to a zero byte, which GetBytes does not add by itself.
        fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0"))
            return places[name] = Rlgl.GetLocationUniform(shader.Id, (sbyte*)text);
    }
}
