namespace Game.Garage.Store;

/// <summary>A market stall on a plank foundation: a wall between striped posts, and an awning that hangs over the goods. Its front is at z = 0, and looks back.</summary>
sealed class StallModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 5.3f, Depth = 0.9f, FrontHeight = 2.95f, BackHeight = 3.5f, Reach = 0.55f, Stripe = 0.38f, Valance = 0.3f;

    /// <summary>How far its wall goes down below where one stands. In a high window, one would see grass there, and goods that hang over it.</summary>
    public const float Foundation = 1.2f;

    static readonly uint[] Cloth = [0xE5482F, 0xFFF1D6];

    protected override void Draw(Pen pen)
    {
        DrawWall(pen);
        foreach (var side in new[] { -1, 1 })
        {
            var post = pen.At(side * Width / 2, 0, 0);
            for (var i = -4; i < 10; i++)
                post.In(Cloth[(i + 5) % 2], 0.12f).Rod(new(0, i * FrontHeight / 10, 0), new(0, (i + 1) * FrontHeight / 10, 0), 0.075f);
            pen.In(0x9A6232, 0.05f).Rod(new(side * Width / 2, -Foundation, Depth), new(side * Width / 2, BackHeight, Depth), 0.07f);
        }
        for (var i = 0; i < Width / Stripe; i++)
            DrawStripe(pen, -Width / 2 - Stripe / 2 + i * Stripe, Cloth[i % 2]);
        DrawLamps(pen);
    }

    static void DrawWall(Pen pen)
    {
        const int Planks = 16;
        const float Height = (BackHeight + Foundation) / Planks;
        var wall = pen.Piece("wall", baking: Baking.None);
        wall.In(0x4A2C18, 0).Box(0, (BackHeight - Foundation) / 2, Depth + 0.03f, Width, BackHeight + Foundation, 0.02f);
        for (var i = 0; i < Planks; i++)
            wall.In(new Paint(0xA46A3C, gloss: 0.04f, glow: 0.1f)).Shaded((at, wood) => wood * (0.8f + 0.1f * (i * 5 % 3) + 0.2f * Noise.Rough(new(at.X * 1.4f, i * 3, at.Y * 22))))
                .Box(0, (i + 0.5f) * Height - Foundation, Depth, Width, Height - 0.012f, 0.05f, 0.014f);
    }

    /// <summary>A strip of cloth from the back to the front, where its round end hangs down and flutters.</summary>
    static void DrawStripe(Pen pen, float left, uint color)
    {
        var (cloth, loose) = (pen.In(new Paint(color, gloss: 0)), pen.In(new Paint(color, gloss: 0, sway: 0.05f)));
        const int Steps = 5;
        var points = new List<(Vector3 Point, bool IsLoose)>();
        for (var i = 0; i <= Steps; i++)
        {
            var part = (float)i / Steps;
            points.Add((new(0, float.Lerp(BackHeight, FrontHeight, part) - 0.1f * MathF.Sin(part * MathF.PI), float.Lerp(Depth, -Reach, part)), false));
        }
        var edge = points[^1].Point;
        foreach (var side in new[] { 1, -1 })
        {
            for (var i = 0; i < Steps; i++)
                Face(cloth, cloth, left, points[i].Point, points[i + 1].Point, new Vector3(0, 1, -0.25f) * side, 1, 1);
            const int Scallop = 6;
            for (var i = 0; i < Scallop; i++)
                Face(i == 0 ? cloth : loose, loose, left, edge - new Vector3(0, Valance * i / Scallop, 0),
                    edge - new Vector3(0, Valance * (i + 1) / Scallop, 0), -Vector3.UnitZ * side, Round(i / (float)Scallop), Round((i + 1f) / Scallop));
        }
    }

    /// <summary>How broad the hanging end is, so far down.</summary>
    static float Round(float down) => down < 0.4f ? 1 : MathF.Sqrt(Math.Max(0, 1 - MathF.Pow((down - 0.4f) / 0.6f, 2)));

    static void Face(Pen above, Pen below, float left, Vector3 from, Vector3 to, Vector3 normal, float fromWidth, float toWidth)
    {
        var middle = new Vector3(left + Stripe / 2, 0, 0);
        Vector3 At(Vector3 point, float side, float width) => middle + point + new Vector3(side * Stripe / 2 * width, 0, 0);
        var (a, b) = (above.Corner(At(from, -1, fromWidth), normal), above.Corner(At(from, 1, fromWidth), normal));
        var (c, d) = (below.Corner(At(to, 1, toWidth), normal), below.Corner(At(to, -1, toWidth), normal));
        if (normal.Y > 0.1f || normal.Z < -0.5f)
            above.Quad(a, d, c, b);
        else
            above.Quad(a, b, c, d);
    }

    /// <summary>A string of lamps below the awning.</summary>
    static void DrawLamps(Pen pen)
    {
        const int Lamps = 9;
        for (var i = 0; i < Lamps; i++)
        {
            var at = new Vector3((i - (Lamps - 1) / 2f) * Width / Lamps, FrontHeight - 0.16f - i % 2 * 0.07f, Depth * 0.5f);
            pen.In(0x5A3A22, 0.1f).Rod(at, at + new Vector3(0, 0.3f, 0), 0.012f);
            pen.In(new Paint(0xFFE9A0, gloss: 0.3f, glow: 0.9f)).Ball(at, 0.055f);
        }
    }
}
