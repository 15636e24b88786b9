/*
 * Builds the spring's look as a fixed frame and two movable pieces: the lid, and the neck that
 * carries coil and jack. SpringTemplates finds these pieces by name, its clip turns, scales and
 * moves them, and Peeking does the same between clips. Renaming a piece or shifting its origin
 * therefore changes the animation too. A subclass gets arrows instead of a ring on the lid by
 * overriding HasWay.
 */
namespace Game.Devices.Springs;

/// <summary>A jack-in-the-box that has been let into the ground: when its lid bangs open, Jack comes out on his coil.</summary>
public class SpringModel : Model
{
    /// <summary>Metres.</summary>
    public const float Size = 2.5f;

    static readonly Paint Frame = new(0x7A48C8, 0.3f), Lid = new(0xF4C542, 0.3f), Arrow = new(0xFFFFFF, 0.2f, glow: 0.35f), Dark = new(0x2B2430, 0.1f),
        Coil = new(0xB9C2CC, 0.7f), Face = new(0xF3CFA6, 0.2f), Cheek = new(0xE8907C, 0.1f), Nose = new(0xD8392B, 0.5f), White = new(0xFFFDF4, 0.4f), Ruff = new(0xF7E7C6, 0.05f),
        Purple = new(0x7A4FA3, 0.1f), Green = new(0x3FA37A, 0.1f), Bell = new(0xF2C23E, 0.7f);

    /// <summary>Whether arrows on the lid show a way: its right.</summary>
    protected virtual bool HasWay => false;

    protected override void Draw(Pen pen)
    {
        const float Half = Size / 2, Edge = 0.16f;
        pen.In(Dark).Box(0, 0.01f, 0, Size - Edge, 0.04f, Size - Edge, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Frame).Box(side * (Half - Edge / 2), 0.05f, 0, Edge, 0.14f, Size, 0.03f);
            pen.In(Frame).Box(0, 0.05f, side * (Half - Edge / 2), Size, 0.14f, Edge, 0.03f);
        }
        var neck = pen.Piece("neck", at: new(0, 0.02f, 0));
        // Forty-nine points, eight to a turn, make six turns while height runs from 0 to 1. Being
        // one metre tall, the coil's Y scale is its height in metres: at scale 2.7 it reaches a
        // jack moved to 2.7.
        neck.Piece("coil").In(Coil).Tube(0.06f, [.. Enumerable.Range(0, 49).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(i / 8f * MathF.Tau);
            return new Vector3(cosine * 0.5f, i / 48f, sine * 0.5f);
        })]);
        DrawJack(neck.Piece("jack", turn: new(0, -90, 0)));
        // The piece's origin lies at the lid's edge, x = 1.25 - 0.16 = 1.09, and the second At
        // shifts the drawing back to the middle. So a turn about Z swings the lid on that edge
        // like a hinge.
        var lid = pen.Piece("lid", at: new(Half - Edge, 0.13f, 0)).At(Edge - Half, 0, 0);
        lid.In(Lid).Box(0, 0, 0, Size - 2 * Edge, 0.07f, Size - 2 * Edge, 0.03f);
        // Two arrowheads, at x -0.3 and 0.2, each of two bars turned 45 degrees against each
        // other.
        for (var i = 0; i < (HasWay ? 2 : 0); i++)
            foreach (var side in new[] { -1, 1 })
                lid.At(new(i * 0.5f - 0.3f, 0.045f, side * 0.27f), turn: new(0, side * 45, 0)).In(Arrow).Box(0, 0, 0, 0.8f, 0.03f, 0.17f, 0.01f);
        if (!HasWay)
            lid.In(Arrow).Lathe(40, (0.71f, 0.05f), (0.49f, 0.05f)); // painted on
    }

    /// <summary>He looks to where tanks come from, and has put his hands up.</summary>
    protected static void DrawJack(Pen pen)
    {
        // The factor swells and shrinks the radius by a tenth, nine times round; a whole number of
        // waves lets the frill close without a step.
        pen.In(Ruff).Lathe(32, static (angle, height) => 1 + 0.1f * MathF.Sin(angle * 9), (0.3f, 0), (0.86f, 0.05f), (0.84f, 0.13f), (0.35f, 0.24f), (0, 0.24f));
        DrawHead(pen);
        foreach (var (side, felt) in new[] { (-1, Purple), (1, Green) })
        {
            pen.In(felt).Tube(0.09f, new(side * 0.3f, 0.14f, 0), new(side * 0.85f, 0.2f, 0.1f), new(side * 1.08f, 0.55f, 0.15f));
            pen.In(White).Ball(new(side * 1.1f, 0.7f, 0.16f), 0.19f);
        }
    }

    /// <summary>With its cap on.</summary>
    protected static void DrawHead(Pen pen)
    {
        pen.In(Face).Ball(new(0, 0.74f, 0), 0.6f, segments: 22);
        pen.In(Nose).Ball(new(0, 0.72f, 0.64f), 0.15f);
        // The mouth is a parabola: at i = 0 it lies at height 0.4, at i = ±4 it has risen to 0.576
        // and drawn back from z 0.55 to 0.406, following the round face.
        pen.In(Nose).Tube(0.045f, [.. Enumerable.Range(-4, 9).Select(static i => new Vector3(i * 0.09f, 0.4f + 0.011f * i * i, 0.55f - 0.009f * i * i))]);
        pen.In(Bell).Hoop(new(0, 1.06f, -0.04f), new(0, 1, -0.12f), 0.5f, 0.08f);
        foreach (var (side, felt) in new[] { (-1, Purple), (1, Green) })
        {
            pen.In(White).Ball(new(side * 0.21f, 0.94f, 0.47f), 0.16f);
            // Reaches z 0.665 where the white ends at 0.63, so the pupil stays visible in front of
            // it.
            pen.In(Dark).Ball(new(side * 0.19f, 0.95f, 0.59f), 0.075f, segments: 10);
            pen.In(Cheek).Ball(new(side * 0.4f, 0.63f, 0.4f), 0.12f, segments: 10);
            pen.In(felt).Taper(0.46f, 0.07f, 14, new(side * 0.06f, 1.08f, -0.04f), new(side * 0.34f, 1.36f, -0.05f), new(side * 0.72f, 1.42f, -0.05f), new(side * 1.04f, 1.12f, -0.05f));
            pen.In(Bell).Ball(new(side * 1.07f, 1.04f, -0.05f), 0.13f, segments: 10);
        }
    }
}
