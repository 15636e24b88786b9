namespace Game.Battle.Chapters.E8;

/// <summary>A stone of ivory with dots on both sides. It stands on its foot, and falls ahead.</summary>
/// <param name="isFirst">Whether it is the one to push: it is red, and somebody has a finger at it already.</param>
sealed class DominoModel(int upper, int lower, bool isFirst = false) : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 2.1f, Width = 1.25f, Thickness = 0.32f;

    static readonly Paint Ivory = new(0xFFF4DC, 0.35f, glow: 0.3f), Red = new(0xF0403A, 0.35f, glow: 0.2f), Brass = new(0xE0B04C, 0.6f);

    /// <summary>Each number has a colour of its own. None is red, as the first stone is.</summary>
    static readonly Paint[] Inks = [.. new uint[] { 0, 0xE8389C, 0x1C86EC, 0x1FA850, 0xF07C10, 0x7C40DC, 0x0C8CB4 }.Select(static color => new Paint(color, 0.3f, glow: 0.25f))];

    /// <summary>Where the dots of a number lie, in the grid of three by three.</summary>
    static readonly string[] Dots = ["", "4", "08", "048", "0268", "02468", "035268"];

    protected override void Draw(Pen pen) => DrawStone(pen, upper, lower, isFirst);

    /// <param name="pen">Under the middle of its foot.</param>
    public static void DrawStone(Pen pen, int upper, int lower, bool isFirst = false, int segments = 10)
    {
        pen.In(isFirst ? Red : Ivory).Box(0, Height / 2, 0, Width, Height, Thickness, 0.07f);
        foreach (var side in new[] { -1, 1 })
            DrawFace(pen.At(new(0, 0, side * (Thickness / 2 + 0.004f)), turn: new(0, side > 0 ? 180 : 0, 0)), upper, lower, isFirst ? Ivory : null, segments);
    }

    /// <summary>Draws the numbers alone, for whoever looks along z, as writing is.</summary>
    /// <param name="dots">Their colour, if it isn't that of the number.</param>
    public static void DrawFace(Pen pen, int upper, int lower, Paint? dots = null, int segments = 10)
    {
        pen.In(Brass).Box(0, Height / 2, 0, Width * 0.8f, 0.035f, 0.012f, 0);
        foreach (var (number, middle) in new[] { (upper, Height * 0.74f), (lower, Height * 0.26f) })
            foreach (var dot in Dots[number])
                pen.In(dots ?? Inks[number]).Disc(new((dot - '0') % 3 * 0.32f - 0.32f, middle + (dot - '0') / 3 * 0.3f - 0.3f, 0), -Vector3.UnitZ, 0.13f, 0.012f, segments);
    }
}
