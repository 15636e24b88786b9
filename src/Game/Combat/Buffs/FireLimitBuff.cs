/*
 * Blocks firing only while fixedV is true: BuffPropertyBool reads that alone, and skips percentV
 * and positiveSign.
 */
namespace Game.Combat.Buffs;

/// <summary>Keeps a tank from firing.</summary>
/// <inheritdoc/>
public sealed class FireLimitBuff(bool percentV, bool fixedV, float duration, bool positive, bool positiveSign = true)
    : BaseBuff<bool>(percentV, fixedV, duration, positive, positiveSign)
{
    public override BuffName name => BuffName.BuffFireLimit;
}
