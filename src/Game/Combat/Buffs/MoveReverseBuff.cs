namespace Game.Combat.Buffs;

/// <summary>Lets a tank drive backwards when it is steered forwards.</summary>
/// <inheritdoc/>
public sealed class MoveReverseBuff(float percentV, float fixedV, float duration, bool positive, bool positiveSign = true)
    : BaseBuff<float>(percentV, fixedV, duration, positive, positiveSign)
{
    public override BuffName name => BuffName.BuffReverseMove;
}
