using Game.Combat.Projectiles.Shells;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Tanks.ItalianCannon;

/// <summary>The Bombard fires it at its own feet, and is not hurt.</summary>
[Resource("1ExplosionObjects/0CommonType/IC_RetreatShell")]
sealed class IC_RetreatShell : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(pen => pen.Round(Brass, Red), 0xFF7A22) { Make = () => new() { damage = new() { dontHurtSelf = true } } };
}
