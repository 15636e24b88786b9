/*
 * Draws the tank shells that need more than a stock body; TankShells hands each method to a row as
 * its draw action. The pen stands at the tail, and Lathe takes pairs of radius and height. Parts
 * added to a stock body must fit its profile: Round is straight up to 0.27 and ends at 0.475,
 * Spike is straight up to 0.24 and ends at 0.56.
 */
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Combat.Projectiles.Shells;

/// <summary>The shells of tanks that have a face of their own.</summary>
static class TankShellDrawings
{
    public static void Hera(Pen pen)
    {
        pen.Round(Red, Cream);
        pen.Fins(Yellow, 4);
        pen.Nozzle();
    }

    public static void Hesq(Pen pen)
    {
        pen.Round(Pink, Cream);
        pen.In(Brass).Rod(new(0, 0.45f, 0), new(0, 0.6f, 0), 0.014f);
        pen.In(Red).Ball(new(0, 0.61f, 0), 0.032f, segments: 10);
    }

    public static void Apc(Pen pen)
    {
        pen.Spike(Blue, Cream);
        pen.In(Red).Dome(new(0, 0.44f, 0), 0.058f, segments: 12);
    }

    public static void Apcr(Pen pen)
    {
        pen.Round(White, Sky);
        // The core hides in the nose up to 0.46, where both have a radius of 0.036, and sticks out
        // to 0.58.
        pen.In(Dark).Lathe(12, (0.045f, 0.4f), (0.03f, 0.5f), (0, 0.58f));
    }

    public static void Hvap(Pen pen)
    {
        pen.Spike(Yellow, Dark);
        pen.Stripe(Dark, 0.15f, 0.18f, 0.088f);
        pen.Stripe(Dark, 0.2f, 0.23f, 0.088f);
    }

    public static void Heat(Pen pen)
    {
        pen.In(Dark).Lathe(16, (0, 0), (0.08f, 0), (0.1f, 0.03f), (0.1f, 0.22f));
        pen.In(Copper).Lathe(16, (0.1f, 0.22f), (0.035f, 0.42f), (0.03f, 0.43f));
        pen.In(Red).Lathe(12, (0.03f, 0.43f), (0.03f, 0.54f), (0.02f, 0.56f), (0, 0.56f));
        pen.Fins(Copper, 4, reach: 0.15f, length: 0.1f);
    }

    public static void Hesh(Pen pen)
    {
        pen.In(Olive).Lathe(16, (0, 0), (0.09f, 0), (0.115f, 0.03f), (0.115f, 0.24f));
        pen.In(Violet).Lathe(16, (0.115f, 0.24f), (0.125f, 0.29f), (0.115f, 0.36f), (0.08f, 0.41f), (0, 0.43f));
        // Takes the body's own radius; with the default 0.1 the band would sink into it.
        pen.Band(0.09f, 0.115f);
    }

    public static void HeFrag(Pen pen)
    {
        pen.Round(Dark, Yellow);
        // Three rings of six: i / 6 is a whole number, so stud 7 is in ring 1, at 420 + 30 = 450
        // degrees, that is 90, and 0.185 high. The extra 30 degrees set its studs between those of
        // the ring below.
        for (var i = 0; i < 18; i++) // studs, that is, splinters to be
            pen.At(default, new(0, 60 * i + 30 * (i / 6), 0)).In(Yellow).Box(new(0, 0.13f + 0.055f * (i / 6), 0.1f), new(0.055f, 0.045f, 0.04f),
                chamfer: 0.008f);
    }

    public static void Apfsds(Pen pen)
    {
        pen.In(Dark).Lathe(10, (0, -0.1f), (0.032f, -0.1f), (0.032f, 0.5f), (0, 0.7f));
        pen.In(Halo).Lathe(10, (0.036f, 0.2f), (0.036f, 0.26f));
        // Moved back so that the fin tips, 0.05 behind their root, end level with the rod's tail
        // at -0.1.
        pen.At(0, -0.05f, 0).Fins(Sky, 5, reach: 0.13f, length: 0.13f);
    }

    public static void Vampire(Pen pen)
    {
        pen.Round(Blood, Dark);
        pen.OnBothSides(half =>
        {
            Vector2[] wing = [new(0.06f, 0.32f), new(0.06f, 0.06f), new(0.2f, 0.02f), new(0.3f, 0.14f), new(0.25f, 0.31f)];
            // Here y is the thickness, laid along z; the wing's inner edge at 0.06 lies inside the
            // body, so no gap shows.
            half.In(Dark).Convex(0.006f, [.. from y in new[] { -0.008f, 0.008f } from point in wing select new Vector3(point, y)]);
            half.In(White).Taper(0.016f, 0.002f, 6, [new(0.04f, 0.42f, 0.05f), new(0.036f, 0.54f, 0.045f)]);
        });
    }

    public static void Apra(Pen pen)
    {
        pen.Spike(Navy, Sky);
        pen.Fins(Red, 3);
        pen.Nozzle();
    }

    public static void ShieldBoostS(Pen pen)
    {
        pen.Round(White, Halo);
        pen.In(Halo).Hoop(new(0, 0.2f, 0), Vector3.UnitY, 0.17f, 0.018f);
        for (var i = 0; i < 3; i++)
            pen.At(default, new(0, 120 * i, 0)).In(Steel).Rod(new(0, 0.2f, 0.09f), new(0, 0.2f, 0.17f), 0.01f);
    }

    public static void MeteorHeS(Pen pen)
    {
        var rock = pen.At(0, ShellModel.Length / 2, 0);
        rock.In(Rock).Blob(default, new(0.15f, 0.17f, 0.15f), fineness: 2, dents: 0.35f, seed: 4);
        // Smaller than the rock but less dented, so it shows where the rock's dents go deeper.
        rock.In(Ember).Blob(default, new(0.144f, 0.163f, 0.144f), fineness: 2, dents: 0.1f, seed: 2);
    }

    public static void PirateCannonballS(Pen pen)
    {
        // Ball returns a pen at its centre, so what follows is measured from there and not from
        // the tail.
        var ball = pen.Ball(Iron, 0.15f);
        ball.In(Cream).Hoop(default, Vector3.UnitY, 0.15f, 0.012f);
        ball.In(Cream).Disc(new(0, 0.1f, 0.09f), new(0, 0.75f, 0.65f), 0.065f, 0.025f);
        ball.OnBothSides(half => half.In(Dark).Ball(new(0.026f, 0.125f, 0.108f), 0.017f, segments: 8));
    }
}
