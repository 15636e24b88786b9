using Game.Combat.Skills;

namespace Game.Tanks.KongFuTank;

/// <summary>The Wooden Fighter dashes at somebody. That opens a chain of moves, and breaks off plain punches.</summary>
public sealed class ComboStart : Skill<Blow>
{
    BaseKongFu Fighter => ((KongFuTank)Tank).Fighter;

    /// <summary>Its level makes all moves of a chain harder.</summary>
    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Fighter.kongFuDamage.damage = ValueAt(level);
    }

    protected override bool IsPossible => !Fighter.IsBusy;

    protected override Blow Aim(Vector2 touch) => new(0, Tank.PlaceAt(touch).at, 0);

    protected override bool Allows(ref Blow order)
    {
        order = order.AimedBy(Fighter);
        return true;
    }

    protected override void Do(in Blow order) => Fighter.Open(order.at, order.Enemy);
}
