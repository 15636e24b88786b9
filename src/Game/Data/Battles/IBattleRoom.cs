namespace Game.Data.Battles;

/// <summary>A battle on a thread of its own, as the game server sees it. It can be asked from any thread. Whoever disposes of it ends it.</summary>
public interface IBattleRoom : IDisposable
{
    /// <summary>
    /// Keeps a place for somebody, for whom the computer may drive until he comes. What he has in it, his levels and the password of his account
    /// (<see cref="PVPPlayerData.ppw"/>), by which he proves who he is, stands there: what he says himself about them does not count.
    /// </summary>
    /// <param name="seat">From 0; the first half is team 1.</param>
    void Expect(int seat, PVPPlayerData player);

    /// <summary>Somebody will not come, or not again: his place is free.</summary>
    void Forget(int player);
}
