/*
 * Hashes each assembly's code number and counted texts, then hashes those results together, so the
 * order of assemblies matters.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Tells whether two programs would make the same of a battle.</summary>
static class BuildNumber
{
    static readonly ConcurrentDictionary<Assembly, string> Known = new();

    public static string Of(IEnumerable<Assembly> assemblies) => Hash(assemblies.Select(static assembly => Known.GetOrAdd(assembly, Read)));

    /// <summary>
    /// The zero character keeps "ab", "c" apart from "a", "bc"; with line endings made alike, CRLF
    /// and LF copies give the same 32 digits.
    /// </summary>
    internal static string Hash(IEnumerable<string> texts) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\0', texts).ReplaceLineEndings("\n"))).AsSpan(..16));

    /// <summary>
    /// Paths are hashed too, so a renamed text changes the result.
    /// </summary>
    static string Read(Assembly assembly) => Hash([
        $"{assembly.GetCustomAttribute<CodeNumberAttribute>()?.Number}",
        .. from folder in assembly.GetCustomAttributes<CountsLikeCodeAttribute>()
           from path in Resources.TextsIn(folder.Folder)
           from text in new[] { path, Resources.ReadText(path) }
           select text,
    ]);
}
