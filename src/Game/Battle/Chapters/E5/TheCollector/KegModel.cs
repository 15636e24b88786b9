/*
 * Models the keg that Keg puts on the map: a turned iron body with bands, rivets, two flame labels
 * and a fuse. DrawIron keeps body and labels apart from Draw, because TemptingKegModel uses them
 * at a larger scale. Size also goes to the Obstacle in Keg, so a new height changes both the look
 * and what stands in the way.
 */
using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>An iron keg with a flame on its lid and its belly, so that everybody can read what is in it, and a "spark" on its fuse.</summary>
sealed class KegModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(1.1f, 1.3f, 1.1f);

    /// <summary>Its end, where it burns.</summary>
    static readonly Vector3 Fuse = new(0.28f, Size.Y + 0.42f, -0.12f);

    const float Belly = 0.58f, End = 0.45f;

    static readonly Paint Lacquer = new(0xFFBE2E, 0.45f, glow: 0.12f), Band = new(0x5B3FB0, 0.35f, glow: 0.1f), Label = new(0xF7E7C6, 0.1f),
        Flame = new(0xE5482F, 0.1f), Cord = new(0xE8DCC0, 0), Spark = new(0xFFD23E, 0, glow: 1);

    protected override void Draw(Pen pen)
    {
        DrawIron(pen);
        // The half step puts the rivets at 22.5°, 67.5° and so on. Their centres lie at 0.59, the
        // outer radius of the two middle bands, so half of each stands out.
        for (var i = 0; i < 8; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / 8) is var way)
                foreach (var at in new[] { 0.3f, 0.7f })
                    pen.In(Steel).Ball(new(way.Cos * (Belly + 0.01f), Size.Y * at, way.Sin * (Belly + 0.01f)), 0.045f, segments: 5);
        // Begins 0.03 below the surface of the lid, which lies at Size.Y - 0.07, so no gap shows.
        pen.In(Cord).Tube(0.035f, new(0.28f, Size.Y - 0.1f, 0.2f), new(0.3f, Size.Y + 0.12f, 0.2f), new(0.22f, Size.Y + 0.3f, 0.06f), Fuse);
        // Keg finds this piece by its name to add particles and switch it on and off, so the names
        // must match.
        pen.Piece("spark", at: Fuse).In(Spark).Ball(default, 0.13f);
    }

    static void DrawIron(Pen pen)
    {
        const int Segments = 20;
        var height = Size.Y;
        // The outline runs from the middle of the bottom up the outside, over the rim, and down to
        // a lid sunk by 0.07.
        pen.In(Lacquer)
            .Lathe(Segments, (0, 0), (End, 0), (End + 0.02f, 0.04f), (Belly - 0.03f, height * 0.3f), (Belly, height / 2), (Belly - 0.03f, height * 0.7f),
                (End + 0.02f, height - 0.04f), (End, height), (End - 0.05f, height), (End - 0.06f, height - 0.07f), (0, height - 0.07f));
        foreach (var (at, radius) in new[] { (0.1f, End + 0.05f), (height * 0.3f, Belly - 0.02f), (height * 0.7f, Belly - 0.02f), (height - 0.1f, End + 0.05f) })
            pen.In(Band).Lathe(Segments, (radius, at - 0.05f), (radius + 0.03f, at - 0.04f), (radius + 0.03f, at + 0.04f), (radius, at + 0.05f));
        Sign(pen.At(0, height - 0.07f, 0), 0.37f);
        // Along turns the pen's y to -z, so the sign that lies flat on the lid stands upright
        // here.
        Sign(pen.Along(new(0, height / 2, -Belly + 0.02f), -Vector3.UnitZ), 0.24f);
    }

    /// <summary>The outline of the flame on its label.</summary>
    /// <param name="radius">Of the label, in metres.</param>
    static Vector2[] FlameOf(float radius) =>
    [
        radius * new Vector2(-0.5f, -0.35f), radius * new Vector2(-0.2f, -0.7f), radius * new Vector2(0.25f, -0.7f), radius * new Vector2(0.52f, -0.3f),
        radius * new Vector2(0.4f, 0.1f), radius * new Vector2(0.05f, 0.8f), radius * new Vector2(-0.35f, 0.2f),
    ];

    static void Sign(Pen pen, float radius)
    {
        pen.In(Label).Disc(default, Vector3.UnitY, radius, 0.015f, segments: 22);
        // The flame's tip lies at 0.8 of the radius, so it stays within a label of any size.
        pen.In(Flame).Plate(FlameOf(radius), 0.01f, 0.04f, 0.008f);
    }
}
