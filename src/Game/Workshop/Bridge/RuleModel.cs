using Game.Battlefield.Scenery;

namespace Game.Workshop.Bridge;

/// <summary>A folding rule over which one drives: its boards, with crayons for rails, and all that moves on it. Each board begins at its hinge, its top at height 0.</summary>
sealed class RuleModel : Model
{
    /// <summary>Metres: a board from hinge to hinge, and how wide and thick it is.</summary>
    public const float Length = 3, Width = 3, Thickness = 0.2f;

    public const int Boards = 6;

    /// <summary>The board with a balcony on either side, and how far away the middles of those are.</summary>
    public const int WithBalconies = 1;

    /// <inheritdoc cref="WithBalconies"/>
    public const float Aside = 3;

    /// <summary>How high rails are, and the flap and the bar, in metres.</summary>
    public const float Rail = 0.36f, Flap = 0.95f, Bar = 0.62f;

    /// <summary>Centimetres that a board shows, with a stroke for each.</summary>
    const int Marks = 20;

    /// <summary>What lies over the heart when no more of it are to be had.</summary>
    public const string HeartGlass = "favourite glass";

    static readonly Paint Yellow = new(0xF4C43C, 0.08f), Black = new(0x2B2A2E, 0), Red = new(0xD23B2C, 0), Brass = new(0xD8A64A, 0.5f), Wood = new(0xE2BC84, 0.08f), White = new(0xFBF6EA, 0.15f);

    static readonly uint[] Wax = [0xE5482F, 0x2E7FE0, 0x52A865, 0xF08A2C, 0x9A5FD0, 0x35B6C4];

    protected override Baking Baking { get; } = Baking.Toy with { IsOnGround = false, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        Pen[] boards = [.. Enumerable.Range(0, Boards).Select(i => pen.Piece($"board {i}"))];
        for (var i = 0; i < Boards; i++)
            DrawBoard(boards[i], i);
        DrawFlap(boards[0].Piece("flap"));
        DrawBell(boards[WithBalconies].Piece("like", at: new(Length / 2, 0, Aside)));
        DrawHeart(boards[WithBalconies].Piece("favourite", at: new(Length / 2, 0, -Aside)));
        DrawPost(boards[^1].At(Length / 2, 0, Width / 2 + 0.45f));
        DrawBar(boards[^1].Piece("bar", at: new(Length / 2, Bar, Width / 2 + 0.45f)));
    }

    static void DrawBoard(Pen pen, int number)
    {
        const float Overlap = 0.4f, Half = Width / 2;
        var top = number % 2 * -0.015f; // its ends lie on those of its neighbours
        Vector2[] plan = [new(-Overlap, -0.8f), new(0, -Half), new(Length, -Half), new(Length + Overlap, -0.8f), new(Length + Overlap, 0.8f), new(Length, Half), new(0, Half), new(-Overlap, 0.8f)];
        pen.In(Yellow).Plate(plan, top - Thickness, top, 0.03f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 1; i < Marks; i++)
            {
                var length = i % 10 == 0 ? 0.6f : i % 5 == 0 ? 0.42f : 0.26f;
                pen.In(Black).Box(i * Length / Marks, top + 0.004f, side * (Half - 0.04f - length / 2), i % 5 == 0 ? 0.045f : 0.03f, 0.012f, length, 0);
            }
        pen.In(Red).At(new(Length / 2, top + 0.016f, 0), turn: new(90, 0, 0)).Write($"{number * Marks + Marks / 2}", height: 0.8f, stroke: 0.13f);
        pen.In(Brass).Disc(new(0, top, 0), Vector3.UnitY, 0.24f, 0.045f, segments: 20);
        if (number == WithBalconies)
            foreach (var side in new[] { -1, 1 })
                DrawBalcony(pen.At(Length / 2, 0, side * Aside), side);
        else
            foreach (var side in new[] { -1, 1 })
                DrawCrayon(pen, new(0.12f, 0, side * (Half + 0.12f)), Vector3.UnitX, Length - 0.24f, number + side);
    }

    static void DrawBalcony(Pen pen, int side)
    {
        for (var i = 0; i < 6; i++)
            pen.In(Wood).Box((i - 2.5f) * 0.5f, -Thickness / 2 - 0.03f, 0, 0.47f, Thickness, Width, 0.02f);
        DrawCrayon(pen, new(-1.4f, 0, side * 1.6f), Vector3.UnitX, 2.8f, side + 2);
        DrawCrayon(pen, new(-1.6f, 0, side * -1.2f), new(0, 0, side), 2.7f, side + 3);
        DrawCrayon(pen, new(1.6f, 0, side * -1.2f), new(0, 0, side), 2.7f, side + 4);
    }

