using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A low board along a wall, on which toys sleep side by side, and above it the moon that shines in through the shop's window. All is as blue as the night: who is awake stands out.</summary>
sealed class ToyShelfModel : Model
{
    /// <summary>Metres: how far it stands out from the wall, how thick the board is, and from one toy to the next.</summary>
    public const float Depth = 1.1f;
    const float Board = 0.3f, Step = 3;

    /// <summary>The place along the wall to which they are turned, and by how many degrees for each metre from there.</summary>
    const float Ahead = 17, Turn = 1.5f;

    /// <summary>Where a board begins and ends, in metres along the wall.</summary>
    public static readonly (float From, float To)[] Boards = [(1, 12), (15, 24)];

    static readonly Paint Plum = new(0x6A4CB8, 0.1f), Lilac = new(0x9482D8, 0.1f), Blue = new(0x4672D4, 0.15f), Rose = new(0x9C58B4, 0.1f), Teal = new(0x388CAE, 0.15f),
        Gold = new(0xD89C50, 0.15f), Ink = new(0x33246E, 0), Moonlight = new(0x5A50C4, 0);

    /// <summary>On each board, from its right end.</summary>
    static readonly Action<Pen>[][] Toys = [[DrawRings, DrawDrum, DrawBear], [DrawBall, DrawHorse, DrawBlocks]];

