using System.Globalization;

namespace GameServer.Desks;

/// <summary>
/// Finds out how old players are, where the law limits the hours of minors, and counts the seconds that they play. Only an authority could tell whether papers
/// are somebody's: so on this machine they are believed, as there is nobody to deceive, and from elsewhere they are not.
/// </summary>
sealed class MinorsDesk : Desk
{
    /// <summary>How much the digits of a card's number weigh, and what its last sign is then.</summary>
    static readonly int[] Weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

    const string Checks = "10X98765432";

    /// <summary>Since when a minor plays, and until when that is counted already.</summary>
    readonly Dictionary<int, double> since = [];

    public override void Init()
    {
        Answer(Msg.ANTIADI_VERIFY, Verify);
        Answer<int>(Msg.ANTIADI_REPORT_GAMETIME, static (_, _) => Reply.Done); // the server counts for itself
        Accounts.Entered += player => since[player.Id] = Time.RealNow;
        Accounts.Left += Count;
    }

    /// <summary>Whether a new player comes from a store where the law asks for his age. All others are taken for adults.</summary>
    /// <param name="device">What his game tells about itself.</param>
    public static bool AsksForAge(JsonValue device) => $"{device[S.market_channel]}" == $"{MarketChannelType.Apple}" && $"{device[S.region_code]}" is "0";

    /// <summary>Neither the name nor the number is kept.</summary>
    static Reply Verify(Player player, JsonValue papers)
    {
        var birthday = player.conn is TCPConn && $"{papers["name"]}".Trim().Length > 1 ? BirthdayIn($"{papers["content"]}".ToUpperInvariant()) : null;
        if (birthday is { } day)
            player.MainData!.antiadi_level = (int)AgeClass(day);
        return new JsonValue { [S.state] = birthday != null ? S.success : S.failed };
    }

    internal static DateOnly? BirthdayIn(string number)
    {
        if (number.Length != 18 || number.AsSpan(0, 17).ContainsAnyExceptInRange('0', '9'))
            return null;
        var sum = Weights.Select((weight, i) => weight * (number[i] - '0')).Sum();
        return Checks[sum % 11] == number[17] && DateOnly.TryParseExact(number.AsSpan(6, 8), "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;
    }

    static UserType AgeClass(DateOnly birthday)
    {
        var today = DateOnly.FromDateTime(Time.Date.UtcDateTime);
        var years = today.Year - birthday.Year - (today < birthday.AddYears(today.Year - birthday.Year) ? 1 : 0);
        return years switch { < 8 => UserType.Child, < 16 => UserType.Teen, < 18 => UserType.Young, _ => UserType.Adult };
    }

    /// <summary>What he has played before midnight was yesterday.</summary>
    void Count(Player player)
    {
        if (!since.Remove(player.Id, out var begun) || player.MainData!.antiadi_level >= (int)UserType.Adult)
            return;
        var sinceMidnight = Time.Date.UtcDateTime.AddHours(player.MainData.time_zone).TimeOfDay.TotalSeconds;
        Accounts.With(player.Id)!.MainData!.antiadi_today_game_time += (int)Math.Min(Time.RealNow - begun, sinceMidnight);
    }
}
