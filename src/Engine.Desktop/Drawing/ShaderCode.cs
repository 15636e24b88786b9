using System.Reflection;

namespace Engine.Desktop.Drawing;

/// <summary>The texts of the shaders. They lie in folders named Shaders beside the code that uses them.</summary>
static class ShaderCode
{
    const string Include = "#include ";

    static readonly Assembly Home = typeof(ShaderCode).Assembly;

    /// <summary>Reads a file such as "world.frag". A line <c>#include light.glsl</c> in it stands for that file.</summary>
    /// <param name="switches">Names to define at its top, such as SHADOWS.</param>
    public static string Read(string file, params string[] switches) =>
        "#version 330\n#extension GL_ARB_texture_gather : enable\n" + string.Concat(switches.Select(name => $"#define {name}\n")) + ReadPart(file);

    static string ReadPart(string file)
    {
        var resource = Home.GetManifestResourceNames().SingleOrDefault(name => name.EndsWith($".Shaders.{file}", StringComparison.Ordinal))
            ?? throw new WindowException($"The shader file \"{file}\" is missing.");
        using var reader = new StreamReader(Home.GetManifestResourceStream(resource)!);
        return string.Join('\n', reader.ReadToEnd().Split('\n').Select(line =>
            line.StartsWith(Include, StringComparison.Ordinal) ? ReadPart(line[Include.Length..].Trim()) : line));
    }
}
