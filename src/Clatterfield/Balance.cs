/*
 * Computes and prints what the game's tables mean for a player: the strength of each tank in
 * duels, a day's income, and the hours until tanks are won or fully grown. The verb leads to
 * Print, which chooses the tables first and then draws on Journey, Duels, Income and Growth. The
 * hours from Journey also set the order of the tanks' list.
 */
using Game.Data.Balance;

namespace Clatterfield;

/// <summary>Prints what follows from the tables, for those who change them.</summary>
static class Balance
{
    /// <summary>
    /// The word in the usage is also the key: Arguments stores the value under LEVEL, without the
    /// brackets, and Print asks for that name. The brackets let it be left out.
    /// </summary>
    public static Verb Verb { get; } = new("balance [LEVEL]", "tells what the tables make of the tanks, with all their properties at that level, 0 to 25", Print);

    static void Print(Arguments arguments)
    {
        var level = arguments.Number("LEVEL", 0, 0, 25);
        using var application = new Application { IsQuiet = true };
        TableReader.UseAuthoredTables();
        var steps = new Journey().Steps.ToList();
        // Each tank may occur only once among the steps, and each one in the duels needs a step
        // here, or the lookup below throws.
        var hours = steps.ToDictionary(step => step.Tank, step => step.Hours);
        Console.WriteLine($"All tanks at level {level} of 25, each against all others:");
        Console.WriteLine("tank            hp  armour  damage  m/s   shots to kill  seconds  shots survived  worth in a duel  hours of play to get it");
        foreach (var record in new Duels(level).Records().OrderBy(record => hours[record.Tank.Type]))
            Console.WriteLine($"{record.Tank.Type,-13}{record.Tank.HitPoints,5}{record.Tank.Armour,8}{record.Tank.Damage,8}{record.Tank.Speed,5:0.0}"
                + $"{record.Shots,16:0.0}{record.Seconds,9:0.0}{record.Survives,16:0.0}{record.Worth,17:0.00}{hours[record.Tank.Type],24:0.0}");
        var income = new Income();
        Console.WriteLine($"\nA day with an hour of play brings {income["coin"]:0} coins, {income["diamond"]:0} diamonds, {income["cube"]:0.0} cubes, "
            + $"{income["point"]:0.0} points, {income["common_components"]:0.0} universal parts.");
        // The longest wait is the greatest difference between neighbours: hours of 0, 0.5 and 2
        // give 0.5 and 1.5, and so 1.5. The list needs at least 40 steps.
        Console.WriteLine($"The second tank comes after {steps[1].Hours * 60:0} minutes; the 10th, 20th and 40th after {steps[9].Hours:0}, {steps[19].Hours:0} and "
            + $"{steps[39].Hours:0} hours, with {steps.Zip(steps.Skip(1), (one, next) => next.Hours - one.Hours).Max():0.0} hours at most between two.");
        Console.WriteLine($"One tank is at its full level after {string.Join(", ", ((TankType[])[TankType.E1, TankType.T1, TankType.FireTank]).Select(tank =>
            $"{new Growth(tank).HoursWith(income):0.0} ({tank})"))} hours, if it gets half of the diamonds.");
    }
}
