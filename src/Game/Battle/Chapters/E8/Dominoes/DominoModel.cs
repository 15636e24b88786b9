namespace Game.Battle.Chapters.E8;

/// <summary>A stone in one colour like a sweet, with white dots on both sides. It stands on its foot, and falls ahead.</summary>
/// <param name="color">As <c>0xRRGGBB</c>.</param>
/// <param name="scale">How many times as large as others it is.</param>
sealed class DominoModel(int upper, int lower, uint color, float scale = 1) : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 2.6f, Width = 1.55f, Thickness = 0.5f;

    /// <summary>From one dot to the next, in metres.</summary>
    const float Grid = 0.4f;

    static readonly Paint White = new(0xFFFFFF, 0.3f, glow: 0.6f);

    /// <summary>Where the dots of a number lie, in the grid of three by three.</summary>
    static readonly string[] Dots = ["", "4", "08", "048", "0268", "02468", "035268"];

    protected override Baking Baking => Baking.Toy with { Darkest = 0.6f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: scale);
        pen.In(new Paint(color, 0.35f, glow: 0.42f)).Box(0, Height / 2, 0, Width, Height, Thickness, 0.1f);
        foreach (var turn in new[] { 0, 180 })
            DrawFace(pen.In(White).At(default, turn: new(0, turn, 0)).At(0, Height / 2, -Thickness / 2));
    }

    void DrawFace(Pen pen)
    {
        pen.Box(0, 0, 0, Width * 0.8f, 0.06f, 0.03f, 0);
        foreach (var (number, middle) in new[] { (upper, Height / 4), (lower, -Height / 4) })
            foreach (var dot in Dots[number])
                pen.Along(new((dot - '0') % 3 * Grid - Grid, middle + (dot - '0') / 3 * Grid - Grid, -0.015f), -Vector3.UnitZ).Lathe(20, (0.17f, 0), (0, 0));
    }
}
