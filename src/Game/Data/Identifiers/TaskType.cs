namespace Game.Data.Identifiers;

/// <summary>How long a task lasts. Also the number of the record that counts for it.</summary>
public enum TaskType { DailyTask, WeeklyTask }
