namespace Game.Account.Minors;

/// <summary>A day of each year on which minors may play.</summary>
public sealed record HolidayDate(int month, int day);
