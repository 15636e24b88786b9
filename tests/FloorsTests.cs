using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Tests;

/// <summary>
/// The folders of src/Game are floors, in the order of the table in their README, and none uses a floor above its own. The game server stands on the
/// floor of the player's data.
/// </summary>
public sealed partial class FloorsTests
{
    static readonly string House = Path.GetFullPath("../../src/Game", Here());

    static readonly string[][] Floors =
    [
        .. from row in File.ReadLines(Path.Combine(House, "README.md"))
           where row.StartsWith("| `")
           select Name().Matches(row.Split('|')[1]).Select(folder => folder.Value).ToArray(),
    ];

    /// <summary>
    /// By which words a file can reach a folder. The compiler asks for its namespace, in an import or before the type; only the types that the project
    /// imports for all files are called by their names alone.
    /// </summary>
    static readonly ILookup<string, string> Folders = Words().Distinct().ToLookup(word => word.Word, word => word.Folder);

    [Test]
    public void Every_folder_has_its_floor() =>
        Assert.That(Floors.SelectMany(floor => floor), Is.EquivalentTo(Directory.GetDirectories(House).Select(Path.GetFileName).Except(["bin", "obj"])));

    [Test]
    public void Nobody_looks_up()
    {
        var found = (
            from folder in Floors.SelectMany(floor => floor).Append("../GameServer").AsParallel()
            from file in Directory.EnumerateFiles(Path.Combine(House, folder), "*.cs", SearchOption.AllDirectories)
            from higher in LooksUp(folder == "../GameServer" ? "Data" : folder, File.ReadAllText(file))
            select $"{Path.GetRelativePath(House, file).Replace('\\', '/')}: {higher}").Order();
        Assert.That(string.Join('\n', found), Is.Empty, """
            These files use a folder above their own: src/Game/README.md has the floors. Turn it round. The lower one raises an event that the higher one
            hears, or calls a virtual member; what both need moves down; what callers see as a member of the lower class is written above, as its extension.
            """);
    }

    [TestCase("Combat", "using Game.Battle.Hud;", "Battle")]
    [TestCase("Combat", "using static Game.Battle.NetGameController;", "Battle")]
    [TestCase("Combat", "void Show() => Battle.Hud.GameInfoText.Instance.Show();", "Battle")]
    [TestCase("Framework", "List<TankType> Types => [];", "Data")]
    [TestCase("Framework", "var (text, page) = ($\"{ResourcePath.TankRoot}\", \"http://a.b\");", "Data")]
    [TestCase("Framework", "int tank; // a TankType", null)]
    [TestCase("Framework", "var type = kind.TankType;", null)]
    [TestCase("Combat", "var count = Battle.Length;", null)]
    [TestCase("Battle", "using Game.Combat;", null)]
    public void Looking_up_is_noticed(string own, string code, string? higher) => Assert.That(LooksUp(own, code), Is.EqualTo(higher == null ? [] : new[] { higher }));

    static IEnumerable<string> LooksUp(string own, string code) => (
        from Match name in Name().Matches(Comment().Replace(code, ""))
        from word in new[] { name.Groups[1].Value, name.Value }.Distinct()
        where Folders.Contains(word) && Folders[word].All(folder => FloorOf(folder) > FloorOf(own))
        select Folders[word].First()).Distinct();

    static int FloorOf(string folder) => Array.FindIndex(Floors, floor => floor.Contains(folder));

    static IEnumerable<(string Word, string Folder)> Words()
    {
        var everywhere = XDocument.Load(Path.Combine(House, "Game.csproj")).Descendants("Using").Select(import => import.Attribute("Include")!.Value).ToHashSet();
        foreach (var type in typeof(Game.Account.AppController).Assembly.GetTypes().Where(type => !type.IsNested && type.Namespace?.StartsWith("Game.") == true))
        {
            var path = type.FullName!.Split('.', '`');
            yield return ($"Game.{path[1]}", path[1]);
            yield return ($"{path[1]}.{path[2]}", path[1]);
            if (everywhere.Contains(type.Namespace!))
                yield return (type.Name.Split('`')[0], path[1]);
        }
    }

    static string Here([CallerFilePath] string path = "") => path;

    /// <summary>The first two parts of a name with dots.</summary>
    [GeneratedRegex(@"(?<![\w.])([A-Z]\w*)(\.\w+)?")]
    private static partial Regex Name();

    /// <summary>Not the slashes of an address.</summary>
    [GeneratedRegex("(?<!:)//.*")]
    private static partial Regex Comment();
}
