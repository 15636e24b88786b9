/*
 * Draws the floor, then both walls of each pair with a flap and a star, and at last ten rockets.
 * Size is a constant of its own, which FireworksBox takes for the barrel's size; it doesn't follow
 * when the cardboard or the rockets change.
 */
namespace Game.Battlefield.Props;

/// <summary>An open box of cardboard with a star on it, and rockets that look out.</summary>
public sealed class FireworksBoxModel : Model
{
    /// <summary>Metres, with the rockets.</summary>
    public static readonly Vector3 Size = new(1, 1.15f, 0.85f);

    const float Width = 1, Depth = 0.82f, Height = 0.68f, Board = 0.05f;

    static readonly Paint Night = new(0x2B3F8C, 0.08f), Inside = new(0xC9A06A, 0), Star = new(0xFFD23E, 0.1f, glow: 0.15f), Stick = new(0xE8C998, 0.05f), White = new(0xFFF6E2, 0.1f);
    static readonly Paint[] Shells = [new(0xE2432F, 0.25f), new(0x38A3D9, 0.25f), new(0xF2B632, 0.25f), new(0x4FAE5A, 0.25f), new(0xA45BC8, 0.25f)];

    protected override void Draw(Pen pen)
    {
        pen.In(Inside).Box(0, 0.05f, 0, Width - Board, 0.1f, Depth - Board, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Night).Box(side * (Width - Board) / 2, Height / 2, 0, Board, Height, Depth, 0.015f);
            pen.In(Night).Box(0, Height / 2, side * (Depth - Board) / 2, Width, Height, Board, 0.015f);
            pen.At(new(side * (Width / 2 + 0.11f), Height - 0.06f, 0), turn: new(0, 0, side * -28)).In(Night).Box(0, 0, 0, 0.26f, 0.03f, Depth - 0.04f, 0.01f); // a lid hangs open
            // Opposite turns let y point outwards on both sides; the star begins 0.006 clear of
            // the cardboard.
            var face = pen.At(new(0, Height / 2, side * (Depth / 2 + 0.006f)), turn: new(side * 90, 0, 0));
            face.In(Star).Convex(0, Points(0)); // two triangles make a star of six
            face.In(Star).Convex(0, Points(60));
        }
        // Two rows of five: i % 5 is the column, i / 5, in whole numbers, the row. They lean up to
        // 12 degrees along the row and 8 across. The colours run 0, 3, 1, 4, 2 and then 1, 4, 2,
        // 0, 3, so each row has all five and no two in a column match.
        for (var i = 0; i < 10; i++)
            Rocket(pen.At(new((i % 5 - 2) * 0.17f, 0, (i / 5 - 0.5f) * 0.34f), turn: new((i / 5 - 0.5f) * 16, i * 40, (2 - i % 5) * 6)),
                Shells[(i * 3 + i / 5) % Shells.Length], 0.06f * Noise.Pick(i, 3));
    }

    /// <summary>
    /// Gives the six corners of a flat three-sided prism, 0.012 thick; a turn of 60 degrees puts
    /// its points between those of the first.
    /// </summary>
    static Vector3[] Points(float turn) =>
    [
        .. from corner in new[] { 0, 120, 240 } from height in new[] { 0, 0.012f }
           let angle = float.DegreesToRadians(corner + turn)
           select new Vector3(0.27f * MathF.Sin(angle), height, 0.27f * MathF.Cos(angle)),
    ];

    static void Rocket(Pen pen, Paint shell, float higher)
    {
        var foot = 0.6f + higher;
        // Starts at 0.05, inside the floor, so it never seems to hover; at 0.07 to the side it
        // touches the shell.
        pen.In(Stick).Box(0.07f, foot / 2 + 0.05f, 0, 0.03f, foot, 0.03f, 0);
        pen.In(shell).Rod(new(0, foot - 0.1f, 0), new(0, foot + 0.28f, 0), 0.07f, segments: 9);
        // Slightly wider than the shell, or the band would vanish in it.
        pen.In(White).Rod(new(0, foot + 0.05f, 0), new(0, foot + 0.11f, 0), 0.074f, segments: 9);
        pen.In(shell).Lathe(9, (0.1f, foot + 0.28f), (0, foot + 0.46f));
    }
}
