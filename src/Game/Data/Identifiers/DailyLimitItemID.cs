namespace Game.Data.Identifiers;

/// <summary>The three offers that a player can buy once a day. Each is named as the column that tells whether he has.</summary>
public enum DailyLimitItemID { daily_limit1_got, daily_limit2_got, daily_limit3_got }
