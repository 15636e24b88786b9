namespace GameServer;

/// <content>What he may do only so often a day. His day begins at midnight in his time zone, before anybody does anything for him.</content>
public sealed partial class Player
{
    /// <summary>How the names of notes begin that count for one day.</summary>
    const string Today = "today_";

    /// <summary>Hours that a date can be ahead after a mere correction of the clock. What is farther away was noted while that was quite wrong.</summary>
    const int Correction = 36;

    /// <summary>Whether he is to hear that his day has begun: his screens show anew what it brings.</summary>
    internal bool IsDayNews { get; set; }

    /// <summary>Counts up something that he may do only so often a day. False if that is reached.</summary>
    public bool MayToday(string what, int times)
    {
        if (Notes[Today + what] >= times)
            return false;
        Notes[Today + what]++;
        return true;
    }

    /// <summary>If his day is a new one, whatever is counted by the day starts over.</summary>
    internal void BeginDay()
    {
        var (record, now) = (MainData!, Time.Date.UtcDateTime);
        record.TurnBack(record.daily_refresh_date > now.AddHours(Correction) ? now.AddDays(-1) : now); // or he would have no new day until that date comes again
        if (record.IsToday(record.daily_refresh_date))
            return;
        if (STool.IsNewWeek(record.daily_refresh_date, record.time_zone, DayOfWeek.Monday))
            record.StartOver<WeeklyAttribute>();
        record.StartOver<DailyAttribute>();
        Notes.Clear(Today);
        record.daily_refresh_date = now;
        record.reg_days = STool.RegistrationDays(record.register_date, record.time_zone);
        IsDayNews = true;
    }
}
