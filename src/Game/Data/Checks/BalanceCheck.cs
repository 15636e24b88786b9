using Game.Data.Balance;

namespace Game.Data.Checks;

/// <summary>Keeps the balance within the bounds that content/Tables/README.md explains.</summary>
sealed class BalanceCheck : TableCheck
{
    /// <summary>Hours of play until all tanks are there, and between two new ones.</summary>
    const float LongestJourney = 65, LongestWait = 6;

    /// <summary>Hours of play until one tank is at its full level.</summary>
    const float LongestGrowth = 17;

    public override IEnumerable<string> Find()
    {
        if (new TankCheck().Find().Any() || new ShellCheck().Find().Any())
            yield break; // they have told already, and nothing can be worked out from that
        foreach (var level in (int[])[0, 12, 25])
            foreach (var record in new Duels(level).Records())
                foreach (var fault in FaultsOf(record))
                    yield return $"Tables/TankProperties.json, row {record.Tank.Type:D}: at level {level}, {record.Tank.Type} {fault}";
        foreach (var fault in ShellFaults())
            yield return fault;

        var last = 0f;
        foreach (var (tank, hours) in new Journey().Steps)
        {
            if (float.IsInfinity(hours))
                yield return $"Tables/TankProperties.json, row {tank:D}, unlock_type: there is no way to get {tank}.";
            else if (hours > LongestJourney)
                yield return $"Tables/TankProperties.json, row {tank:D}, unlock_type: it takes {hours:0} hours of play to get {tank}.";
            else if (hours - last > LongestWait)
                yield return $"Tables/TankProperties.json, row {tank:D}, unlock_amount: for {hours - last:0} hours before {tank} there is no new tank.";
            last = hours;
        }
        var income = new Income();
        foreach (var tank in Enum.GetValues<TankType>())
            if (new Growth(tank).HoursWith(income) is > LongestGrowth and var hours)
                yield return $"Tables/TankProperties.json, row {tank:D}, upgrade_cost: it takes {hours:0} hours of play to bring {tank} to its full level.";
    }

    static IEnumerable<string> FaultsOf(Duels.Record record)
    {
        if (record.Shots is < 2 or > 7.8)
            yield return $"needs {record.Shots:0.0} shots for a kill, not 2 to 7.8.";
        if (record.Seconds is < 9 or > 25)
            yield return $"needs {record.Seconds:0} seconds for a kill, not 9 to 25.";
        if (record.Survives is < 3.5 or > 8.5)
            yield return $"dies of {record.Survives:0.0} shots, not of 3.5 to 8.5.";
        if (record.Worth is < 0.8 or > 1.2)
            yield return $"lives {record.Worth:0.00} times as long as its opponents, not 0.8 to 1.2 times.";
    }

    /// <summary>No shell at its best decides a battle by itself, and none is so weak that nobody would load it.</summary>
    static IEnumerable<string> ShellFaults()
    {
        foreach (var shell in Enum.GetValues<ExplosionObjectType>().Where(shell => (int)shell >= 1000))
        {
            var tank = Enum.GetValues<TankType>().First(tank => (int)CommonTool.OwnShell(tank) / 1000 == (int)shell / 1000);
            var target = new Fighter(TankType.E1, level: 25);
            var own = new Fighter(tank, level: 25, shellLevel: 4).ShotsToKill(target);
            var with = new Fighter(tank, level: 25, shell, shellLevel: 4).ShotsToKill(target);
            if (with < own - 2 || with > own + 1)
                yield return $"Tables/ShellProperties.json, row {shell:D}: with {shell}, {tank} needs {with} shots for a kill, and {own} with its own shell.";
        }
    }
}
