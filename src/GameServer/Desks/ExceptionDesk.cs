namespace GameServer.Desks;

/// <summary>Writes down what has gone wrong in the games of players. Nobody waits for an answer.</summary>
sealed class ExceptionDesk : Desk
{
    /// <summary>Texts that a player may send in a day.</summary>
    const int Most = 20;

    public override void Init() => RegisterHandler<string>(Msg.EXCEP_SEND, (conn, text) =>
    {
        var player = PlayerOf(conn);
        if (!player.IsLoggedIn)
            return;
        Accounts.Do(() =>
        {
            Accounts.With(player.Id);
            if (player.MayToday("exceptions", Most))
                Log.Info($"From the game of player {player.Id}: {Plain(text ?? "")}");
        });
    });

    /// <summary>On one line: nobody can make it look as if the server itself had written something.</summary>
    static string Plain(string text) => string.Concat(text.Take(Config_Common.MaxExceptionLength).Select(static sign => char.IsControl(sign) ? ' ' : sign));
}
