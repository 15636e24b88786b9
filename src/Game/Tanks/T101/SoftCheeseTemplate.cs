/*
 * Draws a round cheese for ShellTemplate, which gets Draw through Kind along with the shell's
 * colour, radius and fall.
 */
using Game.Combat.Projectiles.Shells;

namespace Game.Tanks.T101;

/// <summary>A ripe soft cheese: it bursts, and hits whoever stands around.</summary>
[Resource("1ExplosionObjects/0CommonType/MausTank_HE_SHELL")]
sealed class SoftCheeseTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, 0xFFE9B0) { Radius = 0.18f, Fall = () => new() { isHeavyShell = true } };

    static void Draw(Pen pen)
    {
        // The lathe now turns about Z, and starting at -0.09 centres the 0.18 thick wheel.
        var wheel = pen.Along(new(0, ShellModel.Length / 2, -0.09f), Vector3.UnitZ);
        wheel.In(ShellPaints.White).Lathe(24, (0, 0), (0.27f, 0), (0.3f, 0.04f), (0.3f, 0.14f), (0.27f, 0.18f), (0, 0.18f));
        // Each label starts just above the surface below it, so that neither is hidden.
        wheel.In(ShellPaints.Red).Lathe(20, (0.15f, 0.184f), (0.15f, 0.188f), (0, 0.188f));
        wheel.In(ShellPaints.Cream).Lathe(16, (0.07f, 0.19f), (0.07f, 0.196f), (0, 0.196f));
    }
}
