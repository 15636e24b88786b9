namespace Game.Battlefield.Props;

/// <summary>A ring on four legs, a board behind, and a ball that has fallen through. The net is no part of it, for it moves.</summary>
public sealed class HoopModel : Model
{
    /// <summary>Of the ring over the ground, and of the ring itself, in metres.</summary>
    public const float Height = 1.75f, Radius = 0.66f;

    /// <summary>How far the net hangs down, in metres.</summary>
    public const float Depth = 1.3f;

    /// <summary>Of the ball that lies below, in metres.</summary>
    const float Ball = 0.42f;

    /// <summary>The middle of the board behind the ring, and its size, in metres.</summary>
    public static readonly Vector3 Board = new(0, Height + 0.72f, -Radius - 0.2f), BoardSize = new(2, 1.36f, 0.1f);

    static readonly Paint Steel = new(0x6D7B8C, 0.5f), Orange = new(0xF26B21, 0.35f), White = new(0xFAF6EC, 0.12f), Red = new(0xD8412F, 0.2f),
        Leather = new(0xF07A24, 0.15f), Seam = new(0x2A1C16, 0.1f);

    /// <summary>Where the frame stands on the ground.</summary>
    public static IEnumerable<Vector3> Feet => from x in new[] { -1, 1 } from z in new[] { -1, 1 } select new Vector3(x, 0, z) * (Radius * 0.78f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        foreach (var foot in Feet)
            pen.In(Orange).Rod(foot, foot * 0.94f + new Vector3(0, Height, 0), 0.05f);
        pen.In(Orange).Hoop(new(0, Height, 0), Vector3.UnitY, Radius + 0.08f, 0.09f, segments: 36);
        DrawBoard(pen.At(Board));
        pen.In(Leather).Ball(new(0, Ball, 0), Ball, segments: 24); // somebody has thrown well
        foreach (var axis in new[] { Vector3.UnitX, Vector3.UnitZ })
            pen.In(Seam).Hoop(new(0, Ball, 0), axis, Ball, 0.02f, segments: 24);
    }

    /// <summary>White, with the square that one aims at.</summary>
    static void DrawBoard(Pen pen)
    {
        const float Frame = 0.13f, Line = 0.1f;
        var (width, height, depth) = (BoardSize.X, BoardSize.Y, BoardSize.Z);
        pen.In(Orange).Box(0, 0, 0, width, height, depth * 0.6f, 0.02f);
        pen.In(White).Box(0, 0, 0, width - 2 * Frame, height - 2 * Frame, depth, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Red).Box(side * 0.36f, -0.2f, 0, Line, 0.58f, depth + 0.04f, 0);
            pen.In(Red).Box(0, -0.2f + side * 0.25f, 0, 0.8f, Line, depth + 0.04f, 0);
            pen.In(Steel).Rod(new(side * Radius * 0.7f, -Board.Y + Height, 0.3f), new(side * Radius * 0.7f, -height / 2 + Frame, 0), 0.04f);
        }
    }
}
