namespace Game.Combat.Buffs;

/// <summary>What a buff does. Its icon has the same name.</summary>
public enum BuffName
{
    BuffHealth, BuffSpring, BuffInvincible, BuffSpeed, BuffReverseMove, BuffReverseFire, BuffRotateLimit, BuffFireLimit, BuffControl, BuffCounter,
}
