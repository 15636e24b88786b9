namespace Game.Combat.Missiles;

/// <summary>Warns all who are where a missile will come down: rings close in on the place, as wide as its blast. It hangs below what is seen of the missile.</summary>
public sealed class TargetMark : Component
{
    public required BaseMissile Missile { get; init; }

    /// <summary>Before its particles.</summary>
    protected override int Weight => 1;

    protected override void OnLateUpdate()
    {
        (Object.Position, Object.Rotation) = (Missile.Target, Quaternion.Identity);
        Object.Scale = new(Missile.damage.isAreaDamage ? Missile.damage.range : 1);
    }
}
