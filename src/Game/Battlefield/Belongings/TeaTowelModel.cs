/*
 * Draws a chequered cloth as a grid of squares, each made of smaller quads that follow the waves.
 * Draw picks a square's colour, DrawSquare builds its mesh, and DrawCorner places one corner and
 * its normal. HeightAt drives both the shape and the shading; its waves add up to at most 0.5
 * either way, so it stays between 0 and High, and dividing by High gives a share from 0 to 1.
 */
namespace Game.Battlefield.Belongings;

/// <summary>Chequered linen, eleven metres long. It lies in soft waves.</summary>
sealed class TeaTowelModel : Model
{
    /// <summary>Squares, metres of each, and how many smaller ones make it soft.</summary>
    const int Columns = 9, Rows = 7, Grain = 2;
    const float Square = 1.25f;

    static readonly Color Linen = Color.Hex(0xF3EAD6), Dyed = Color.Hex(0x3E8494), Valley = Color.Hex(0x6F8FA6);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.03f, 0), turn: new(0, -16, 0));
        // Even column and row give plain linen, one of them odd 0.46 of the dye, both odd 0.92:
        // three tones, as in woven checks.
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                DrawSquare(pen.In(new Paint(Color.Lerp(Linen, Dyed, (column % 2 + row % 2) * 0.46f), 0)).Shaded(static (place, cloth) => Color.Lerp(Color.Lerp(cloth, Valley, 0.4f), cloth * 1.06f, HeightAt(place.X, place.Z) / High)), column, row);
    }

    static void DrawSquare(Pen pen, int column, int row)
    {
        // Squares share no corners, so colours meet sharply. Neighbours work out the same places
        // along their common edge, so no gap opens.
        var corners = new int[Grain + 1, Grain + 1];
        for (var i = 0; i <= Grain; i++)
            for (var j = 0; j <= Grain; j++)
                corners[i, j] = DrawCorner(pen, (column + (float)i / Grain - Columns / 2f) * Square, (row + (float)j / Grain - Rows / 2f) * Square);
        for (var i = 0; i < Grain; i++)
            for (var j = 0; j < Grain; j++)
                pen.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
    }

    /// <summary>It never lies quite straight.</summary>
    static int DrawCorner(Pen pen, float x, float z)
    {
        const float Near = 0.1f;
        // Height gained per metre along x and z, measured 0.1 to either side. The normal below
        // leans against it.
        var slope = new Vector2(HeightAt(x + Near, z) - HeightAt(x - Near, z), HeightAt(x, z + Near) - HeightAt(x, z - Near)) / (2 * Near);
        return pen.Corner(new(x + 0.28f * MathF.Sin(0.7f * z + 1), HeightAt(x, z), z + 0.34f * MathF.Sin(0.55f * x)), Vector3.Normalize(new(-slope.X, 1, -slope.Y)));
    }

    /// <summary>Of its highest waves, in metres.</summary>
    const float High = 0.3f;

    /// <summary>Two waves run across each other.</summary>
    static float HeightAt(float x, float z) => High * (0.5f + 0.32f * MathF.Sin(0.95f * x + 0.6f * z) + 0.18f * MathF.Sin(1.1f * z - 0.5f * x + 2));
}
