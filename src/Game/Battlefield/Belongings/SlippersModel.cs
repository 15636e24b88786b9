/*
 * Builds a pair of slippers from soft half-balls. Draw places the two at slightly different turns
 * and depths, so that they look kicked off, and DrawSlipper does the same work for both. Each part
 * goes through Lump, which scales a dome of radius one and then moves it, so sizes are measured
 * from a part's middle.
 */
namespace Game.Battlefield.Belongings;

sealed class SlippersModel : Model
{
    static readonly Paint Fur = new(0xFFEFD6, 0, glow: 0.16f), Lining = new(0xF2A9B4, 0), Inside = new(0xC9788A, 0), Black = new(0x2A2028, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.15f };

    protected override void Draw(Pen pen)
    {
        DrawSlipper(pen.At(new(-1.45f, 0, -0.2f), turn: new(0, 10, 0)));
        DrawSlipper(pen.At(new(1.45f, 0, 0.3f), turn: new(0, -7, 0)));
    }

    /// <summary>Its toes are where its face is, and look back. The ears lie on it.</summary>
    static void DrawSlipper(Pen pen)
    {
        Lump(pen.In(Fur), new(0, 0, 0.9f), new(1.05f, 0.75f, 1.6f), 24); // the heel
        // Its top is at 0.42 + 0.5 = 0.92, above the heel's 0.75, so it shows through the fur as a
        // lining.
        Lump(pen.In(Inside), new(0, 0.42f, 0.85f), new(0.74f, 0.5f, 1.2f), 20);
        Lump(pen.In(Fur), new(0, 0, -1.05f), new(1.25f, 1.45f, 1.4f), 36);
        foreach (var side in new[] { -1, 1 })
        {
            var ear = pen.At(new(side * 0.62f, 1, 0.15f), turn: new(-8, side * 16, 0));
            Lump(ear.In(Fur), default, new(0.36f, 0.3f, 1.15f), 22);
            // It reaches 0.34 above the ear's origin and the fur 0.3: sink it by more than 0.04
            // and its top vanishes.
            Lump(ear.In(Lining), new(0, 0.12f, -0.05f), new(0.2f, 0.22f, 0.85f), 18);
            Lump(pen.In(Black), new(side * 0.45f, 1.15f, -1.45f), new(0.15f, 0.2f, 0.17f), 18);
            Lump(pen.In(Lining), new(side * 0.72f, 0.84f, -1.75f), new(0.22f, 0.18f, 0.17f), 16);
        }
        Lump(pen.In(Lining), new(0, 1, -1.85f), new(0.2f, 0.2f, 0.14f), 16);
    }

    /// <summary>Something soft, of which one sees the upper half.</summary>
    static void Lump(Pen pen, Vector3 middle, Vector3 size, int segments) =>
        pen.At(Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(middle)).Dome(default, 1, segments: segments);
}
