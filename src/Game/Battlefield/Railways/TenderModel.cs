/*
 * Draws a box of boards with brass along two sides, and heaps sixteen lumps of coal in it.
 */
namespace Game.Battlefield.Railways;

/// <summary>A box of coal behind the turret of a tank that feeds an engine.</summary>
sealed class TenderModel : Model
{
    static readonly Paint Board = new(0x2F4A45, 0.3f), Brass = new(0xE8B23E, 0.6f);
    static readonly Paint[] Coal = [new(0x25272C, 0.45f), new(0x31343B, 0.5f), new(0x1C1D21, 0.4f)];

    protected override void Draw(Pen pen)
    {
        var box = pen.At(0, 0.66f, -0.98f);
        // Each pass uses the sign twice: across for a side, and lengthwise for an end.
        foreach (var side in new[] { -1, 1 })
        {
            box.In(Board).Box(side * 0.68f, 0.16f, 0, 0.07f, 0.42f, 0.74f);
            box.In(Board).Box(0, 0.16f, side * 0.35f, 1.4f, 0.42f, 0.07f);
            box.In(Brass).Box(side * 0.68f, 0.38f, 0, 0.09f, 0.05f, 0.78f, 0.01f);
        }
        // Four rows of four: lump 6 is in column 2, row 1, at X 0.16 and Z -0.08.
        for (var i = 0; i < 16; i++)
            box.In(Coal[i % 3]).Blob(new((i % 4 - 1.5f) * 0.32f, 0.24f + 0.1f * Noise.Pick(i, 3), (i / 4 - 1.5f) * 0.16f), new Vector3(0.17f, 0.14f, 0.14f), fineness: 1, dents: 0.3f, seed: i);
    }
}
