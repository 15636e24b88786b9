/*
 * Writes two wishes about matching straight into the player's record.
 */
namespace GameServer.Desks;

/// <summary>Whom players want to meet in battles.</summary>
sealed class PlayerDesk : Desk
{
    public override void Init()
    {
        Answer(Msg.PLAYER_SWITCH_ALLOW_MATCH_DOWN_GRADE, static player =>
        {
            // The request carries no value, so sending it twice restores the old choice.
            player.MainData!.allow_match_low_room = !player.MainData.allow_match_low_room;
            return Reply.Done;
        });
        Answer<int>(Msg.PLAYER_SET_MATCH_LEVEL_LIMIT, static (player, limit) =>
        {
            // A limit of -5 is kept as 0.
            player.MainData!.match_level_limit = Math.Clamp(limit, 0, Config_Common.MaxTankLevel);
            return Reply.Done;
        });
    }
}
