using Game.Combat.Projectiles.Shells;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Tanks.ItalianCannon;

/// <summary>The shell that the Bombard fires at its own feet to fly off. It is not hurt by it.</summary>
[Resource("1ExplosionObjects/0CommonType/IC_RetreatShell")]
sealed class IC_RetreatShell : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(pen => pen.Round(Brass, Red), 0xFF7A22) { Make = () => new() { damage = new() { dontHurtSelf = true } } };
}
