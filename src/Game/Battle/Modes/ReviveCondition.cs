namespace Game.Battle.Modes;

/// <summary>What it takes to come back into a level.</summary>
public enum ReviveCondition { NeedAd, Free, NeedPay, NotAllowed }
