/*
 * Draws the lorry from plain solids with its nose towards +z, the way in which SupplyLorry drives
 * it off. Body, cab and wheels go straight to the pen, while the key and the coins become pieces
 * of their own. SupplyLorry looks up "key" by that name in each frame to turn it, so the name must
 * stay the same in both.
 */
namespace Game.Garage.Supplies;

/// <summary>A wind-up lorry of tin that carries coins: the part "coins". Its key is the part "key".</summary>
sealed class SupplyLorryModel : Model
{
    static readonly Paint Red = new(0xE8452F, 0.4f), Cream = new(0xFFF3DC, 0.3f), Tyre = new(0x2A2C33, 0.1f), Brass = new(0xE3AE45, 0.6f),
        Glass = new(0x9FD6F2, 0.8f), Lamp = new(0xFFF0A8, 0.5f, glow: 0.6f), Gold = new(0xFFC93A, 0.7f);

    protected override void Draw(Pen pen)
    {
        pen.In(Red).Box(0, 0.22f, -0.05f, 0.62f, 0.1f, 1.3f, 0.03f);
        pen.In(Red).Box(0, 0.5f, 0.46f, 0.6f, 0.48f, 0.36f, 0.07f);
        pen.In(Cream).Box(0, 0.76f, 0.44f, 0.62f, 0.06f, 0.4f, 0.03f);
        pen.In(Red).Box(0, 0.36f, 0.72f, 0.5f, 0.2f, 0.22f, 0.05f);
        pen.In(Glass).Box(0, 0.6f, 0.635f, 0.46f, 0.2f, 0.03f, 0.01f);
        // The sign mirrors what is drawn in pairs: at 0.27 a wheel lies at x = -0.27 and 0.27, and
        // its axis points outwards on both sides.
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Glass).Box(side * 0.3f, 0.6f, 0.46f, 0.02f, 0.18f, 0.22f, 0.01f);
            pen.In(Lamp).Disc(new(side * 0.17f, 0.38f, 0.82f), Vector3.UnitZ, 0.06f, 0.03f);
            pen.In(Cream).Box(side * 0.3f, 0.4f, -0.3f, 0.04f, 0.26f, 0.92f, 0.015f);
            foreach (var z in new[] { -0.45f, 0.55f })
            {
                pen.In(Tyre).Disc(new(side * 0.27f, 0.16f, z), new(side, 0, 0), 0.16f, 0.11f, segments: 20);
                pen.In(Brass).Disc(new(side * 0.38f, 0.16f, z), new(side, 0, 0), 0.07f, 0.015f);
            }
        }
        foreach (var z in new[] { 0.14f, -0.74f })
            pen.In(Cream).Box(0, 0.4f, z, 0.62f, 0.26f, 0.04f, 0.015f);
        var key = pen.Piece("key", at: new(0.31f, 0.62f, 0.2f), turn: new(0, 90, 0)).In(Brass);
        key.Rod(default, new(0, 0, 0.14f), 0.025f);
        foreach (var side in new[] { -1, 1 })
            key.Hoop(new(side * 0.09f, 0, 0.2f), Vector3.UnitZ, 0.07f, 0.025f);
        var coins = pen.Piece("coins").In(Gold);
        // A turn of 2.4 radians, about the golden angle, keeps the coins from lining up in rows.
        for (var i = 0; i < 26; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            // The root spreads them evenly over the area. Coin 0 lies in the middle at height
            // 0.54, and coin 25 has a reach of 0.98 and lies near 0.34, which makes a heap.
            var reach = MathF.Sqrt(i / 26f);
            coins.Disc(new(cosine * reach * 0.22f, 0.34f + 0.2f * (1 - reach), -0.3f + sine * reach * 0.36f), Vector3.Normalize(new(cosine * 0.4f, 1, sine * 0.4f)), 0.09f, 0.025f, segments: 14);
        }
    }
}
