/*
 * Wraps a listener and posts each battle event to the home actor as a closure, so the listener's
 * code runs with that actor's work.
 */
using Game.Data.Battles;

namespace GameServer.Matches;

/// <summary>Brings home what a battle tells on its own thread.</summary>
sealed class Messenger(Actor home, IBattleListener listener) : IBattleListener
{
    public void OnOpen(IBattleRoom room, int port) => home.Post(() => listener.OnOpen(room, port));

    public void OnCame(IBattleRoom room, int player) => home.Post(() => listener.OnCame(room, player));

    public void OnGone(IBattleRoom room, int player, bool isWanted) => home.Post(() => listener.OnGone(room, player, isWanted));

    /// <summary>
    /// Only this call is moved: pay is handed on unwrapped, so it runs on whichever thread the
    /// listener calls it from.
    /// </summary>
    public void OnOver(IBattleRoom room, PVPBattleReport report, Action<IReadOnlyList<PVPSettle>> pay) => home.Post(() => listener.OnOver(room, report, pay));

    public void OnClosed(IBattleRoom room, string? why) => home.Post(() => listener.OnClosed(room, why));
}
