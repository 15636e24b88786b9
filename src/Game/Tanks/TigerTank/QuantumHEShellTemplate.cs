/*
 * Describes the popper shell: Kind joins its drawing to the QuantumHEShell it creates, its radius
 * and its report.
 */
using Game.Combat.Projectiles.Shells;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Tanks.TigerTank;

/// <summary>A striped party popper.</summary>
[Resource("1ExplosionObjects/0CommonType/QuantumHighExplosive")]
sealed class QuantumHEShellTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, 0xFF5FA8)
    {
        Make = static () => new QuantumHEShell(), Radius = 0.12f, Report = TigerTankSounds.Popper,
    };

    static void Draw(Pen shell)
    {
        // Five bands of 0.075 reach from 0.06 to 0.435. The yellow cap starts at 0.43, a little
        // inside the last, so no gap shows.
        for (var i = 0; i < 5; i++)
            shell.In(i % 2 == 0 ? Pink : White).At(0, 0.06f + i * 0.075f, 0).Lathe(12, (0.115f, 0), (0.115f, 0.075f), (0, 0.075f));
        shell.In(Yellow).At(0, 0.43f, 0).Lathe(12, (0.135f, 0), (0.1f, 0.07f), (0, 0.13f));
        shell.In(Violet).At(0, 0.06f, 0).Lathe(10, (0.05f, 0), (0.12f, -0.1f), (0, -0.08f));
    }
}
