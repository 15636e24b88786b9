using System.Globalization;

namespace GameServer.Desks;

/// <summary>Does what whoever runs the server types into its terminal.</summary>
sealed class TerminalDesk : Desk
{
    /// <summary>How much his word about a map counts: more than all others together.</summary>
    const int ManagerWeight = 10;

    const string Help = """
        say TEXT        shows a word to all who are there
        reply ID TEXT   answers what a player has written to you in feedback.txt
        admin ID        lets a player report as many others as he has to, and decide alone about maps
        """;

    /// <returns>What is to be read there.</returns>
    public string Do(string order) => order.Trim().Split(' ', 3, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries) switch
    {
        ["say", _, ..] => Say(order.Trim()[3..].Trim()),
        ["reply", var id, var text] when int.TryParse(id, CultureInfo.InvariantCulture, out var player) => Answer(player, text),
        ["admin", var id] when int.TryParse(id, CultureInfo.InvariantCulture, out var player) => Trust(player),
        _ => Help,
    };

    string Say(string text)
    {
        Accounts.TellAll(Msg.PUSH, _ => text);
        return $"Players who read it: {Accounts.Online.Count}";
    }

    /// <summary>If he is not there, he reads it next time.</summary>
    string Answer(int id, string text)
    {
        var isKnown = false;
        Accounts.Do(() =>
        {
            if (Accounts.With(id) is not { MainData: { } record })
                return;
            (isKnown, record.feed_back_reply) = (true, text);
            record.feedback++;
        });
        return isKnown ? "The player has got it." : $"There is no player {id}.";
    }

    string Trust(int id)
    {
        if (!Accounts.Online.TryGetValue(id, out var player))
            return $"The player {id} is not here.";
        Accounts.Do(() => Object.Get<ReviewDesk>().Trust(Accounts.With(id)!, ManagerWeight));
        Accounts.Tell(player, Msg.REPORT_SET_ADMINISTRATOR_ACCOUNT, new(id, true));
        return "The player has got it.";
    }
}
