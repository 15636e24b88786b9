/*
 * Compares the READMEs with the source tree and the program: their relative links, the names in
 * their inline code, the commands and the toys of the tanks. The root is derived from the path
 * that this source file had when it was compiled, so the sources must still lie there. The regular
 * expressions at the end decide what counts as a link, an example or a name.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Clatterfield;

namespace Tests;

/// <summary>READMEs lead newcomers: what they name has to be there.</summary>
public sealed partial class ReadmeTests
{
    /// <summary>
    /// Taking away the file name and then the folder "tests" leaves the root.
    /// </summary>
    static readonly string Root = Path.GetDirectoryName(Path.GetDirectoryName(Here()))!;

    /// <summary>
    /// Files searches only four folders, so the root's own README is added, and in front:
    /// Readmes[0] depends on that.
    /// </summary>
    static string[] Readmes => [Path.Combine(Root, "README.md"), .. Files("README.md")];

    [Test]
    public void Their_links_lead_somewhere() => Assert.That(
        from readme in Readmes
        from Match link in Link().Matches(File.ReadAllText(readme))
        let target = link.Groups[1].Value
        where !target.StartsWith("http") && !Path.Exists(Path.Combine(Path.GetDirectoryName(readme)!, target))
        select $"{readme}: {target}", Is.Empty);

    [Test]
    public void What_they_name_is_there()
    {
        // Paths are searched along with the text, so the name of a folder or file counts as known
        // too.
        var known = Files("*.cs").SelectMany(file => Word().Matches(Path.GetRelativePath(Root, file) + File.ReadAllText(file)))
            .Select(word => word.Value).ToHashSet();
        Assert.That(
            from readme in Readmes
            from Match code in Code().Matches(Example().Replace(File.ReadAllText(readme), ""))
            from Match word in Word().Matches(code.Groups[1].Value)
            where !known.Contains(word.Value)
            select $"{readme}: {word.Value}", Is.Empty);
    }

    [Test]
    public void The_first_of_them_names_all_that_the_program_can_do() =>
        Assert.That(Commands.Verbs.Where(static verb => !File.ReadAllText(Readmes[0]).Contains($"`{verb.Name}`")), Is.Empty);

    [GameTest]
    public void That_of_the_tanks_tells_which_toy_each_of_them_is()
    {
        var table = File.ReadAllText(Path.Combine(Root, "src/Game/Tanks/README.md"));
        Assert.That(Enum.GetValues<TankType>().Where(tank => !table.Contains($"| `{tank}` | {Localization.Get($"{tank}").Replace($"{tank} ", "")} |")), Is.Empty);
    }

    /// <summary>
    /// Built folders are left out, or generated sources there could vouch for names that nobody
    /// wrote.
    /// </summary>
    static IEnumerable<string> Files(string pattern) => new[] { "src", "tests", "bench", "content" }
        .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(Root, folder), pattern, SearchOption.AllDirectories))
        .Where(file => !BuildFolder().IsMatch(file));

    static string Here([CallerFilePath] string path = "") => path;

    [GeneratedRegex(@"\]\(([^)#]+)\)")]
    private static partial Regex Link();

    /// <summary>
    /// The match is lazy and runs over line breaks, so it ends at the next fence and spares the
    /// text between two examples.
    /// </summary>
    [GeneratedRegex("```.*?```", RegexOptions.Singleline)]
    private static partial Regex Example();

    /// <summary>Not the options of commands, nor what stands for many.</summary>
    [GeneratedRegex("`([^`\n…-]+)`")]
    private static partial Regex Code();

    /// <summary>Names begin with capitals.</summary>
    [GeneratedRegex(@"\b[A-Z]\w{2,}")]
    private static partial Regex Word();

    [GeneratedRegex(@"[\\/](bin|obj)[\\/]")]
    private static partial Regex BuildFolder();
}