    protected override Baking Baking => Baking.Scenery;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var ((from, to), toys) in Boards.Zip(Toys))
        {
            pen.In(Plum).Box((from + to) / 2, Board / 2, -Depth / 2, to - from, Board, Depth, 0.06f);
            for (var i = 0; i < toys.Length; i++)
            {
                var x = to - (i + 0.5f) * Step;
                toys[i](pen.At(new(x, Board, -Depth / 2), turn: new(0, 180 + Turn * (x - Ahead), 0)));
            }
        }
        DrawWindow(pen.Piece("moonlight", at: new(21, CMapCommon.RECT_HEIGHT + 0.02f, 1), baking: Baking.Mat).In(Moonlight));
    }

    /// <summary>Its light on the floor above, pane by pane.</summary>
    static void DrawWindow(Pen pen)
    {
        const float Pane = 1.9f, Bar = 0.25f, Slant = 0.3f;
        for (var row = 0; row < 2; row++)
            for (var column = 0; column < 3; column++)
            {
                var (x, z) = (column * (Pane + Bar), row * (Pane + Bar));
                int Corner(float right, float far) => pen.Corner(new(x + right + Slant * (z + far), 0, z + far), Vector3.UnitY);
                pen.Quad(Corner(0, 0), Corner(Pane, 0), Corner(Pane, Pane), Corner(0, Pane));
            }
    }

    /// <summary>It sits and looks up, and its head is as large as the rest of it.</summary>
    static void DrawBear(Pen pen)
    {
        pen.In(Rose).Egg(new(0, 0.5f, -0.1f), new(0.76f, 0.6f, 0.4f), 14);
        pen.OnBothSides(static side =>
        {
            side.In(Rose).Egg(new(0.66f, 0.25f, 0.34f), new(0.34f, 0.3f, 0.24f), 10);
            side.In(Lilac).Bump(new(0.66f, 0.3f, 0.48f), new(0.2f, 0.18f, 0.12f), 8);
        });
        var head = pen.At(new(0, 1.45f, 0), turn: new(-44, 0, 0));
        head.In(Rose).Egg(default, new(0.92f, 0.74f, 0.48f), 18);
        head.In(Lilac).Bump(new(0, -0.22f, 0.38f), new(0.38f, 0.28f, 0.2f), 12);
        head.In(Ink).Bump(new(0, -0.1f, 0.55f), new(0.15f, 0.11f, 0.08f), 8);
        head.OnBothSides(static side =>
        {
            side.In(Rose).Egg(new(0.7f, 0.58f, -0.05f), new(0.32f, 0.32f, 0.16f), 10);
            side.In(Lilac).Bump(new(0.7f, 0.58f, 0.04f), new(0.18f, 0.18f, 0.1f), 8);
            side.In(Ink).Taper(0.065f, 0.065f, 4, new(0.24f, 0.02f, 0.48f), new(0.34f, 0.14f, 0.47f), new(0.48f, 0.14f, 0.44f), new(0.6f, -0.02f, 0.41f)); // shut
        });
    }

    static void DrawDrum(Pen pen)
    {
        const float Radius = 0.98f, Height = 1.5f;
        var drum = pen.At(Matrix4x4.CreateScale(1, 1, 0.55f));
        drum.In(Teal).Rod(default, new(0, Height, 0), Radius, segments: 20);
        drum.In(Lilac).Disc(new(0, Height, 0), Vector3.UnitY, Radius * 0.94f, 0.1f, 20);
        foreach (var y in new[] { 0.12f, Height })
            drum.In(Gold).Hoop(new(0, y, 0), Vector3.UnitY, Radius + 0.02f, 0.1f, 20);
        Vector3 Knot(int i) => MathF.SinCos(MathF.PI * i / 8) is var way ? new(Radius * 1.02f * way.Cos, i % 2 == 0 ? 0.2f : Height - 0.1f, Radius * 1.02f * way.Sin) : default;
        for (var i = 0; i < 8; i++)
            drum.In(Lilac).Taper(0.05f, 0.05f, 4, Knot(i), Knot(i + 1));
    }

    static void DrawRings(Pen pen)
    {
        Paint[] paints = [Rose, Lilac, Blue, Teal];
        var rings = pen.At(Matrix4x4.CreateScale(1, 1, 0.55f));
        for (var i = 0; i < paints.Length; i++)
            rings.In(paints[i]).Egg(new(0, 0.24f + 0.42f * i, 0), new(1 - 0.18f * i, 0.27f, 1 - 0.18f * i), 16);
        rings.In(Gold).Ball(new(0, 1.98f, 0), 0.28f, 10);
    }

    static void DrawBlocks(Pen pen)
    {
        foreach (var (x, y, turn, paint, letter) in new[] { (0.56f, 0f, -6f, Rose, "A"), (-0.56f, 0, 5, Blue, "B"), (0.05f, 1.04f, 8, Teal, "C") })
        {
            var block = pen.At(default, turn: new(-10, 0, 0)).At(new(x, y + 0.52f, 0), turn: new(0, turn, 0)); // they lean on the wall
            block.In(paint).Box(default, new(1.04f, 1.04f, 0.9f), 0.08f);
            block.At(new(0, 0, 0.47f), turn: new(0, 180, 0)).In(Lilac).Write(letter, 0.62f, 0.14f);
        }
    }

    /// <summary>A rocking horse, from the side.</summary>
    static void DrawHorse(Pen pen)
    {
        pen.In(Lilac).Egg(new(0.05f, 1.05f, 0), new(0.74f, 0.38f, 0.32f), 14);
        pen.In(Lilac).Taper(0.3f, 0.2f, 8, new(-0.5f, 1.1f, 0), new(-0.72f, 1.75f, 0));
        pen.In(Lilac).Egg(new(-0.92f, 1.78f, 0), new(0.4f, 0.24f, 0.2f), 12);
        pen.In(Rose).Taper(0.14f, 0.14f, 6, new(-0.28f, 1.35f, 0), new(-0.5f, 1.8f, 0), new(-0.72f, 2.05f, 0));
        pen.In(Rose).Taper(0.16f, 0.05f, 6, new(0.74f, 1.2f, 0), new(1, 1.1f, 0), new(1.08f, 0.7f, 0));
        pen.In(Gold).Egg(new(0.08f, 1.3f, 0), new(0.36f, 0.2f, 0.36f), 12);
        foreach (var z in new[] { -0.25f, 0.25f })
        {
            pen.In(Lilac).Rod(new(-0.42f, 0.9f, z * 0.7f), new(-0.62f, 0.2f, z), 0.13f, segments: 6);
            pen.In(Lilac).Rod(new(0.52f, 0.9f, z * 0.7f), new(0.68f, 0.2f, z), 0.13f, segments: 6);
            pen.In(Blue).Taper(0.09f, 0.09f, 6, new(-1.2f, 0.42f, z), new(-0.7f, 0.14f, z), new(0, 0.07f, z), new(0.7f, 0.14f, z), new(1.2f, 0.42f, z));
        }
    }

    /// <summary>With a broad stripe round its middle.</summary>
    static void DrawBall(Pen pen)
    {
        var ball = pen.At(Matrix4x4.CreateScale(1, 1, 0.62f) * Matrix4x4.CreateTranslation(0, 1, 0)).Along(default, new(-0.5f, 1, 0.3f));
        ball.In(Blue).Ball(default, 1, 20);
        ball.In(Lilac).Lathe(20, (0.96f, -0.32f), (1.02f, 0), (0.96f, 0.32f));
        ball.In(Gold).Dome(default, 1.02f, latitude: 62, segments: 20);
    }
}
