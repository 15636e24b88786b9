using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generator;

/// <summary>
/// Gives each assembly the number of its code. What the compiler makes of the same code depends on its own version, on the system and on the folder; this
/// number does not, so that friends who have built the same game for themselves can play together.
/// </summary>
[Generator]
public sealed class CodeNumberGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.CompilationProvider.SelectMany(static (compilation, _) => compilation.SyntaxTrees.Where(IsWritten))
            .Select(static (file, cancel) => NumberOf(file.GetText(cancel))).Collect();
        var libraries = context.CompilationProvider.Select(static (compilation, _) =>
            string.Join("\n", compilation.ReferencedAssemblyNames.Select(static name => $"{name.Name} {name.Version}").OrderBy(static name => name, StringComparer.Ordinal)));
        context.RegisterSourceOutput(files.Combine(libraries), static (production, parts) => production.AddSource("CodeNumber.g.cs",
            $"[assembly: global::Engine.CodeNumber({NumberOf(parts.Left, parts.Right)}UL)]\n"));
    }

    /// <summary>Whether it is somebody's work, and not the build's own.</summary>
    static bool IsWritten(SyntaxTree file) => !file.FilePath.Replace('\\', '/').Contains("/obj/");

    static ulong NumberOf(SourceText text) => NetGenerator.Hash(text.ToString().Replace("\r", ""));

    static ulong NumberOf(ImmutableArray<ulong> files, string libraries) =>
        NetGenerator.Hash($"{string.Join(" ", files.OrderBy(static file => file))}\n{libraries}");
}
