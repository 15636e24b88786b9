namespace Game.Data.Balance;

/// <summary>How many hours of play lead to each tank, if a player always saves up for the next one of its kind.</summary>
public sealed class Journey
{
    /// <summary>What is spent on tanks and on the boxes that may hold them. The rest goes into upgrades.</summary>
    const float CoinsForTanks = 0.75f, CoinsForNormalBoxes = 0.1f, CoinsForBattleBoxes = 0.15f, DiamondsForTanks = 0.4f, DiamondsForRoyalBoxes = 0.2f;

    readonly Income income = new();
    readonly Beginning beginning = new();
    readonly Dictionary<TankType, float> hours = [];

    /// <param name="isThere">Which tanks there are: all, unless given.</param>
    public Journey(Func<TankType, bool>? isThere = null)
    {
        var tanks = TableReader.TankPropertiesTable.Values.Where(tank => isThere?.Invoke((TankType)tank.id) != false);
        foreach (var way in tanks.OrderBy(tank => tank.unlock_amount).GroupBy(tank => tank.unlock_type ?? ""))
        {
            var cost = 0f;
            foreach (var tank in way)
                hours[(TankType)tank.id] = HoursFor(way.Key, tank, ref cost);
        }
    }

    /// <summary>In the order in which they come. A tank that cannot be had takes for ever.</summary>
    public IEnumerable<(TankType Tank, float Hours)> Steps => hours.Select(step => (step.Key, step.Value)).OrderBy(step => step.Value);

    /// <param name="cost">What the tanks of this kind have cost so far.</param>
    float HoursFor(string way, TankPropertiesTableData tank, ref float cost)
    {
        switch (way)
        {
            case "coin":
                return MathF.Min((cost += tank.unlock_amount) / (income["coin"] * CoinsForTanks), beginning.HoursTo("coin", (int)cost));
            case "cube":
                return (cost += tank.unlock_amount) / income["cube"];
            case "store":
                return (cost += tank.unlock_amount) / (income["diamond"] * DiamondsForTanks);
            case "normal_gift_box":
                return (cost += BoxesFor(tank)) / BoxesPerHour(way, income["coin"] * CoinsForNormalBoxes);
            case "battle_gift_box":
                return (cost += BoxesFor(tank)) / BoxesPerHour(way, income["coin"] * CoinsForBattleBoxes);
            case "royal_gift_box":
                return (cost += BoxesFor(tank)) / BoxesPerHour(way, income["diamond"] * DiamondsForRoyalBoxes);
            case "condition":
                var level = ValueAlgorithmCommon.LevelThatFrees((TankType)tank.id);
                return 2 * (level * level + 4 * level) / income["exp"];
            case "finish_level":
                return Beginning.Hours;
            case "new_player":
                return tank.id == (int)TankType.E1 ? 0 : DaysForGift(tank);
            default:
                return float.PositiveInfinity;
        }
    }

    static float DaysForGift(TankPropertiesTableData tank) =>
        TableReader.SignInNewPlayerRewardTable.Values.FirstOrDefault(gift => gift.content == tank.tank_name)?.id ?? float.PositiveInfinity;

    float BoxesPerHour(string box, float budget) =>
        income[box] + budget / TableReader.StoreItemsTable.Values.First(item => item.item_id == box).cost_count;

    /// <summary>Boxes until one holds a tank, on average; never more than the table promises.</summary>
    static float BoxesFor(TankPropertiesTableData tank)
    {
        var prize = TableReader.GiftBoxRateTable.Values.FirstOrDefault(prize => prize.extra_params?.Contains(tank.tank_name) == true);
        if (prize is not { rate: > 0, protect_count: > 0 })
            return float.PositiveInfinity;
        var chance = prize.rate / 100;
        return (1 - MathF.Pow(1 - chance, prize.protect_count)) / chance;
    }
}
