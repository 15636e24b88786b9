/*
 * Builds a mouse that holds a wedge of cheese. Draw places the body as it is, and gives DrawHead a
 * pen that is raised and tilted back, so that the head can be laid out as if it looked straight
 * ahead. The eyes go into a piece of their own, which Thief fetches by the name "eyes" to show and
 * hide it.
 */
namespace Game.Battle.Chapters.E7;

/// <summary>The mouse that has stolen the cheese, and won't let go of it: in a striped jersey, and behind a black mask. It leans back, and looks up at whoever plays here.</summary>
sealed class ThiefModel : Model
{
    static readonly Paint Fur = new(0xB4AAB0, 0.05f), Pale = new(0xE4DCDC, 0.05f), Pink = new(0xF5A0A8, 0.1f), Nose = new(0xF0647A, 0.45f), Mask = new(0x28222C, 0.2f), White = new(0xFFFFFF, 0.3f, glow: 0.3f),
        Jersey = new(0xF6F0E4, 0.05f), Cheese = new(0xFFC22E, 0.15f, glow: 0.15f), Hole = new(0xC87A1E, 0);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        DrawBody(pen);
        DrawHead(pen.At(new(0, 1.25f, -0.1f), turn: new(-48, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        const int Stripes = 7;
        var belly = pen.Along(new(0, 0.5f, -0.1f), new(0, -0.1f, 1));
        // Neighbouring stripes share the ring between them, so no gap opens. Their number is odd,
        // so both ends are in the jersey's light paint.
        for (var i = 0; i < Stripes; i++)
            belly.In(i % 2 == 0 ? Jersey : Mask).Lathe(28, Around(i), Around(i + 0.5f), Around(i + 1));
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Ball(new(0.5f, 0.35f, 1.45f), 0.26f, segments: 14); // a foot
            side.In(Jersey).Bolster(12, (new(0.62f, 0.75f, 0.3f), 0.17f), (new(0.78f, 0.95f, 0.75f), 0.17f), (new(0.55f, 1.1f, 1), 0.15f));
            side.In(Fur).Ball(new(0.48f, 1.16f, 1.05f), 0.19f, segments: 14);
        });
        var loot = pen.At(new(0, 1.05f, 1.1f), turn: new(35, 0, 0));
        loot.In(Cheese).Plate([new(-0.55f, 0.3f), new(0.55f, 0.3f), new(0, -0.65f)], 0, 0.3f, 0.04f);
        // The holes lie at 0.3, the thickness of the cheese: change both together.
        foreach (var (x, z, radius) in new[] { (-0.2f, 0.1f, 0.12f), (0.2f, 0.02f, 0.09f), (0, -0.3f, 0.08f) })
            loot.In(Hole).Disc(new(x, 0.3f, z), Vector3.UnitY, radius, 0.01f, segments: 14);

        // Radius and height on an ellipse: stripe 0 gives (0, 0), 3.5 gives (0.74, 0.8) and 7
        // gives (0, 1.6). Max keeps rounding at the tips from making the root NaN.
        static (float, float) Around(float stripe) => (0.74f * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(2 * stripe / Stripes - 1, 2))), 1.6f * stripe / Stripes);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Ball(default, 0.95f, segments: 30);
        // The band starts just inside the ball and ends on it: at height 0.6 the ball's radius is
        // about 0.737, against 0.74 here.
        pen.In(Mask).Lathe(36, (0.94f, -0.02f), (0.985f, 0.04f), (0.94f, 0.34f), (0.78f, 0.6f), (0.74f, 0.6f));
        pen.In(Pale).Bolster(18, (new(0, -0.3f, 0.55f), 0.46f), (new(0, -0.24f, 0.95f), 0.3f));
        pen.In(Nose).Ball(new(0, -0.12f, 1.25f), 0.2f, segments: 16);
        var eyes = pen.Piece("eyes");
        foreach (var side in new[] { -1, 1 })
        {
            eyes.In(White).Ball(new(side * 0.36f, 0.3f, 0.74f), 0.3f, segments: 18);
            // The pupils belong to the same piece as the whites, so they vanish together, and the
            // mask remains.
            eyes.In(Mask).Ball(new(side * 0.32f, 0.25f, 0.95f), 0.15f, segments: 12);
            var ear = pen.At(new Vector3(side * 1.02f, 0.66f, -0.1f), turn: new(0, side * 10, 0));
            ear.In(Fur).Disc(new(0, 0, -0.1f), Vector3.UnitZ, 0.8f, 0.2f, segments: 30);
            ear.In(Pink).Disc(new(0, -0.02f, 0.09f), Vector3.UnitZ, 0.57f, 0.04f, segments: 26);
            for (var i = -1; i <= 1; i++)
                pen.In(White).Rod(new(side * 0.2f, -0.3f, 1.1f), new(side * 1.2f, -0.28f + i * 0.22f, 1.05f), 0.03f, 0.012f, segments: 5);
        }
    }
}
