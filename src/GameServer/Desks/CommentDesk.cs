using Game.Framework.WordFilter;
using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>Lets players say something to everybody: some words a day for nothing, and by a card so that they fill the screens.</summary>
sealed class CommentDesk : Desk
{
    /// <summary>What no game of ours sends: it has no word for that but that it failed.</summary>
    const int Nonsense = 1;

    CommentStore Comments => field ??= Accounts.StoreOf<CommentStore>();

    public override void Init()
    {
        Answer<BarrageInfo>(Msg.BARRAGES_REQUEST, Say);
        Answer(Msg.BARRAGES_GET, player => new(Comments.Last.Select(said => For(player, said.Player, said.Content, BarrageType.Normal)).ToList()));
    }

    /// <summary>Whoever is logged in has said it, and nobody else.</summary>
    Reply Say(Player player, BarrageInfo comment)
    {
        var (type, content) = (comment.barrageType, comment.content?.Trim() ?? "");
        if (type is not (BarrageType.Normal or BarrageType.FullScreen))
            return new(Nonsense, "");
        if (content.Length > Config_Common.MaxBarrageLength)
            return new(BarrageErrorCode.TooLong, "");
        if (!Readable.Is(content))
            return new(BarrageErrorCode.ContainUnsafeString, "");
        if (!AvoidWordsController.Singleton.CheckStringIsLegal(content, out var masked))
            return new(BarrageErrorCode.ContainIllegalWords, masked);
        if (type == BarrageType.FullScreen && !player.Take(S.currency, S.bullet_fs_text_count))
            return new(BarrageErrorCode.NoFullScreenCard, "");
        if (type == BarrageType.Normal && ++player.MainData!.bullet_one_text_count > TableReader.DefaultConfig.bullet_text_one_max_limit)
        {
            player.MainData.bullet_one_text_count--;
            return new(BarrageErrorCode.BarrageTextReachLimit, "");
        }
        Comments.Add(player.Id, content);
        var (writer, own, others) = (player.Id, new Reply(For(player, player.Id, content, type)), new Reply(For(null, player.Id, content, type)));
        Accounts.TellAll(Msg.BARRAGES_BROADCAST, reader => reader.Id == writer ? own : others);
        return new(BarrageErrorCode.Success, "");
    }

    /// <summary>A player knows his own words by their frame.</summary>
    static BarrageInfo For(Player? reader, int writer, string content, BarrageType type) =>
        new() { barrageType = type == BarrageType.Normal && writer == reader?.Id ? BarrageType.Self : type, content = content, id = writer };
}
