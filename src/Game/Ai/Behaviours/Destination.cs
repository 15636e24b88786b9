namespace Game.Ai.Behaviours;

/// <summary>Where a tank wants to go.</summary>
public enum Destination { LastTargetPos, StartPlace, HearFirePlace, Target, WhereTargetWent }
