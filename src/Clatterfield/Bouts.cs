/*
 * Lets simulated fights run in great numbers and prints a table of how they end, either for the
 * computer's characters or for the skills of tanks. Print reads the words and chooses PrintMinds
 * or PrintSkills; both hand PrintRow a function that makes one fight from a seed. PrintRow spreads
 * the fights over several processors, each on a new thread through OnOwnThread, and sums them up
 * in one line.
 */
using Game.DevTools.Bouts;

namespace Clatterfield;

/// <summary>Prints how hard the characters are that drive the computer's tanks, for those who write and choose them.</summary>
static class Bouts
{
    static readonly BTAILevel[] Minds =
        [BTAILevel.Simple, BTAILevel.CasualPVPAI, BTAILevel.DodgeFire, BTAILevel.DodgePVPAI, BTAILevel.Chasing, BTAILevel.Crazy, BTAILevel.Training2];

    public static Verb Verb { get; } = new("bouts [COUNT] [PERCENT]",
        "tells how hard the computer's characters are: in so many fights each, with tanks of that strength", Print,
        ("--tank NAME", "what they drive, such as T50: E1, unless given"),
        ("--skills", "tells instead what the skills of tanks are worth: the same driver on both sides, one of them with his skill"));

    static void Print(Arguments arguments)
    {
        var (count, strength) = (arguments.Number("COUNT", 40, 1, 1000), arguments.Number("PERCENT", 100, 1, 1000));
        // Null means that no tank was named: the characters then drive an E1, and the skills of
        // all tanks are tried. Capitals matter, so "t50" is not found.
        TankType? tank = arguments["--tank"] is not { } name ? null : Enum.TryParse<TankType>(name, out var found) ? found
            : throw new UsageException($"There is no tank \"{name}\".");
        // PERCENT has no effect on the skills, though it is checked for its limits in either case.
        if (arguments.Has("--skills"))
            PrintSkills(tank, count);
        else
            PrintMinds(tank ?? TankType.E1, count, strength);
    }

    static void PrintMinds(TankType tank, int count, int strength)
    {
        Console.WriteLine($"A simple player in a new E1 against the computer in a new {tank} with {strength} % of its strength, {count} times each:");
        PrintHead("character");
        foreach (var mind in Minds)
            PrintRow($"{mind}", count, seed => Bout.Fight(mind, tank, strength / 100f, seed));
    }

    /// <param name="only">All, unless given.</param>
    static void PrintSkills(TankType? only, int count)
    {
        Console.WriteLine($"A simple player who uses a skill whenever he can, against himself in the same new tank without it, {count} times each:");
        PrintHead("skill");
        // Here skills is a number, and a tank that isn't asked for gets an empty range and no row.
        // Skills count from 0 in the fight and from 1 in print.
        foreach (var (tank, skills) in OnOwnThread(Bout.SkillsOfTanks))
            foreach (var skill in Enumerable.Range(0, only is null || only == tank ? skills : 0))
                PrintRow($"{tank} {skill + 1}", count, seed => Bout.TrySkill(tank, skill, seed));
    }

    /// <summary>
    /// The widths have to match those in PrintRow, or the columns no longer stand below their
    /// heads.
    /// </summary>
    static void PrintHead(string what) => Console.WriteLine($"{what,-16}player wins  loses  neither  seconds  health left to the winner");

    /// <summary>
    /// The seeds are 0 to count - 1 in each row, so all rows meet the same ones and can be
    /// compared.
    /// </summary>
    static void PrintRow(string name, int count, Func<int, Bout> fight)
    {
        var bouts = new Bout[count];
        // Each fight writes only its own place in the array, so no lock is needed. At most half of
        // the processors are used, such as 4 of 8, but at least one.
        Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) },
            i => bouts[i] = OnOwnThread(() => fight(i)));
        // Whole numbers are cut off, not rounded: of 40 fights, 13, 13 and 14 become 32, 32 and 35
        // %, which makes 99. A Won of null counts as neither.
        int Share(bool? won) => 100 * bouts.Count(bout => bout.Won == won) / count;
        Console.WriteLine($"{name,-16}{Share(true),9} %{Share(false),5} %{Share(null),7} %"
            + $"{bouts.Average(bout => bout.Seconds),9:0.0}{100 * bouts.Average(bout => bout.HealthLeft),26:0} %");
    }

    /// <summary>Each application has a thread of its own.</summary>
    static T OnOwnThread<T>(Func<T> ask)
    {
        // Join has to come before the return, as the result is set only when the other thread has
        // finished. An exception in ask doesn't reach the caller: unhandled on its own thread, it
        // ends the program.
        T result = default!;
        var thread = new Thread(() => result = ask());
        thread.Start();
        thread.Join();
        return result;
    }
}
