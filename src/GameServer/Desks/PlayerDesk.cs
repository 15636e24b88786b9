using Game.Framework.WordFilter;

namespace GameServer.Desks;

/// <summary>What players may decide about themselves.</summary>
sealed class PlayerDesk : Desk
{
    public override void Init()
    {
        Answer<string>(Msg.PLAYER_CHANGE_NICKNAME, Rename);
        Answer(Msg.PLAYER_SWITCH_ALLOW_MATCH_DOWN_GRADE, static player =>
        {
            player.MainData!.allow_match_low_room = !player.MainData.allow_match_low_room;
            return Reply.Done;
        });
        Answer<int>(Msg.PLAYER_SET_MATCH_LEVEL_LIMIT, static (player, limit) =>
        {
            player.MainData!.match_level_limit = Math.Clamp(limit, 0, Config_Common.MaxTankLevel);
            return Reply.Done;
        });
    }

    /// <summary>For a rename card. He is shown where a forbidden word is.</summary>
    static Reply Rename(Player player, string wanted)
    {
        var (data, name) = (player.MainData!, wanted.Trim());
        var code = data.rename_card <= 0 ? RenameErrcode.NoRenameCard
            : name.Length > TableReader.DefaultConfig.nickname_max_length ? RenameErrcode.TooLong
            : name.Length == 0 || name.Any(char.IsControl) || EmojiDetector.ContainsEmoji(name) ? RenameErrcode.NotSafeStr
            : RenameErrcode.Success;
        if (code != RenameErrcode.Success)
            return new(code, "");
        if (!AvoidWordsController.Singleton.CheckStringIsLegal(name, out var masked))
            return new(RenameErrcode.IllegalWord, masked);
        (data.nickname, data.rename_card) = (name, data.rename_card - 1);
        return new(code, "");
    }
}
