/*
 * Supplies ShellTemplate with a Kind that holds the drawing routine, a colour, a radius and a
 * factory for what falls.
 */
using Game.Combat.Projectiles.Shells;

namespace Game.Tanks.T101;

/// <summary>A wedge of hard cheese, nose first: it goes through armour.</summary>
[Resource("1ExplosionObjects/0CommonType/MausTank_AP_SHELL")]
sealed class HardCheeseTemplate : ShellTemplate
{
    static readonly Paint Inside = new(0xFFC42E, 0.3f), Hole = new(0xD9901A, 0.1f);

    protected override ShellKind Kind { get; } = new(Draw, 0xFFB020) { Radius = 0.16f, Fall = () => new() { isHeavyShell = true } };

    static void Draw(Pen pen)
    {
        pen.In(Inside).Convex(0.015f, new(-0.2f, 0, -0.1f), new(0.2f, 0, -0.1f), new(0, 0.62f, -0.1f), new(-0.2f, 0, 0.1f), new(0.2f, 0, 0.1f), new(0, 0.62f, 0.1f));
        pen.In(ShellPaints.Red).Box(0, -0.015f, 0, 0.42f, 0.05f, 0.22f, 0.012f);
        // The holes sit on the face at z 0.1 and must stay inside the narrowing wedge: at height
        // 0.2 it reaches 0.135 sideways, the hole there 0.12.
        foreach (var (x, y, radius) in new[] { (-0.07f, 0.12f, 0.05f), (0.08f, 0.2f, 0.04f), (-0.01f, 0.32f, 0.034f) })
            pen.In(Hole).Disc(new(x, y, 0.1f), Vector3.UnitZ, radius, 0.006f, 10);
    }
}
