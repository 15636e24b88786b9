/*
 * Draws a fixed stand and two moving pieces, with Y up and the front towards negative Z. The
 * barrel starts at the origin, and a second pen on its top draws the till and makes the pieces.
 * Till looks these up by name each frame and shifts them from where they were placed here, so
 * names and places must fit its distances.
 */
namespace Game.Garage.Store;

/// <summary>A brass till on a barrel, with a crate below that only high windows show. Its part "drawer" comes out, and "flag" jumps up when somebody has paid.</summary>
sealed class TillModel : Model
{
    /// <summary>Metres: the barrel's height, and the till's size.</summary>
    const float Barrel = 0.7f, Width = 0.62f, Depth = 0.46f;

    static readonly Paint Red = new(0xD93F2B, 0.45f), Brass = new(0xF0B04A, 0.5f), Cream = new(0xFFF1D6, 0.3f), Wood = new(0xA86F3E, 0.05f), Iron = new(0x5D6577, 0.4f), Dark = new(0x2A2438, 0.3f);

    protected override void Draw(Pen pen)
    {
        // The noise changes far faster around the barrel than up it, which gives upright streaks.
        pen.In(Wood).Shaded(static (at, wood) => wood * (0.85f + 0.2f * Noise.Rough(new(MathF.Atan2(at.X, at.Z) * 5, at.Y, 2))))
            .Lathe(28, (0.27f, 0), (0.33f, 0.2f), (0.345f, 0.35f), (0.33f, 0.5f), (0.28f, Barrel), (0, Barrel));
        // Each box is 0.32 high at steps of 0.34, so gaps of 0.02 part them; the last ends at
        // -1.35.
        for (var i = 0; i < 4; i++)
            pen.In(Wood).Box(0, -0.17f - i * 0.34f, 0, 0.8f, 0.32f, 0.8f, 0.02f);
        foreach (var height in new[] { 0.12f, 0.56f })
            pen.In(Iron).Lathe(28, (0.32f, height), (0.337f, height + 0.01f), (0.342f, height + 0.05f), (0.32f, height + 0.06f));

        var till = pen.At(0, Barrel, 0);
        till.In(Brass).Box(0, 0.015f, 0, Width + 0.05f, 0.03f, Depth + 0.05f, 0.012f);
        till.In(Red).Box(0, 0.1f, 0, Width, 0.15f, Depth, 0.025f);
        till.In(Red).Prism([new(-Depth / 2 + 0.02f, 0.17f), new(Depth / 2, 0.17f), new(Depth / 2, 0.5f), new(0.08f, 0.5f), new(-0.02f, 0.4f)], static _ => Width / 2 - 0.02f, 0.025f);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 5; column++)
            {
                // Each row sits higher and further back, along the slope of the case.
                var key = new Vector3((column - 2) * 0.1f, 0.225f + row * 0.062f, -0.205f + row * 0.058f);
                till.In(Iron).Rod(key, key + new Vector3(0, 0.035f, -0.03f), 0.011f);
                till.In(column == 2 ? Brass : Cream).Disc(key + new Vector3(0, 0.035f, -0.03f), new(0, 1, -0.8f), 0.034f, 0.014f, segments: 12);
            }
        till.In(Brass).Box(0, 0.56f, 0.13f, Width - 0.1f, 0.14f, 0.16f, 0.025f);
        till.In(Dark).Box(0, 0.56f, 0.046f, Width - 0.2f, 0.085f, 0.02f, 0.008f);
        till.In(Brass).Rod(new(-Width / 2, 0.3f, 0.05f), new(-Width / 2 - 0.07f, 0.3f, 0.05f), 0.02f);
        till.In(Brass).Rod(new(-Width / 2 - 0.07f, 0.3f, 0.05f), new(-Width / 2 - 0.07f, 0.42f, -0.02f), 0.016f);
        till.In(Cream).Ball(new(-Width / 2 - 0.07f, 0.43f, -0.03f), 0.034f);

        // The tray reaches 0.26 back from the front, so when Till pulls it 0.2 out, the last 0.06
        // stays inside.
        var drawer = till.Piece("drawer", at: new(0, 0.1f, -Depth / 2));
        drawer.In(Brass).Box(0, 0, -0.006f, Width - 0.08f, 0.1f, 0.03f, 0.012f);
        drawer.In(Dark).Box(0, -0.03f, 0.13f, Width - 0.12f, 0.03f, 0.26f, 0.006f);
        drawer.In(Iron).Ball(new(0, 0, -0.03f), 0.024f);
        // Whole division makes two rows of four: coin 5 lies at x -0.06, z 0.17.
        for (var i = 0; i < 8; i++)
            drawer.In(new Paint(0xFFC232, 0.5f)).Disc(new((i % 4 - 1.5f) * 0.12f, -0.012f, 0.07f + i / 4 * 0.1f), new(0.2f - i % 3 * 0.2f, 1, 0), 0.045f, 0.02f, segments: 12);

        // At rest its top is at 0.625, just under the housing's 0.63; raised by 0.19, its lower
        // edge clears that at 0.645.
        var flag = till.Piece("flag", at: new(0, 0.54f, 0.13f));
        flag.In(Cream).Box(0, 0, 0, 0.24f, 0.17f, 0.02f, 0.008f);
        flag.In(new Paint(0x31AE4C, 0.3f)).Disc(new(0, 0.02f, -0.01f), -Vector3.UnitZ, 0.055f, 0.012f);
    }
}
