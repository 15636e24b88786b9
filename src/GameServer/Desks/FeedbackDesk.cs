namespace GameServer.Desks;

/// <summary>
/// Takes down what players write to whoever runs the server: a line for each letter, with the number by which <see cref="TerminalDesk"/> answers it.
/// </summary>
sealed class FeedbackDesk : Desk
{
    static string Letters => Path.Combine(Application.Current.Folder, "feedback.txt");

    public override void Init() => Answer<string>(Msg.FEEDBACK, static (player, text) =>
    {
        if (string.IsNullOrWhiteSpace(text) || text.Length > Config_Common.MaxFeedbackLength)
            return new JsonValue { [S.state] = S.failed };
        File.AppendAllText(Letters, OneLine($"{Time.Date.UtcDateTime:yyyy-MM-dd HH:mm} {player.Id} {player.MainData!.nickname}: {text}") + '\n');
        return new JsonValue { [S.state] = S.success };
    });

    /// <summary>Nobody writes a second one, or commands for the terminal that shows it.</summary>
    static string OneLine(string text) => string.Concat(text.Select(static sign => char.IsControl(sign) ? ' ' : sign));
}
