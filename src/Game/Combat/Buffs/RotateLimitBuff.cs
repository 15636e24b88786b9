namespace Game.Combat.Buffs;

/// <summary>Lets a tank turn in wide curves only.</summary>
/// <inheritdoc/>
public sealed class RotateLimitBuff(float percentV, float fixedV, float duration, bool positive, bool positiveSign = true)
    : BaseBuff<float>(percentV, fixedV, duration, positive, positiveSign)
{
    public override BuffName name => BuffName.BuffRotateLimit;
}
