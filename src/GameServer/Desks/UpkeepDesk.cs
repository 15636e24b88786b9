using Game.Net.Servers;

namespace GameServer.Desks;

/// <summary>Hears whether the players are still there. Who has gone without a word, as when his cable was pulled, is missed after a while.</summary>
sealed class UpkeepDesk : Desk
{
    /// <summary>Seconds in which three signs of life should have come.</summary>
    const int LongestSilence = 120;

    public override void Init()
    {
        RegisterHandler(Msg.HEARTBEAT, static conn => conn.Send(Msg.HEARTBEAT));
        actor.AddClock(LongestSilence, _ => MissTheSilent());
    }

    void MissTheSilent()
    {
        foreach (var conn in Object.FindAllBelow<BaseServer>().SelectMany(static door => door.GetAllConn().Values).ToArray())
            if (conn.heartBeated)
                conn.heartBeated = false;
            else
                conn.Disconnect();
    }
}
