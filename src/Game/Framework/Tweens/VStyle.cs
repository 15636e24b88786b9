namespace Game.Framework.Tweens;

/// <summary>What a tween does at its ends.</summary>
public enum VStyle
{
    Once = 0,
    Loop = 1,
    PingPong = 2,

    /// <summary>There and back again, once.</summary>
    PingPongConce = 3,
}
