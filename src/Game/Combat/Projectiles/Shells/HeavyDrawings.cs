/*
 * Draws heavy shells from the bodies in ShellShapes plus rings, in usual sizes, since HeavyShells
 * hands in a pen that is already scaled.
 */
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Combat.Projectiles.Shells;

/// <summary>The heavy shells that have a face of their own.</summary>
static class HeavyDrawings
{
    public static void HeHs(Pen pen)
    {
        pen.Round(Red, Yellow);
        pen.Stripe(Cream, 0.16f, 0.22f);
    }

    public static void ApHs(Pen pen)
    {
        pen.Spike(Navy, Steel);
        // The radius repeats that of Spike's body, 0.1 * 0.88; the default 0.1 would leave the
        // ring floating.
        pen.Stripe(Sky, 0.16f, 0.2f, 0.088f);
    }

    public static void LiteHs(Pen pen)
    {
        pen.Round(Wood, Cream);
        pen.In(Dark).Hoop(new(0, 0.24f, 0), Vector3.UnitY, 0.102f, 0.012f);
        pen.In(Dark).Hoop(new(0, 0.04f, 0), Vector3.UnitY, 0.102f, 0.012f);
    }
}
