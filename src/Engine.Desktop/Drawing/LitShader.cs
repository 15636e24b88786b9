namespace Engine.Desktop.Drawing;

/// <summary>A shader that uses light.glsl. It has a program for each quality level, made when it is first needed.</summary>
/// <param name="vertexFile">A file such as "solid.vert".</param>
/// <param name="switches">Names to define in both files.</param>
sealed class LitShader(string vertexFile, string fragmentFile, params string[] switches) : IDisposable
{
    readonly ShaderProgram?[] programs = new ShaderProgram?[Enum.GetValues<Quality>().Length];

    public ShaderProgram For(Quality quality) => programs[(int)quality] ??= Make(quality);

    public void Dispose()
    {
        foreach (var program in programs)
            program?.Dispose();
    }

    ShaderProgram Make(Quality quality)
    {
        string[] all = [quality == Quality.Low ? "SIMPLE" : "SHADOWS", .. switches];
        return new(fragmentFile, ShaderCode.Read(vertexFile, all), ShaderCode.Read(fragmentFile, all));
    }
}
