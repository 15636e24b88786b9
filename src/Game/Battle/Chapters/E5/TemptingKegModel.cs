/*
 * Builds a large keg figure round the iron body of KegModel. Draw first tilts and scales one pen,
 * and legs, face, arms, bow and spark are placed from it, so they lean together. Iron and face
 * share a second pen, raised by 1.2, and the arms come from MagnetModel.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>An iron keg that knows that it is beautiful: it has long lashes, a bow, and a burning fuse. It leans back, so that one sees all of it from above.</summary>
sealed class TemptingKegModel : Model
{
    /// <summary>
    /// Scales only the iron and the place of the spark: the height 1.3 becomes 5.07, the belly's
    /// radius 0.58 about 2.26. The face has its own coordinates and must be moved by hand if this
    /// changes.
    /// </summary>
    const float Large = 3.9f;

    static readonly Paint White = new(0xFFFFFF, 0.4f, glow: 0.3f), Black = new(0x2A2230, 0.5f), Pink = new(0xFF5E9C, 0.3f, glow: 0.2f), Lid = new(0xC58BF0, 0.3f, glow: 0.2f), Blush = new(0xFF9DB4, 0.1f, glow: 0.2f), Spark = new(0xFFD23E, 0, glow: 1), Heat = new(0xFF7A1E, 0, glow: 0.9f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(-54, 0, -9), scale: 0.9f);
        pen.OnBothSides(static side =>
        {
            side.In(Black).Bolster(10, (new(0.9f, 1.5f, 0.2f), 0.42f), (new(0.95f, 0.6f, 0.4f), 0.42f));
            side.In(Pink).Bolster(18, (new(0.95f, 0.4f, 0.4f), 0.55f), (new(1.3f, 0.35f, 1.4f), 0.62f));
        });
        var belly = pen.At(0, 1.2f, 0);
        KegModel.DrawIron(belly.At(default, scale: Large), segments: 44);
        belly.OnBothSides(static side =>
        {
            side.In(White).Egg(new(0.78f, 3, 1.85f), new(0.86f, 0.98f, 0.7f), segments: 32);
            // The lid is a little larger than the white but ends at y = 2.5, while the white goes
            // down to 2.02, so the eye is half closed.
            side.In(Lid).Egg(new(0.78f, 3.32f, 1.8f), new(0.93f, 0.82f, 0.76f), segments: 32);
            side.In(Blush).Egg(new(1.55f, 1.95f, 1.7f), new(0.42f, 0.28f, 0.2f), segments: 20);
            foreach (var (x, y) in new[] { (1.35f, 3.75f), (1.62f, 3.45f), (1.75f, 3.1f) })
                side.In(Black).Bolster(8, (new(x, y, 2), 0.08f), (new(x + 0.25f, y + 0.12f, 2.25f), 0.07f), (new(x + 0.42f, y + 0.38f, 2.3f), 0.04f));
        });
        foreach (var side in new[] { -1, 1 }) // both look at the magnet
        {
            // The shift of 0.2 must not be mirrored, hence no OnBothSides: the pupils lie at x =
            // -0.58 and 0.98.
            belly.In(Black).Egg(new(0.78f * side + 0.2f, 2.8f, 2.42f), new(0.42f, 0.5f, 0.2f), segments: 24);
            belly.In(White).Ball(new(0.78f * side + 0.34f, 2.98f, 2.6f), 0.12f, segments: 12);
        }
        belly.In(Pink).Bolster(12, (new(-0.6f, 1.7f, 2.15f), 0.12f), (new(-0.3f, 1.45f, 2.22f), 0.17f), (new(0.3f, 1.45f, 2.22f), 0.17f), (new(0.6f, 1.7f, 2.15f), 0.12f));
        MagnetModel.DrawArm(pen, new(2.2f, 3.6f, 0.3f), new(3.4f, 3.2f, 0.7f), new(3.7f, 4.4f, 0.9f));
        MagnetModel.DrawArm(pen, new(-2.2f, 3.4f, 0.3f), new(-3.5f, 2.9f, 0.6f), new(-2.6f, 2, 1.4f));
        DrawBow(pen.At(new(-1.35f, 5.7f, 1.5f), turn: new(0, 0, 20)));
        // This pen isn't raised as the belly's is, so 1.2 is added again: the spark comes to about
        // (1.09, 7.91, -0.47).
        DrawSpark(pen.At(KegModel.Fuse * Large + new Vector3(0, 1.2f, 0), scale: 1.15f));
    }

    static void DrawBow(Pen pen)
    {
        pen.OnBothSides(static side => side.At(new(0.75f, 0, 0), turn: new(0, 0, 20)).In(Pink).Egg(default, new(0.8f, 0.55f, 0.4f), segments: 24));
        pen.In(Pink).Ball(new(0, 0, 0.15f), 0.38f, segments: 18);
    }

    static void DrawSpark(Pen pen)
    {
        const int Rays = 8;
        pen.In(Spark).Ball(default, 0.5f, segments: 18);
        // Rays start at 0.35, inside the ball of 0.5, so no gap shows. Even ones are Heat and
        // reach 1.15, odd ones are Spark and reach 0.9.
        for (var i = 0; i < Rays; i++)
            if (MathF.SinCos(MathF.Tau * i / Rays) is var way)
                pen.In(i % 2 == 0 ? Heat : Spark).Taper(0.26f, 0.02f, 8, new Vector3(way.Cos, way.Sin, 0) * 0.35f, new Vector3(way.Cos, way.Sin, 0) * (i % 2 == 0 ? 1.15f : 0.9f));
    }
}
