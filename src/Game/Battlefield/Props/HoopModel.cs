namespace Game.Battlefield.Props;

/// <summary>The wire frame of a wastepaper basket with a ring on it, a board behind, and what has fallen in. The net is no part of it, for it moves.</summary>
public sealed class HoopModel : Model
{
    /// <summary>Of the ring over the ground, and of the ring itself, in metres.</summary>
    public const float Height = 1.75f, Radius = 0.66f;

    /// <summary>How far the net hangs down, in metres.</summary>
    public const float Depth = 1.3f;

    /// <summary>The middle of the board behind the ring, and its size, in metres.</summary>
    public static readonly Vector3 Board = new(0, Height + 0.72f, -Radius - 0.2f), BoardSize = new(2, 1.36f, 0.1f);

    static readonly Paint Steel = new(0x6D7B8C, 0.5f), Orange = new(0xF26B21, 0.35f), White = new(0xFAF6EC, 0.12f), Red = new(0xD8412F, 0.2f), Paper = new(0xF6F1E2, 0.03f);

    /// <summary>Where the frame stands on the ground.</summary>
    public static IEnumerable<Vector3> Feet => from x in new[] { -1, 1 } from z in new[] { -1, 1 } select new Vector3(x, 0, z) * (Radius * 0.78f);

    protected override void Draw(Pen pen)
    {
        foreach (var foot in Feet)
        {
            pen.In(Steel).Rod(foot, foot * 0.94f + new Vector3(0, Height, 0), 0.045f);
            pen.In(Red).Ball(foot + new Vector3(0, 0.05f, 0), 0.1f, segments: 10);
        }
        pen.In(Steel).Hoop(new(0, 0.12f, 0), Vector3.UnitY, Radius * 1.08f, 0.035f, segments: 28);
        pen.In(Orange).Hoop(new(0, Height, 0), Vector3.UnitY, Radius + 0.03f, 0.055f, segments: 36);
        DrawBoard(pen.At(Board));
        for (var i = 0; i < 5; i++) // somebody has thrown well
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            pen.In(Paper).Blob(new(0.3f * cosine * (i > 0 ? 1 : 0), 0.16f + (i == 0 ? 0.2f : 0), 0.3f * sine), new Vector3(0.19f), fineness: 2, dents: 0.5f, dentSize: 3.5f, seed: i);
        }
    }

    /// <summary>Of wire, so that whoever looks from behind sees the ring.</summary>
    static void DrawBoard(Pen pen)
    {
        const float Frame = 0.08f, Mesh = 0.17f, Wire = 0.014f;
        var (width, height, depth) = (BoardSize.X, BoardSize.Y, BoardSize.Z);
        for (var x = Mesh - width / 2; x < width / 2; x += Mesh)
            pen.In(White).Box(x, 0, 0, Wire * 2, height, Wire * 2, 0);
        for (var y = Mesh - height / 2; y < height / 2; y += Mesh)
            pen.In(White).Box(0, y, 0, width, Wire * 2, Wire * 2, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Orange).Box(side * (width - Frame) / 2, 0, 0, Frame, height + 0.02f, depth, 0.02f);
            pen.In(Orange).Box(0, side * (height - Frame) / 2, 0, width, Frame, depth, 0.02f);
            pen.In(Red).Box(side * 0.36f, -0.2f, 0, Frame, 0.58f, Frame, 0); // the square that one aims at
            pen.In(Red).Box(0, -0.2f + side * 0.25f, 0, 0.8f, Frame, Frame, 0);
            pen.In(Steel).Rod(new(side * Radius * 0.7f, -Board.Y + Height, 0.3f), new(side * Radius * 0.7f, -height / 2 + Frame, 0), 0.04f);
        }
    }
}
