namespace GameServer.Accounts;

/// <summary>Says something to many players, to some of them in each frame: while thousands listen, everybody else is served in between.</summary>
sealed class Crier
{
    /// <summary>How many players hear something in a frame: that takes some milliseconds.</summary>
    const int MostInAFrame = 400;

    readonly Queue<(Player[] Listeners, ushort Message, Func<Player, Reply> Word)> words = new();

    /// <summary>How many have heard the first of them already.</summary>
    int heard;

    /// <param name="word">What each of them hears.</param>
    public void Add(IEnumerable<Player> listeners, ushort message, Func<Player, Reply> word) => words.Enqueue(([.. listeners], message, word));

    /// <summary>Goes on.</summary>
    public void Cry()
    {
        for (var left = MostInAFrame; left > 0 && words.TryPeek(out var next); left--)
            if (heard == next.Listeners.Length)
            {
                words.Dequeue();
                heard = 0;
            }
            else if (next.Listeners[heard++] is { conn: { } conn } listener)
                next.Word(listener).SendTo(conn, next.Message);
        if (words.Count > 0)
            Application.Current.Post(static () => { }); // or the server would rest now
    }
}
