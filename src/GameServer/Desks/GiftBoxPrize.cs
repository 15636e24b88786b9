namespace GameServer.Desks;

/// <summary>What was in a loot box, in the words of <see cref="Player.Give"/>.</summary>
readonly record struct GiftBoxPrize(string Kind, string Content, int Count)
{
    /// <summary>How the game hears of it.</summary>
    public JsonValue ToJson()
    {
        var gift = new JsonValue { [S.state] = S.success, [S.type] = Kind == S.currency ? Content : Kind };
        if (Kind != S.currency)
            gift[Kind == S.shell ? S.shell_type : S.tank_type] = Content;
        gift[S.count] = Count;
        return gift;
    }
}
