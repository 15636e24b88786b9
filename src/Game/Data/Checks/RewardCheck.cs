/*
 * Finds faults in the tables that decide what players are paid: sign-in gifts, loot boxes, tasks
 * and victories. Find joins four iterators in that order, and spreading them into one list runs
 * them all to the end before the caller sees the first fault. Each iterator reads the tables
 * through TableReader and yields a sentence per fault, so one bad row doesn't hide the next. The
 * tables have to be in place beforehand: Faults in TableCheck calls UseAuthoredTables and only
 * then Find.
 */
using Game.Net;

namespace Game.Data.Checks;

/// <summary>What players get: for signing in, for tasks, out of boxes.</summary>
sealed class RewardCheck : TableCheck
{
    const int DaysOfAMonth = 31, NewcomerDays = 7;
    /// <summary>
    /// The numbers that a task may carry as its logic_id. Tasks compares in both directions: a
    /// number here that no task uses is a fault, and so is a task with a number that isn't here. A
    /// new rule therefore needs an entry here and a row in the table.
    /// </summary>
    static readonly int[] TaskRules = [1001, 1002, 1003, 1004, 1101, 2001, 2002, 2003, 2101, 2102, 2103, 2201, 2202, 2203];

    public override IEnumerable<string> Find() => [.. Gifts(), .. Boxes(), .. Tasks(), .. Victories()];

    static IEnumerable<string> Gifts()
    {
        // The keys are sorted first, so the rows may stand in any order. A gap, a row too many or
        // counting from 1 breaks the equality.
        if (!TableReader.SignInRewardTable.Keys.Order().SequenceEqual(Enumerable.Range(0, DaysOfAMonth)))
            yield return $"Tables/SignInReward.json: it needs the rows 0 to {DaysOfAMonth - 1}.";
        if (!TableReader.SignInNewPlayerRewardTable.Keys.Order().SequenceEqual(Enumerable.Range(0, NewcomerDays)))
            yield return $"Tables/SignInNewPlayerReward.json: it needs the rows 0 to {NewcomerDays - 1}.";
        foreach (var gift in TableReader.SignInRewardTable.Values)
            if (!IsGift(gift.get_type, gift.content) || gift.count <= 0)
                yield return Fault("SignInReward", gift.id, "content", $"{gift.count} \"{gift.content}\" is no {gift.get_type}.");
        foreach (var gift in TableReader.SignInNewPlayerRewardTable.Values)
            if (!IsGift(gift.get_type, gift.content) || gift.count <= 0)
                yield return Fault("SignInNewPlayerReward", gift.id, "content", $"{gift.count} \"{gift.content}\" is no {gift.get_type}.");
    }

    /// <summary>
    /// The type picks the enumeration in which the content must be a name. An unknown or null type
    /// gives false, and so does a null content, because IsName refuses null.
    /// </summary>
    static bool IsGift(string? type, string? content) => type switch
    {
        "currency" => IsName<CurrencyType>(content),
        "tank" => IsName<TankType>(content),
        "shell" => IsName<ExplosionObjectType>(content),
        "gift_box" => IsName<GiftBoxType>(content),
        _ => false,
    };

    static IEnumerable<string> Boxes()
    {
        foreach (var box in Enum.GetValues<GiftBoxType>())
        {
            var prizes = TableReader.GiftBoxRateTable.Values.Where(prize => prize.gift_box_type == (int)box).ToArray();
            // The rates are floats, so their sum may miss 100 slightly; 0.01 either way is let
            // pass. A box without prizes adds up to 0 and is reported here.
            if (prizes.Sum(prize => prize.rate) is var all and (< 99.99f or > 100.01f))
                yield return $"Tables/GiftBoxRate.json: the rates of a {box} add up to {all}, not to 100.";
            // The pattern fits an array of exactly one element, so no default, two defaults and a
            // single one that isn't diamonds are all faults. CommonTool.ChancesIn adds the rates
            // of tanks that aren't in the game to the default prize, which is why a box can't do
            // without one.
            if (prizes.Where(prize => prize.is_default).ToArray() is not [{ content_name: S.diamond }])
                yield return $"Tables/GiftBoxRate.json: one prize of a {box} must be the default, and diamonds: everybody can use them.";
        }
        string[] prizeNames = [S.tank, S.tank_component, S.diamond, .. Enum.GetNames<RarityType>().Select(static rarity => $"shell_pieces_{rarity}".ToLowerInvariant())];
        foreach (var prize in TableReader.GiftBoxRateTable.Values)
        {
            if (!prizeNames.Contains(prize.content_name))
                yield return Fault("GiftBoxRate", prize.id, "content_name", $"no box can hold a \"{prize.content_name}\".");
            foreach (var tank in prize.extra_params ?? [])
                if (!IsName<TankType>(tank))
                    yield return Fault("GiftBoxRate", prize.id, "extra_params", $"there is no tank \"{tank}\".");
        }
    }

    static IEnumerable<string> Tasks()
    {
        var tasks = TableReader.TaskTable.Values;
        foreach (var rule in TaskRules.Except(tasks.Select(task => task.logic_id)))
            yield return $"Tables/Task.json: no task uses the rule {rule}.";
        foreach (var task in tasks)
        {
            if (!TaskRules.Contains(task.logic_id))
                yield return Fault("Task", task.id, "logic_id", $"there is no rule {task.logic_id}.");
            if (!int.TryParse(task.parameters, out var count) || count <= 0)
                yield return Fault("Task", task.id, "parameters", "it must be a whole number above 0.");
            // Whole division leaves the hundreds of the rule: 2102 gives 21 and needs "tank_has",
            // 2203 gives 22 and needs "shell_has", while 1101 gives 11 and falls to the last case.
            if ((task.logic_id / 100) switch { 21 => "tank_has", 22 => "shell_has", _ => "" } is var limit && limit != task.parameter_limit)
                yield return Fault("Task", task.id, "parameter_limit", $"its rule needs \"{limit}\".");
            if ((task.bonus1_type, task.bonus2_type) != ("coin", "diamond"))
                yield return Fault("Task", task.id, "bonus1_type", "the list of tasks always shows coins and diamonds.");
        }
        foreach (var fault in Missing<TaskType, TaskConfigTableData>("TaskConfig", TableReader.TaskConfigTable))
            yield return fault;
        // Categories are counted, not tasks: three active tasks of a period in two categories
        // count as 2, so a finish_need_count of 3 is a fault and 2 is not.
        foreach (var period in TableReader.TaskConfigTable.Values)
            if (period.finish_need_count > tasks.Where(task => task.task_type == period.id && task.activate).DistinctBy(task => task.category).Count())
                yield return Fault("TaskConfig", period.id, "finish_need_count", "a player has fewer tasks: one of each category.");
    }

    static IEnumerable<string> Victories()
    {
        // Asks for the pay at the largest possible argument. Equal pay is a fault too: a replay
        // must bring fewer coins than FirstCoins.
        if (VictoryPay.OfReplay(long.MaxValue).Coins is var again && again >= VictoryPay.FirstCoins)
            yield return Fault("KeyValueConfig", "Level_Replay_Coin", "value_str", $"{again} coins for a level that was won before: a new one brings {VictoryPay.FirstCoins}.");
        if (VictoryPay.OfReplay(1).Coins > 0)
            yield return Fault("KeyValueConfig", "Level_Shortest_Seconds", "value_str", "whoever reports the same victory each second would be paid for it.");
    }
}
