namespace Game.Data.Balance;

/// <summary>What comes out when every tank meets every other, all at one level.</summary>
public sealed class Duels
{
    readonly Fighter[] fighters;

    /// <param name="level">Of all properties, 0 to 25.</param>
    public Duels(int level) => fighters = [.. Enum.GetValues<TankType>().Select(type => new Fighter(type, level))];

    /// <summary>One line for each tank, on average over its opponents.</summary>
    public IEnumerable<Record> Records() =>
        from one in fighters
        let others = fighters.Where(other => other != one).ToArray()
        select new Record(one, others.Average(one.ShotsToKill), others.Average(one.SecondsToKill), others.Average(other => other.ShotsToKill(one)),
            MathF.Exp(others.Average(other => MathF.Log(other.SecondsToKill(one) / one.SecondsToKill(other)))));

    /// <param name="Shots">Well-aimed shots until the opponent is dead.</param>
    /// <param name="Seconds">The same in time, misses included.</param>
    /// <param name="Survives">Shots that it takes itself.</param>
    /// <param name="Worth">How much longer it lives than its opponent: 1 is an even duel. Skills, cover and flight are not in it.</param>
    public sealed record Record(Fighter Tank, double Shots, double Seconds, double Survives, double Worth);
}
