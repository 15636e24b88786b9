/*
 * Redeems a typed code in one pass through Exchange: look the word up in Codes, test it against
 * the uses kept in CodeStore, record the use, then give the rewards. Each refusal returns through
 * No before anything is recorded or given.
 */
using Game.Data.Store;
using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>Exchanges the codes that players find for what is behind them.</summary>
sealed class CodeDesk : Desk
{
    CodeStore Used => field ??= Accounts.StoreOf<CodeStore>();

    /// <summary>By the word.</summary>
    public Dictionary<string, ExchangeCode> Codes { get; } = ExchangeCode.ReadAll();

    public override void Init() => Answer<string>(Msg.EXCHANGECODE, Exchange);

    Reply Exchange(Player player, string typed)
    {
        var word = ExchangeCode.Plain(typed);
        if (!Codes.TryGetValue(word, out var code))
            return No(ExchangeErrorCode.NotFound);
        if (Used.IsUsedBy(word, player.Id))
            return No(ExchangeErrorCode.AlreadyGot);
        // A for_one code is spent once anybody has used it; a player's own earlier use was already
        // answered with AlreadyGot.
        if (code.for_one && Used.IsUsed(word))
            return No(ExchangeErrorCode.OneTimeCodeCantDouble);
        if (Time.Date.UtcDateTime > code.end)
            return No(ExchangeErrorCode.Expired);
        Used.Use(word, player.Id);
        foreach (var (reward, count) in code.rewards)
            player.Give(ExchangeCode.KindOf(reward), reward, count);
        return new(ExchangeErrorCode.Success, JsonValue.From(code.rewards));
    }

    static Reply No(ExchangeErrorCode why) => new(why, new JsonValue());
}
