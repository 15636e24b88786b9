namespace Game.Account.Minors;

/// <summary>Of what a minor has been told.</summary>
public enum TipState { notTipYet = 0, hadTipRemainTime = 1, hatTipGameOver = 2, hadTipArriveTimeLimit = 3 }
