using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.FireTank;

/// <summary>The Dragon breathes fire for some seconds, wherever it looks meanwhile. Not in water.</summary>
public sealed class FireBreath : Skill<Nothing>
{
    public required FireTankTurret Gun { get; init; }

    protected override bool GoesOn => Gun.fireSystemController.IsOpen;

    protected override bool IsPossible => !Tank.inWater;

    protected override int DueFrame => NetFrame.CurrentFrame;

    /// <summary>What the table tells is for two touches of the flames.</summary>
    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Gun.fireSystemController.fireDamage.damage = ValueAt(level) / 2;
    }

    protected override Nothing Aim(Vector2 touch) => default;

    protected override void Do(in Nothing order) => Gun.ActivateFlameSystem();
}
