using Game.Combat.Projectiles.Shells;

namespace Game.Tanks.T101;

/// <summary>A grain of rice: all that a small mouse can carry.</summary>
[Resource("1ExplosionObjects/0CommonType/MausTank_RICE_SHELL")]
sealed class RiceTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, 0xFFF8E0) { Accent = T101Sounds.Squeak, Fall = () => new() { isHeavyShell = true } };

    static void Draw(Pen pen) =>
        pen.In(ShellPaints.White).Lathe(14, (0, 0.02f), (0.045f, 0.05f), (0.085f, 0.14f), (0.09f, 0.25f), (0.07f, 0.38f), (0.03f, 0.46f), (0, 0.48f));
}
