namespace GameServer.Accounts;

/// <summary>
/// Says one thing after the other. Somebody may turn out to be gone when he should hear something: what others have to hear of that comes when its turn is.
/// </summary>
sealed class Announcer
{
    readonly Queue<Action> words = new();
    bool isSpeaking;

    /// <summary>One that fails hinders no other.</summary>
    public void Say(IEnumerable<Action> more)
    {
        foreach (var word in more)
            words.Enqueue(word);
        if (isSpeaking)
            return;
        isSpeaking = true;
        while (words.TryDequeue(out var word))
            try
            {
                word();
            }
            catch (Exception error)
            {
                DLoger.LError($"{error.Message}\r\n{error.StackTrace}");
            }
        isSpeaking = false;
    }
}
