using Game.DevTools.Bouts;

namespace Clatterfield;

/// <summary>Prints how hard the characters are that drive the computer's tanks, for those who write and choose them.</summary>
static class Bouts
{
    static readonly BTAILevel[] Minds =
        [BTAILevel.Simple, BTAILevel.CasualPVPAI, BTAILevel.DodgeFire, BTAILevel.DodgePVPAI, BTAILevel.Chasing, BTAILevel.Crazy, BTAILevel.Training2];

    public static Verb Verb { get; } = new("bouts [COUNT] [PERCENT]",
        "tells how hard the computer's characters are: in so many fights each, with tanks of that strength", Print,
        ("--tank NAME", "what they drive, such as T50: E1, unless given"));

    static void Print(Arguments arguments)
    {
        var (count, strength) = (arguments.Number("COUNT", 40, 1, 1000), arguments.Number("PERCENT", 100, 1, 1000));
        var tank = arguments["--tank"] is not { } name ? TankType.E1 : Enum.TryParse<TankType>(name, out var found) ? found
            : throw new UsageException($"There is no tank \"{name}\".");
        Console.WriteLine($"A simple player in a new E1 against the computer in a new {tank} with {strength} % of its strength, {count} times each:");
        Console.WriteLine("character     player wins  loses  neither  seconds  health left to the winner");
        foreach (var mind in Minds)
        {
            var bouts = new Bout[count];
            Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) },
                i => bouts[i] = OnOwnThread(() => Bout.Fight(mind, tank, strength / 100f, seed: i)));
            int Share(bool? won) => 100 * bouts.Count(bout => bout.Won == won) / count;
            Console.WriteLine($"{mind,-12}{Share(true),11} %{Share(false),5} %{Share(null),7} %"
                + $"{bouts.Average(bout => bout.Seconds),9:0.0}{100 * bouts.Average(bout => bout.HealthLeft),26:0} %");
        }
    }

    /// <summary>Each application has a thread of its own.</summary>
    static Bout OnOwnThread(Func<Bout> fight)
    {
        var result = default(Bout);
        var thread = new Thread(() => result = fight());
        thread.Start();
        thread.Join();
        return result;
    }
}
