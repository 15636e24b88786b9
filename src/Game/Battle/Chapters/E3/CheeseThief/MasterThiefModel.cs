namespace Game.Battle.Chapters.E3;

/// <summary>
/// Who has taught the thief all he knows: a toy mouse of felt with a mask, a cap and a striped jersey, and a key to wind it up. It sits there with somebody else's cheese, and leans back,
/// so that one sees all of it from above. It looks ahead, and a little to the side on which the player is.
/// </summary>
sealed class MasterThiefModel : Model
{
    static readonly Paint Felt = new(0xA9A8C4, 0.05f), Dark = new(0x2B2740, 0.1f), Linen = new(0xFFF8EA, 0.05f), Wool = new(0xE0483E, 0.03f),
        Fluff = new(0xFFF0DC, 0.05f), Pink = new(0xF797A8, 0.1f), Cheese = new(0xFFC92E, 0.25f, glow: 0.1f), Hole = new(0xE09A1C, 0.1f), Brass = new(0xE8B84C, 0.5f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.3f, 0), turn: new(-50, 0, 0)).At(default, turn: new(0, 17, 0));
        pen.In(Felt).Bolster(36, (new(0, 1.5f, 0), 1.95f), (new(0, 3.4f, 0), 1.5f));
        DrawJersey(pen);
        pen.In(Pink).Taper(0.24f, 0.1f, 10, [.. Enumerable.Range(0, 16).Select(static i => new Vector3(-1.4f - 0.2f * i, 0.3f + 0.55f * MathF.Sin(i * 0.5f), -0.2f))]);
        DrawKey(pen.At(1.85f, 2.1f, -0.2f));
        DrawHead(pen.At(0, 5.1f, 0.3f));
        DrawCheese(pen.At(new(0, 2.55f, 2.5f), turn: new(0, 0, -6)));
        pen.OnBothSides(static side =>
        {
            side.In(Dark).Taper(0.5f, 0.36f, 14, new(1.3f, 3.5f, 0.5f), new(1.85f, 3, 1.3f), new(1.6f, 2.6f, 2.3f));
            side.In(Pink).Ball(new(1.42f, 2.55f, 2.65f), 0.42f, segments: 16);
            side.In(Pink).Blob(new(1.25f, 0.1f, 1.5f), new(0.62f, 0.95f, 0.5f), fineness: 3, dents: 0);
        });
    }

    /// <summary>Stripes around its body.</summary>
    static void DrawJersey(Pen pen)
    {
        const float Bottom = 0.9f, Stripe = 0.42f;
        for (var i = 0; i < 7; i++)
            pen.In(i % 2 == 0 ? Dark : Linen).Lathe(36, (RadiusAt(i), Bottom + i * Stripe), (RadiusAt(i + 1), Bottom + (i + 1) * Stripe));

        static float RadiusAt(int stripe) => 2.08f - 0.075f * stripe;
    }

    /// <summary>A mask, and a cap with a bobble.</summary>
    /// <param name="pen">In the middle of the head.</param>
    static void DrawHat(Pen pen)
    {
        pen.In(Dark).Blob(new(0, 0.32f, 0), new(1.9f, 0.95f, 1.66f), fineness: 4, dents: 0);
        pen.In(Wool).Blob(new(0, 1.15f, -0.1f), new(1.3f, 0.85f, 1.2f), fineness: 4, dents: 0);
        pen.In(Linen).Ball(new(0, 2.1f, -0.1f), 0.36f, segments: 16);
    }

    /// <param name="pen">In the middle of it.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Felt).Blob(default, new(1.75f, 1.5f, 1.5f), fineness: 4, dents: 0);
        DrawHat(pen);
        pen.In(Fluff).Blob(new(0, -0.5f, 1.15f), new(0.95f, 0.62f, 0.75f), fineness: 4, dents: 0);
        pen.In(Pink).Ball(new(0, -0.2f, 1.95f), 0.34f, segments: 20);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Felt).Disc(new(side * 1.6f, 1.5f, -0.35f), Vector3.UnitZ, 1.3f, 0.25f, segments: 36);
            pen.In(Pink).Disc(new(side * 1.6f, 1.5f, -0.13f), Vector3.UnitZ, 0.92f, 0.08f, segments: 32);
            pen.In(White).Ball(new(side * 0.66f, 0.4f, 1.08f), 0.54f, segments: 24);
            pen.In(Black).Ball(new(side * 0.6f, 0.36f, 1.36f), 0.34f, segments: 18);
            pen.In(White).Ball(new(side * 0.6f - 0.1f, 0.52f, 1.64f), 0.1f, segments: 8);
            pen.In(White).Box(side * 0.17f, -1.05f, 1.55f, 0.3f, 0.42f, 0.14f, 0.05f);
            for (var i = -1; i <= 1; i++)
                pen.In(Fluff).Rod(new(side * 0.7f, -0.4f, 1.6f), new(side * 2.1f, -0.45f + 0.4f * i, 1.7f), 0.05f, 0.03f, segments: 5);
        }
    }

    /// <summary>A wedge, whose holes look ahead.</summary>
    static void DrawCheese(Pen pen)
    {
        const float Thick = 0.9f;
        Vector2[] side = [new(-1.45f, -0.75f), new(1.45f, -0.75f), new(1.45f, 0.85f), new(-1.45f, 0.05f)];
        pen.In(Cheese).Convex(0.06f, side.SelectMany(static corner => new Vector3[] { new(corner, -Thick / 2), new(corner, Thick / 2) }));
        foreach (var (x, y, radius) in new[] { (0.75f, 0.2f, 0.3f), (-0.1f, -0.25f, 0.26f), (0.6f, -0.45f, 0.15f), (-0.8f, -0.4f, 0.17f) })
            pen.In(Hole).Disc(new(x, y, Thick / 2 - 0.01f), Vector3.UnitZ, radius, 0.03f, segments: 20);
    }

    /// <param name="pen">Where it sticks in.</param>
    static void DrawKey(Pen pen)
    {
        pen.In(Brass).Rod(default, new(0.9f, 0, 0), 0.15f);
        foreach (var side in new[] { -1, 1 })
            pen.In(Brass).Hoop(new(1.1f, side * 0.55f, 0), Vector3.UnitZ, 0.5f, 0.19f, segments: 20);
    }
}
