using System.Globalization;

namespace Game.Framework.Tools;

/// <content>The calendar. A time zone is a number of hours, as the player's data keep it.</content>
public static partial class STool
{
    static DateTime UtcNow => Time.Date.UtcDateTime;

    /// <summary>How dates are written in messages and in the player's data.</summary>
    public static string ToMysqlTimeStr(DateTime dt) => dt.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <exception cref="FormatException">It is no date.</exception>
    public static DateTime ToDateTime(string str) => DateTime.Parse(str, CultureInfo.InvariantCulture);

    /// <summary>False if it is no date. One that names its time zone is taken to Greenwich, where all others are.</summary>
    public static bool TryToDateTime(string str, out DateTime date) =>
        DateTime.TryParse(str, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out date);

    public static bool IsLeapYear(int year) => year % 4 == 0 && (year % 100 != 0 || year % 400 == 0);

    public static int GetMonthDaysByYear(int month, int year) => month switch
    {
        1 or 3 or 5 or 7 or 8 or 10 or 12 => 31,
        2 => IsLeapYear(year) ? 29 : 28,
        _ => 30,
    };

    /// <summary>Whether a new day or month has begun for the player since then.</summary>
    public static DateDifState IsNewDate(DateTime lastUtcDate, int timeZone)
    {
        var (last, now) = (InZone(lastUtcDate, timeZone), InZone(UtcNow, timeZone));
        return now.Month > last.Month || now.Year > last.Year ? DateDifState.NewMonth
            : now.Day > last.Day ? DateDifState.NewDay
            : DateDifState.None;
    }

    /// <summary>Whether a new week has begun for the player since then.</summary>
    public static bool IsNewWeek(DateTime lastUtcDate, int timeZone, DayOfWeek weekStartsOn) =>
        WeeksBetween(InZone(lastUtcDate, timeZone), InZone(UtcNow, timeZone), weekStartsOn) != 0;

    /// <summary>How many weeks one day's week comes before that of another one in the same calendar; less than 0 if it comes after it.</summary>
    public static int WeeksBetween(DateTime day, DateTime other, DayOfWeek weekStartsOn)
    {
        return (WeekOf(other) - WeekOf(day)) / 7;

        int WeekOf(DateTime day) => DateOnly.FromDateTime(day).DayNumber - GetOffsetedDayofWeek(day.DayOfWeek, weekStartsOn);
    }

    /// <summary>How many days of the week lie behind, 0 to 6.</summary>
    public static int GetOffsetedDayofWeek(DayOfWeek dayOfWeek, DayOfWeek weekStartsOn) => (dayOfWeek - weekStartsOn + 7) % 7;

    /// <summary>How many midnights have passed for the player since the registration.</summary>
    public static int RegistrationDays(DateTime regDate, int timeZone) => (InZone(UtcNow, timeZone).Date - InZone(regDate, timeZone).Date).Days;

    /// <summary>Whole seconds since 1970.</summary>
    public static long GetTimeStamp() => Time.Date.ToUnixTimeSeconds();

    /// <summary>What a player's calendar and clock say then. A date that was never set is the first there is: west of Greenwich it stays that.</summary>
    public static DateTime InZone(DateTime utc, int timeZone) =>
        new(Math.Clamp(utc.Ticks + timeZone * TimeSpan.TicksPerHour, DateTime.MinValue.Ticks, DateTime.MaxValue.Ticks));
}
