namespace Game.Battlefield.Belongings;

sealed class DaisiesModel : Model
{
    static readonly Paint Stalk = new(0x6E9A45, 0.05f), Leaf = new(0x5F8F3E, 0.05f), Petal = new(0xFBF6EA, 0.05f), Blush = new(0xF0B8B4, 0.05f), Heart = new(0xF2BE32, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1.5f };

    protected override void Draw(Pen pen)
    {
        foreach (var (x, z, height, tilt, turn) in new[] { (0f, 0f, 4.2f, 24, 150), (2f, -1.1f, 3.1f, 30, 100), (-1.5f, -1.8f, 2.4f, 20, 210) })
        {
            var head = new Vector3(x * 1.25f, height, z - 0.5f);
            pen.In(Stalk).Taper(0.17f, 0.12f, 8, new(x, 0, z), new(x * 1.02f, height * 0.5f, z + 0.1f), head);
            DrawHead(pen.At(head, turn: new(tilt, turn, 0), scale: 0.7f + height * 0.09f), turn);
        }
        for (var i = 0; i < 9; i++)
            pen.At(default, turn: new(0, 40 * i, 0)).At(new(0, 0.2f, 1.3f + 0.4f * (i % 2)), turn: new(-14, 0, 0)).In(Leaf).Blob(default, new(0.5f, 0.09f, 1.1f), fineness: 2, dents: 0.05f, seed: i);
    }

    static void DrawHead(Pen pen, int seed)
    {
        const int Petals = 15;
        for (var i = 0; i < Petals; i++)
            DrawPetal(pen.At(default, turn: new(0, 360f * i / Petals, 0)).At(new(0, 0.02f * (i % 3), 0.95f), turn: new(-6 - 5 * Noise.Pick(i, seed), 0, 0)).In(i % 5 == 0 ? Blush : Petal));
        pen.In(Heart).Shaded(static (place, yellow) => yellow * (0.8f + 0.3f * Noise.Smooth(place * 9))).Dome(default, 0.52f, squash: 0.6f, segments: 20);
    }

    /// <summary>One sees it from above only: it is a sheet whose sides look outward, as if it were round.</summary>
    static void DrawPetal(Pen pen)
    {
        const int Steps = 6;
        const float Width = 0.24f, Length = 0.72f; // metres from its middle
        var last = (Left: 0, Middle: 0, Right: 0);
        for (var step = 0; step <= Steps; step++)
        {
            var (broad, far) = MathF.SinCos(MathF.PI * step / Steps);
            var next = (Left: Corner(-1), Middle: Corner(0), Right: Corner(1));
            if (step > 0)
            {
                pen.Quad(last.Left, last.Middle, next.Middle, next.Left);
                pen.Quad(last.Middle, last.Right, next.Right, next.Middle);
            }
            last = next;

            int Corner(int side) => pen.Corner(new(side * Width * broad, side == 0 ? 0.05f * broad : 0, -Length * far), Vector3.Normalize(new(0.7f * side, 1, -0.4f * far)));
        }
    }
}
