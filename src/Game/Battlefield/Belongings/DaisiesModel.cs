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
            pen.At(default, turn: new(0, 360f * i / Petals, 0)).At(new(0, 0.02f * (i % 3), 0.95f), turn: new(-6 - 5 * Noise.Pick(i, seed), 0, 0)).In(i % 5 == 0 ? Blush : Petal).Blob(default, new(0.24f, 0.05f, 0.72f), fineness: 2, dents: 0.03f, seed: i);
        pen.In(Heart).Shaded(static (place, yellow) => yellow * (0.8f + 0.3f * Noise.Smooth(place * 9))).Dome(default, 0.52f, squash: 0.6f, segments: 20);
    }
}
