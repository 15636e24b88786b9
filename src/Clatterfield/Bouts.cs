using Game.DevTools.Bouts;

namespace Clatterfield;

/// <summary>Prints how hard the characters are that drive the computer's tanks, for those who write and choose them.</summary>
static class Bouts
{
    static readonly BTAILevel[] Minds =
        [BTAILevel.Simple, BTAILevel.CasualPVPAI, BTAILevel.DodgeFire, BTAILevel.DodgePVPAI, BTAILevel.Chasing, BTAILevel.Crazy, BTAILevel.Training2];

    /// <param name="count">Fights of each character.</param>
    /// <param name="strength">The percentage of its tank's hit points and damage that the computer has.</param>
    public static void Print(int count, int strength)
    {
        Console.WriteLine($"A simple player in a new E1 against the computer in another with {strength} % of its strength, {count} times each:");
        Console.WriteLine("character     player wins  loses  neither  seconds  health left to the winner");
        foreach (var mind in Minds)
        {
            var bouts = new Bout[count];
            Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) },
                i => bouts[i] = OnOwnThread(() => Bout.Fight(mind, TankType.E1, strength / 100f, seed: i)));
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
