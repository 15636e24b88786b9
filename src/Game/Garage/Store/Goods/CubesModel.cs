/*
 * Draws one large cube, or smaller ones in two rows, where Draw hands each cube a pen with its
 * place, turn and size, and Cube draws around its own middle at size 1.
 */
namespace Game.Garage.Store.Goods;

/// <summary>The cubes that hide in levels, one or a little wall of them.</summary>
sealed class CubesModel(int count) : Model
{
    static readonly Paint Glass = new(0x9A6BF2, gloss: 0.8f, glow: 0.14f), Edge = new(0xC9A8FF, gloss: 0.7f, glow: 0.2f);

    protected override void Draw(Pen pen)
    {
        var (size, first) = (count == 1 ? 0.52f : 0.34f, (count + 1) / 2);
        for (var i = 0; i < count; i++)
        {
            var (row, inRow) = i < first ? (0, first) : (1, count - first);
            // Of 5 cubes, first is 3, so cube 3 is in row 1 with inRow 2 and gets column 3 - 3 -
            // 0.5 = -0.5: the upper pair is centred over the lower three.
            var column = i - row * first - (inRow - 1) / 2f;
            Cube(pen.At(new Vector3(column * size * 1.12f, size / 2 + row * size, 0), new(0, i * 47 % 30 - 15, 0), size));
        }
    }

    static void Cube(Pen pen)
    {
        pen.In(Glass).Box(default, new(1), 0.1f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Edge).Box(0, 0, side * 0.49f, 0.56f, 0.56f, 0.06f, 0.05f);
            pen.In(Edge).Box(side * 0.49f, 0, 0, 0.06f, 0.56f, 0.56f, 0.05f);
        }
        pen.In(Edge).Box(0, 0.49f, 0, 0.56f, 0.06f, 0.56f, 0.05f);
    }
}
