/*
 * Builds the looks of three artillery shells out of simple solids, for the rows of ArtilleryShells
 * that name them.
 */
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Combat.Projectiles.Shells;

/// <summary>The shells of artillery that have a face of their own.</summary>
static class ArtilleryDrawings
{
    public static void HunterAs(Pen pen)
    {
        pen.Mortar(Green, Wood);
        pen.OnBothSides(half =>
        {
            // The pupil's centre lies about 0.031 from that of the white, so with its radius of
            // 0.02 it stands some 0.015 out of the white's 0.036.
            half.In(White).Ball(new(0.062f, 0.33f, 0.085f), 0.036f, segments: 10);
            half.In(Dark).Ball(new(0.068f, 0.35f, 0.108f), 0.02f, segments: 8);
        });
    }

    public static void ClusterAs(Pen pen)
    {
        Paint[] marbles = [Red, Yellow, Sky, Green, Pink, Violet, Orange];
        var bag = pen.At(0, 0.22f, 0);
        for (var i = 0; i < marbles.Length; i++)
        {
            // Six marbles form a ring in steps of 60 degrees, odd ones 0.045 higher; number 1 sits
            // at (0.0425, 0.045, 0.074). The seventh lies on top in the middle.
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / 6);
            bag.In(marbles[i]).Ball(i == 6 ? new(0, 0.1f, 0) : new(0.085f * cosine, 0.045f * (i % 2), 0.085f * sine), 0.068f, segments: 12);
        }
        bag.In(Wood).Lathe(12, (0, -0.2f), (0.06f, -0.2f), (0.03f, -0.14f), (0.1f, -0.07f), (0.15f, 0));
        bag.In(Cream).Hoop(new(0, -0.14f, 0), Vector3.UnitY, 0.036f, 0.014f, segments: 12);
    }

    public static void HrheAs(Pen pen)
    {
        pen.Mortar(Navy, Yellow);
        pen.At(0, 0.2f, 0).Bolts(Spark, 4, 0.15f, 0.11f);
    }
}
