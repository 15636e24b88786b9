using System.Text.Json.Nodes;

namespace Game.Data.Balance;

/// <summary>What a new player has on his way through the first chapter, if he does the tasks that wait for him.</summary>
public sealed class Beginning
{
    /// <summary>After which he has won each of its levels. The first ones are lessons.</summary>
    static readonly float[] Minutes = [3, 6, 10, 17, 25];

    readonly JsonNode player = Resources.Read("1Data/PLAYER_DATA", static text => JsonNode.Parse(text)!);

    /// <summary>Until the chapter is won.</summary>
    public static float Hours => Minutes[^1] / 60;

    /// <summary>What he has after so many victories, if he spends nothing.</summary>
    public int After(int victories, string currency) => (int)(player[currency] ?? 0)
        + player["task"]!.AsObject().SelectMany(static task => TableReader.TaskTable.GetValueOrDefault((int)task.Value!["task_table_id"]!)?.Bonuses ?? [])
            .Where(bonus => bonus.Type == currency).Sum(static bonus => bonus.Count)
        + victories * currency switch { "coin" => VictoryPay.FirstCoins, "diamond" => VictoryPay.Diamonds, _ => 0 };

    /// <summary>Infinite if it takes more than the chapter brings.</summary>
    public float HoursTo(string currency, int count)
    {
        var victories = Enumerable.Range(1, Minutes.Length).FirstOrDefault(victories => After(victories, currency) >= count);
        return victories == 0 ? float.PositiveInfinity : Minutes[victories - 1] / 60;
    }
}
