namespace Game.Tanks.KongFuTank;

/// <summary>What a blow does besides hurting.</summary>
public enum Trick
{
    None,

    /// <summary>It takes a share of what its victim has left.</summary>
    Share,

    /// <summary>Its victims are slow for a while, turn in wide curves only, or do not fire.</summary>
    SpeedDown, ApplyRotateLimit, ApplyFireLimit,

    /// <summary>The tank leaps over whom it strikes.</summary>
    Leap,

    /// <summary>The fighter hears where all his enemies are, and lets his side know.</summary>
    Listen,

    /// <summary>It is as many times as hard as the fighter has been hit meanwhile.</summary>
    StrikeBack,

    /// <summary>It repairs the tank.</summary>
    Heal,
}
