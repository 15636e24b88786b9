/*
 * Draws an open square carton with flaps, and in it a rubber duck that faces z. Draw builds the
 * box and hands DrawDuck the pen of a separate piece, scaled by 1.3, so the measures in DrawDuck
 * are not metres. The duck is mostly overlapping balls, of which one sees whatever sticks out
 * farthest, so moving one can hide its neighbour.
 */
namespace Game.Battle.Arenas.GoodsYard;

/// <summary>An open box, more than four metres wide. The rubber duck in it is a piece of its own, and looks ahead.</summary>
sealed class DuckParcelModel : Model
{
    const float Half = 2.2f, High = 1.3f, Flap = 0.9f;

    /// <summary>With its flaps, in metres.</summary>
    public static readonly Vector3 Size = new(5.6f, 5, 5.6f);

    static readonly Paint Kraft = new(0xD9A866, 0.02f), Inside = new(0xA87C4C, 0), Rubber = new(0xFFC933, 0.4f), Orange = new(0xF07C2A, 0.3f), Mouth = new(0xC24A22, 0.2f), Cheek = new(0xFF9A6A, 0.1f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Dark = new(0x2E2A30, 0.6f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Inside).Box(0, 0.1f, 0, 2 * Half, 0.2f, 2 * Half, 0.03f);
        for (var i = 0; i < 4; i++)
        {
            var wall = pen.At(default, turn: new(0, 90 * i, 0));
            wall.In(Kraft).Box(0, High / 2, Half, 2 * Half + 0.16f, High, 0.16f, 0.03f);
            wall.At(new(0, High, Half + 0.05f), turn: new(34 + 8 * (i % 2), 0, 0)).In(Kraft).Box(0, 0, Flap / 2, 2 * Half, 0.12f, Flap, 0.03f);
        }
        // 0.2 is the top of the floor. The middle of the head, 2.9 up in DrawDuck, comes to 0.2 +
        // 1.3 * 2.9 = 3.97.
        DrawDuck(pen.Piece("duck", at: new(0, 0.2f, 0)).At(default, scale: 1.3f));
    }

    static void DrawDuck(Pen pen)
    {
        pen.In(Rubber).Bolster(32, (new(0, 1.1f, -0.8f), 1), (new(0, 1.2f, 0.4f), 1.35f));
        pen.In(Rubber).Taper(0.6f, 0.15f, 14, new(0, 1.3f, -1.3f), new(0, 2.1f, -2));
        pen.In(Rubber).Ball(new(0, 2.9f, 0.5f), 1.25f, segments: 40);
        pen.In(Orange).At(0, 2.68f, 1.7f).At(Matrix4x4.CreateScale(0.72f, 0.2f, 0.66f)).Ball(default, 1, segments: 28);
        // Reaches to z = 2.1, between the upper bill at 2.36 and the lower at 2.06, so it shows in
        // the gap.
        pen.In(Mouth).At(0, 2.5f, 1.6f).At(Matrix4x4.CreateScale(0.58f, 0.2f, 0.5f)).Ball(default, 1, segments: 24);
        pen.In(Orange).At(0, 2.32f, 1.56f).At(Matrix4x4.CreateScale(0.54f, 0.16f, 0.5f)).Ball(default, 1, segments: 24);
        pen.In(Rubber).Ball(new(0, 1.2f, 0.42f), 1.36f, segments: 32);
        pen.OnBothSides(static half =>
        {
            half.In(Orange).Blob(new(0.7f, 0.3f, 1.55f), new(0.5f, 0.22f, 0.6f), fineness: 2, dents: 0);
            half.In(White).Ball(new(0.52f, 3.5f, 1.2f), 0.47f, segments: 24);
            // The pupil's middle is 0.32 from that of the white, so with its radius of 0.26 it
            // stands out 0.11 beyond the white's 0.47.
            half.In(Dark).Ball(new(0.46f, 3.68f, 1.46f), 0.26f, segments: 18);
            half.In(White).Ball(new(0.4f, 3.88f, 1.6f), 0.09f, segments: 8);
            half.In(Cheek).Ball(new(0.86f, 2.9f, 1.3f), 0.24f, segments: 14);
            // The turn comes before the stretching: the other way round it would only spin a ball,
            // and the wing would stay upright.
            half.At(new(1.3f, 1.6f, -0.2f), turn: new(-20, 12, 24)).At(Matrix4x4.CreateScale(0.28f, 0.6f, 1)).In(Rubber).Ball(default, 1, segments: 24);
        });
    }
}
