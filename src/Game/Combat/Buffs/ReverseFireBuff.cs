namespace Game.Combat.Buffs;

/// <summary>Sends a tank's shots somewhere else than it aims.</summary>
/// <inheritdoc/>
public sealed class ReverseFireBuff(Vector2 percentV, Vector2 fixedV, float duration) : BaseBuff<Vector2>(percentV, fixedV, duration, positive: false)
{
    public override BuffName name => BuffName.BuffReverseFire;
}