    /// <summary>It lies on the edge: nobody slips over it.</summary>
    static void DrawCrayon(Pen pen, Vector3 place, Vector3 along, float length, int number)
    {
        const float Radius = Rail / 2, Tip = 0.42f;
        var (foot, wax) = (place with { Y = Radius - 0.03f }, new Paint(Wax[(number + Wax.Length) % Wax.Length], 0.12f));
        pen.In(wax).Rod(foot, foot + along * (length - Tip), Radius, segments: 8);
        pen.In(White).Rod(foot + along * 0.3f, foot + along * 0.42f, Radius + 0.008f, segments: 8);
        pen.In(White).Rod(foot + along * (length - Tip - 0.34f), foot + along * (length - Tip - 0.22f), Radius + 0.008f, segments: 8);
        pen.In(wax).Rod(foot + along * (length - Tip), foot + along * length, Radius * 0.86f, Radius * 0.3f, segments: 8);
    }

    /// <summary>It lies on the first board until it stands up, and looks after whom it lets no longer back.</summary>
    static void DrawFlap(Pen pen)
    {
        pen.In(Red).Box(Flap / 2, 0.04f, 0, Flap, 0.07f, Width - 0.1f, 0.03f);
        pen.In(Brass).Rod(new(0, 0.03f, -1.3f), new(0, 0.03f, 1.3f), 0.06f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(White).Disc(new(Flap * 0.62f, 0.07f, side * 0.42f), Vector3.UnitY, 0.25f, 0.02f, segments: 20);
            pen.In(Black).Disc(new(Flap * 0.68f, 0.09f, side * 0.36f), Vector3.UnitY, 0.12f, 0.012f, segments: 16);
        }
        pen.In(White).Tube(0.035f, [.. Enumerable.Range(0, 9).Select(static i => new Vector3(Flap * (0.2f + 0.11f * MathF.Pow((i - 4) / 4f, 2)), 0.085f, (i - 4) * 0.11f))]);
    }

    static void DrawPost(Pen pen)
    {
        pen.In(Wood).Box(0, Bar / 2, 0, 0.3f, Bar + 0.24f, 0.3f, 0.04f);
        pen.In(Brass).Disc(new(-0.15f, Bar, 0), -Vector3.UnitX, 0.1f, 0.05f);
    }

    /// <summary>It lies across the way, from its hinge towards -z.</summary>
    static void DrawBar(Pen pen)
    {
        const int Stripes = 8;
        const float Long = Width + 0.25f;
        for (var i = 0; i < Stripes; i++)
            pen.In(i % 2 == 0 ? Red : White).Box(0, 0, -(i + 0.5f) * Long / Stripes, 0.17f, 0.17f, Long / Stripes, 0.015f);
        pen.In(Black).Box(0, 0, 0.34f, 0.3f, 0.3f, 0.4f, 0.05f);
    }

    /// <summary>A doorbell with a thumb that points up.</summary>
    static void DrawBell(Pen pen)
    {
        pen.Piece("like lamp").In(White).Hoop(new(0, 0.04f, 0), Vector3.UnitY, 1.14f, 0.09f, segments: 36);
        pen.In(Brass).Disc(new(0, -0.2f, 0), Vector3.UnitY, 1.1f, 0.26f, segments: 36);
        pen.In(White).Disc(new(0, 0.06f, 0), Vector3.UnitY, 0.98f, 0.06f, segments: 36);
        var thumb = pen.In(0x2E7FE0, 0.1f).At(0, 0.14f, 0);
        thumb.Box(0.12f, 0, -0.16f, 0.72f, 0.06f, 0.62f, 0.03f);
        thumb.At(new(0.02f, 0, 0.3f), turn: new(0, 14, 0)).Box(0, 0, 0, 0.25f, 0.06f, 0.62f, 0.03f);
        pen.In(0x1D4E96, 0.1f).Box(-0.44f, 0.14f, -0.16f, 0.26f, 0.07f, 0.72f, 0.03f);
    }

    /// <summary>A cushion in the shape of a heart.</summary>
    static void DrawHeart(Pen pen)
    {
        pen.Piece("favourite lamp").In(White).Hoop(new(0, 0.04f, 0), Vector3.UnitY, 1.14f, 0.09f, segments: 36);
        pen.In(Wood).Disc(new(0, -0.2f, 0), Vector3.UnitY, 1.1f, 0.22f, segments: 36);
        var cushion = pen.In(0xE5385A, 0.04f);
        cushion.At(new(0, 0.06f, -0.08f), turn: new(0, 45, 0)).Box(0, 0, 0, 0.96f, 0.22f, 0.96f, 0.08f);
        foreach (var side in new[] { -1, 1 })
            cushion.Disc(new(side * 0.34f, -0.05f, 0.26f), Vector3.UnitY, 0.48f, 0.222f, segments: 24);
        var glass = pen.Piece(HeartGlass);
        glass.In(0xFFFFFF, 0.6f).Dome(new(0, 0.06f, 0), 1.06f, squash: 0.3f, segments: 36);
        glass.Piece("favourite knob").In(Brass).Ball(new(0, 0.42f, 0), 0.12f);
    }
}
