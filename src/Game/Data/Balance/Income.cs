namespace Game.Data.Balance;

/// <summary>What an average player earns on a day with one hour of play: by the names of currencies and of loot boxes.</summary>
public sealed class Income
{
    /// <summary>Online battles in an hour, of which every other is won.</summary>
    const int Battles = 15;

    readonly Dictionary<string, float> things = [];

    public Income()
    {
        var config = TableReader.DefaultConfig;
        Add("coin", Battles * ((config.win_bonus_coin + config.defeated_bonus_coin) / 2f + (float)config.individual_bonus_coin!.Average()));
        Add("coin", config.free_supply_coin_count * config.free_supply_daily_count);
        Add("exp", Battles * (config.win_exp + config.defeated_exp) / 2f);
        var victories = MathF.Min(Battles / 2f, VictoryPay.VictoriesADay);
        Add("diamond", victories * VictoryPay.Diamonds);
        Add("common_components", victories * VictoryPay.Parts);
        foreach (var gift in TableReader.SignInRewardTable.Values)
            Add(gift.content, gift.count / (float)TableReader.SignInRewardTable.Count);
        foreach (var period in TableReader.TaskConfigTable.Values)
            AddTasks(period, days: (TaskType)period.id == TaskType.DailyTask ? 1 : 7);
    }

    public float this[string name] => things.GetValueOrDefault(name);

    /// <summary>A player has one task of each category, and does them all.</summary>
    void AddTasks(TaskConfigTableData period, int days)
    {
        foreach (var category in TableReader.TaskTable.Values.Where(task => task.task_type == period.id && task.activate).GroupBy(task => task.category))
            foreach (var task in category)
            {
                Add(task.bonus1_type, task.bonus1_count / (float)category.Count() / days);
                Add(task.bonus2_type, task.bonus2_count / (float)category.Count() / days);
            }
        Add(period.bonus1_type, period.bonus1_count / (float)days);
        Add(period.bonus2_type, period.bonus2_count / (float)days);
        Add(period.bonus3_type, period.bonus3_count / (float)days);
        Add(period.bonus4_type, period.bonus4_count / (float)days);
    }

    void Add(string? name, float count) => things[name ?? ""] = this[name ?? ""] + count;
}
