namespace Game.Battlefield.Belongings;

/// <summary>Chequered linen, eleven metres long. One of its corners has turned over.</summary>
sealed class TeaTowelModel : Model
{
    /// <summary>Squares, metres of each, and how many the corner takes.</summary>
    const int Columns = 9, Rows = 7, Fold = 3;
    const float Square = 1.25f;

    static readonly Color Linen = Color.Hex(0xF3EAD6), Dyed = Color.Hex(0x3E8494);

    protected override Baking Baking => Baking.Scenery with { Rays = 8 };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.03f, 0), turn: new(0, -16, 0));
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
            {
                var colour = Color.Lerp(Linen, Dyed, (column % 2 + row % 2) * 0.46f);
                if (column + row >= Fold)
                    DrawSquare(pen.In(new Paint(colour, 0)), column, row, PlaceOf);
                else
                {
                    var isCut = column + row == Fold - 1;
                    DrawSquare(pen.In(new Paint(Color.Lerp(colour, Linen, 0.35f), 0)), column, row, Turned, isCut);
                    if (isCut)
                        DrawHalf(pen.In(new Paint(colour, 0)), column, row);
                }
            }
    }

    /// <summary>It never lies quite flat, nor quite straight.</summary>
    static Vector3 PlaceOf(int column, int row) => new Vector3(column - Columns / 2f, 0, row - Rows / 2f) * Square
        + new Vector3(Noise.Pick(column / 2, row) - 0.5f, 0.3f * Noise.Pick(column, row), Noise.Pick(row / 2, column) - 0.5f) * 0.22f;

    /// <summary>The same on the corner that has turned over.</summary>
    static Vector3 Turned(int column, int row) => PlaceOf(Fold - row, Fold - column) + new Vector3(0, column + row < Fold ? 0.16f : 0.02f, 0);

    static void DrawSquare(Pen pen, int column, int row, Func<int, int, Vector3> place, bool isCut = false)
    {
        var (a, b, c, d) = (place(column, row), place(column + 1, row), place(column + 1, row + 1), place(column, row + 1));
        Draw(pen, a, b, d);
        if (!isCut)
            Draw(pen, b, c, d);
    }

    static void DrawHalf(Pen pen, int column, int row) => Draw(pen, PlaceOf(column + 1, row), PlaceOf(column + 1, row + 1), PlaceOf(column, row + 1));

    static void Draw(Pen pen, Vector3 a, Vector3 b, Vector3 c)
    {
        var up = Vector3.Cross(c - a, b - a);
        if (up.Y < 0)
            (b, c, up) = (c, b, -up);
        up = Vector3.Lerp(up.Normalised(), Vector3.UnitY, 0.5f);
        pen.Triangle(pen.Corner(a, up), pen.Corner(b, up), pen.Corner(c, up));
    }
}
