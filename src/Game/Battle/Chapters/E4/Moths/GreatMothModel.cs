/*
 * Builds the plush moth from simple solids, drawn once for each side where the two sides match.
 * Draw first turns and tilts the pen, and then hands it, moved to the right spot, to one helper
 * for each part; each helper draws around its own origin. The arms and the lantern differ from
 * side to side and are placed by hand. Lantern is not read here: the level hangs its glow and its
 * light there, so it has to be changed along with the drawing.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>Of plush, thirteen metres from wing to wing. It sits leant back, with its belly to those who play here, and holds a lantern out to one side.</summary>
sealed class GreatMothModel : Model
{
    /// <summary>Where its lantern shines, from its foot on.</summary>
    public static readonly Vector3 Lantern = new(3.6f, 4.5f, -5.2f);

    /// <summary>From the middle of its head to its surface, in metres.</summary>
    static readonly Vector3 Head = new(1.85f, 1.55f, 1.45f);

    static readonly Paint Wing = new(0xB488FF, 0, glow: 0.25f), Edge = new(0x6234C8, 0, glow: 0.2f), Spot = new(0xFFD23C, 0, glow: 0.3f),
        Pupil = new(0xFF6FA8, 0, glow: 0.25f), Fur = new(0xFFD44C, 0, glow: 0.35f), Stripe = new(0xFF9838, 0, glow: 0.25f),
        Down = new(0xFFF6E0, 0, glow: 0.4f), Cheek = new(0xFF8098, 0, glow: 0.2f), Frame = new(0x3C2C90, 0.4f, glow: 0.1f), Flame = new(0xFFB450, 0, glow: 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // The half turn flips x: what is drawn at negative x, such as the lantern, ends up at
        // positive x, where Lantern points. The tilt comes second, in the turned and scaled frame.
        pen = pen.At(new(0, 1.2f, -2.9f), turn: new(0, 180 - 4, 0), scale: 1.2f).At(default, turn: new(-50, 0, 0)); // it looks along z
        pen.OnBothSides(static side =>
        {
            var wing = side.At(new(0.8f, 2.2f, -0.5f), turn: new(0, 0, 26));
            DrawWing(wing, length: 5.6f, breadth: 4.1f);
            // The spot and its pupil lie 0.28 and 0.36 out from the wing, so that the pupil stands
            // clear of the spot.
            wing.In(Spot).Bump(new(3.2f, 0, 0.28f), new(1.05f, 1.05f, 0.16f), segments: 36);
            wing.In(Pupil).Bump(new(3.2f, 0, 0.36f), new(0.6f, 0.6f, 0.16f), segments: 30);
            DrawWing(side.At(new(0.8f, 1.3f, -0.3f), turn: new(0, 0, -20)), length: 4, breadth: 2.9f);
            side.In(Edge).Egg(new(0.62f, -0.85f, 0.75f), new(0.5f, 0.42f, 0.62f), segments: 18);
        });
        DrawBelly(pen.At(0, -0.95f, 0.1f));
        // A ruff that hangs below the head. The angles run from -1.68 to 1.68 radians, a little
        // more than half a circle: the middle ball is lowest, at y 2.05, and the outer two end at
        // about 2.94. The pattern only gives the pair a name, and always matches.
        for (var i = 0; i < 9; i++)
            if (MathF.SinCos((i - 4) * 0.42f) is var way)
                pen.In(Down).Ball(new(1.15f * way.Sin, 2.85f - 0.8f * way.Cos, 0.75f), 0.46f, segments: 14);
        pen.In(Fur).Bolster(14, (new(1.05f, 1.5f, 0.6f), 0.34f), (new(1.9f, 1.2f, 1.2f), 0.3f), (new(2.4f, 2.1f, 1.5f), 0.36f)); // waves
        // The hand ends at the top of the lantern's ring: -0.6 + 0.72 * (2.4 + 0.4) is about 1.4.
        // Whoever moves the arm or the lantern has to move the other too.
        pen.In(Fur).Bolster(14, (new(-1.05f, 1.5f, 0.6f), 0.34f), (new(-2.1f, 1.1f, 1.3f), 0.3f), (new(-3.1f, 1.4f, 1.7f), 0.36f));
        DrawLantern(pen.At(new(-3.2f, -0.6f, 1.9f), scale: 0.72f));
        DrawHead(pen.At(new(0, 3.9f, 0.7f), turn: new(4, -12, 4)));
    }

    /// <summary>Round at its tip and narrow at its root, where the pen is. It has a seam.</summary>
    static void DrawWing(Pen pen, float length, float breadth)
    {
        const float Seam = 0.3f, Taper = 0.2f;
        pen = pen.At(new(length / 2 * (1 - Taper), 0, 0), turn: new(90, 0, 0)); // its front looks along y
        pen.In(Edge).Lathe(64, (angle, _) => Outline(angle, 0), (0.95f, -0.15f), (1, 0), (0.97f, 0.14f), (0.7f, 0.2f));
        pen.In(Wing).Lathe(64, (angle, _) => Outline(angle, Seam), (1, 0.12f), (0.9f, 0.26f), (0, 0.34f));

        // Distance from the middle to the rim: an oval a little fuller than an ellipse, which
        // would have a power of 2, and stretched towards the tip. For a length of 5.6 it is 3.36
        // at the tip and 2.24 at the root; as the middle lies at 2.24, the wing runs from 0 to
        // 5.6. Length and breadth must exceed twice the seam, or the powers give no usable number.
        float Outline(float angle, float seam)
        {
            const float Power = 2.3f;
            var (sine, cosine) = MathF.SinCos(angle);
            return (1 + Taper * cosine) * MathF.Pow(MathF.Pow(MathF.Abs(cosine) / (length / 2 - seam), Power) + MathF.Pow(MathF.Abs(sine) / (breadth / 2 - seam), Power), -1 / Power);
        }
    }

    /// <summary>Round, with stripes all around.</summary>
    static void DrawBelly(Pen pen)
    {
        const int Stripes = 5;
        const float Height = 3.4f, Radius = 1.45f;
        // Three points to a stripe, as radius and height on an ellipse. The last share of one
        // stripe is the first of the next, so no gap shows between them; at shares 0 and 1 the
        // radius is 0, which closes both ends.
        for (var i = 0; i < Stripes; i++)
            pen.In(i % 2 == 0 ? Fur : Stripe).Lathe(26, [.. from k in Enumerable.Range(0, 3) let share = (i + k / 2f) / Stripes
                select (Radius * MathF.Sqrt(1 - MathF.Pow(2 * share - 1, 2)), share * Height)]);
    }

    /// <summary>With a ring on its roof.</summary>
    static void DrawLantern(Pen pen)
    {
        pen.In(Frame).Lathe(20, (0.8f, 0), (0.8f, 0.22f), (0.6f, 0.34f));
        // It starts below the rim of the base and ends above the lower edge of the roof, so that
        // no gap shows.
        pen.In(Flame).Lathe(20, (0.56f, 0.3f), (0.78f, 0.75f), (0.78f, 1.15f), (0.5f, 1.6f));
        pen.In(Frame).Lathe(20, (0.8f, 1.5f), (0.72f, 1.66f), (0.28f, 2.05f), (0, 2.1f));
        pen.In(Frame).Hoop(new(0, 2.4f, 0), Vector3.UnitZ, 0.4f, 0.1f, segments: 16);
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Head, segments: 34);
        pen.Laugh(Head, half: 0.75f, height: -0.45f, deep: 0.62f);
        pen.OnBothSides(static side =>
        {
            side.In(Cheek).Bump(Head.Front(1.28f, -0.5f), new(0.36f, 0.26f, 0.16f));
            side.In(Edge).Taper(0.17f, 0.13f, 10, new(0.6f, 1.2f, 0.3f), new(0.95f, 1.75f, 0.4f), new(1.55f, 1.95f, 0.5f));
            side.In(Spot).Ball(new(1.7f, 1.95f, 0.5f), 0.38f, segments: 16);
        });
        // Not drawn with OnBothSides: both eyes look the same way, and mirrored ones would not.
        foreach (var eye in new[] { -0.74f, 0.74f })
            pen.Along(new(eye, 0.3f, 0.95f), new(-0.1f, 0.06f, 1)).Eye(0.64f);
    }
}
