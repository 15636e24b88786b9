/*
 * Draws a rake on its back, tines up, and a heap of leaves in front of it. Handle, socket and head
 * overlap, so that no joint shows. DrawHeap works around its own pen, so the heap can be moved as
 * a whole.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

sealed class SandRakeModel : Model
{
    static readonly Paint Green = new(0x3F9A62, 0.35f), Wood = new(0xD2A468, 0.15f);
    static readonly uint[] Leaves = [0xE0983A, 0xEDB850, 0xC9763A, 0xD9A648];

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Rod(new(0, 0.34f, -4), new(0, 0.42f, 2.6f), 0.3f, segments: 16);
        pen.In(Wood).Ball(new(0, 0.34f, -4), 0.38f);
        pen.In(Green).Rod(new(0, 0.42f, 1.7f), new(0, 0.45f, 3), 0.42f, segments: 16);
        pen.In(Green).Box(0, 0.35f, 3.2f, 4.4f, 0.6f, 0.55f, 0.12f);
        // Seven tines, from -1.92 to 1.92: with half their width they end at 2.09, just within the
        // head's 2.2.
        for (var i = -3; i <= 3; i++)
            pen.In(Green).Box(i * 0.64f, 1.2f, 3.2f, 0.34f, 1.5f, 0.36f, 0.08f, topWidth: 0.6f, topDepth: 0.6f);
        DrawHeap(pen.At(-0.2f, 0, 5.4f));
    }

    /// <summary>What somebody has raked together.</summary>
    static void DrawHeap(Pen pen)
    {
        const float Wide = 2.4f, Deep = 1.5f, High = 0.75f;
        // A core a tenth smaller than the heap, so that no ground shows between the leaves.
        pen.In(new Paint(Leaves[2], 0)).Blob(default, new(Wide * 0.9f, High * 0.9f, Deep * 0.9f), fineness: 2, dents: 0.1f);
        for (var i = 0; i < 90; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            // The root spreads the leaves evenly over the area, as each turns 2.4 radians on from
            // the last. Leaf 20 is halfway out, leaf 80 at the rim.
            var far = MathF.Sqrt(i / 80f); // the last ones lie beside it
            // Heights follow a dome: leaf 20 lies at 0.04 + 0.75 * 0.87 = 0.69. Beyond the rim the
            // root would get a negative number and give NaN, hence the Max.
            var place = new Vector3(cosine * far * Wide, 0.04f + High * MathF.Sqrt(MathF.Max(0, 1 - far * far)), sine * far * Deep);
            // Each leaf first spins about its own middle and is then tilted down and outwards,
            // from flat in the middle to 40 degrees at the rim. In one turn, the spin would mix
            // with the slope.
            pen.At(place, turn: new(40 * far * sine, 0, -40 * far * cosine)).At(default, turn: new(0, 360 * Noise.Pick(i), 0))
                .In(new Paint(Leaves[i % Leaves.Length], 0)).Sheet(0.62f, 0.4f, square: 1);
        }
    }
}
