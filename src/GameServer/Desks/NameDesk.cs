/*
 * Checks a wished name in steps, the first failure giving the reply, then takes a card, stores the
 * name and passes the player on to the friend and room desks.
 */
using Game.Account.Names;
using Game.Framework.WordFilter;

namespace GameServer.Desks;

/// <summary>Gives players new names, for a rename card each.</summary>
sealed class NameDesk : Desk
{
    public override void Init() => Answer<string>(Msg.PLAYER_CHANGE_NICKNAME, Rename);

    Reply Rename(Player player, string? name)
    {
        var record = player.MainData!;
        name = name?.Trim() ?? "";
        if (name == record.nickname)
            return new(RenameErrcode.Success, ""); // as when he asks again because the first answer was lost
        if (name.Length > TableReader.ConfigTable[0].nickname_max_length)
            return new(RenameErrcode.TooLong, "");
        if (!NickName.IsSafe(name))
            return new(RenameErrcode.NotSafeStr, "");
        if (!AvoidWordsController.Singleton.CheckStringIsLegal(name, out var masked))
            return new(RenameErrcode.IllegalWord, masked);
        // Comes last because it takes the card: a name refused above costs nothing.
        if (!player.Take(S.currency, S.rename_card))
            return new(RenameErrcode.NoRenameCard, "");
        record.nickname = name;
        // The name must be stored by now, since the room desk reads it from the record.
        Accounts.Then(() =>
        {
            Object.Get<FriendDesk>().TellName(player);
            Object.Get<RoomDesk>().TellName(player);
        });
        return new(RenameErrcode.Success, "");
    }
}
