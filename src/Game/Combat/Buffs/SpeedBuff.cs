namespace Game.Combat.Buffs;

/// <summary>Makes a tank faster or slower.</summary>
/// <inheritdoc/>
public sealed class SpeedBuff(float percentV, float fixedV, float duration, bool positive, bool positiveSign = true)
    : BaseBuff<float>(percentV, fixedV, duration, positive, positiveSign)
{
    public override BuffName name => BuffName.BuffSpeed;
}
