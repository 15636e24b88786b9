namespace GameServer.Desks;

/// <summary>
/// Tells a player that his day has begun, when his game asks for it. It has begun already, before any desk has heard him: see <see cref="Player.BeginDay"/>.
/// </summary>
sealed class DayDesk : Desk
{
    public override void Init() => Answer(Msg.DAILY_REFRESH, static player =>
    {
        player.IsDayNews = true;
        return Reply.Later;
    });
}
