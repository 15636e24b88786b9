namespace Game.Data.Replies;

/// <summary>The answer to claiming what there is for all tasks of a day or a week.</summary>
public enum TaskErrorCode : ushort { Success = 0, TaskNotFinished = 10, TaskBonusAlreadyGot = 11 }
