using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>A great chequered cloth with scallops, spread out over the studs where the roads meet.</summary>
sealed class PicnicClothModel : Model
{
    /// <summary>Squares, and metres of each. Their numbers are odd, so that both ends look the same.</summary>
    const int Columns = 9, Rows = 7;
    const float Square = 2.2f;

    static readonly Vector3 Turn = new(0, -10, 0);

    /// <summary>By how many of the two dyed threads cross there.</summary>
    static readonly Paint[] Threads = [new(0xFFF8EA, 0, glow: 0.25f), new(0x90D6F8, 0, glow: 0.15f), new(0x4FB8EE, 0, glow: 0.1f)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    /// <summary>Whether it hides all that lies so near to a place, in metres from its middle.</summary>
    public static bool Hides(Vector3 place, float reach) =>
        Vector3.Abs(Vector3.Transform(place, Quaternion.Conjugate(Space.Turn(Turn)))) is var way && way.X + reach < Columns * Square / 2 && way.Z + reach < Rows * Square / 2;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.07f, 0), turn: Turn);
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
            {
                var square = pen.At((column - (Columns - 1) / 2f) * Square, 0.01f, (row - (Rows - 1) / 2f) * Square);
                square.In(Threads[column % 2 + row % 2]).Sheet(Square, Square, Square);
                if (column is 0 or Columns - 1 || row is 0 or Rows - 1)
                    DrawScallops(square.At(0, -0.01f, 0).In(Threads[0]), column == 0 ? -1 : column == Columns - 1 ? 1 : 0, row == 0 ? -1 : row == Rows - 1 ? 1 : 0);
            }
    }

    /// <summary>Two on each side of a square that is at the hem.</summary>
    static void DrawScallops(Pen pen, int x, int z)
    {
        foreach (var along in new[] { -Square / 4, Square / 4 })
        {
            if (x != 0)
                pen.At(x * Square / 2, 0, along).Round(Square / 4, square: Square, around: 20);
            if (z != 0)
                pen.At(along, 0, z * Square / 2).Round(Square / 4, square: Square, around: 20);
        }
    }
}
