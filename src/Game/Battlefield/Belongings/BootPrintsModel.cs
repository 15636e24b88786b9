namespace Game.Battlefield.Belongings;

/// <summary>Steps of eight and a half metres: a tank has room between the left ones and the right ones.</summary>
sealed class BootPrintsModel : Model
{
    const int Steps = 4;
    const float Stride = 8.5f, Apart = 2.9f;

    static readonly Paint Shade = new(0x5C8CC8, 0), Floor = new(0x8CB4E4, 0), Tread = new(0xF0F7FF, 0);

    /// <summary>Half as wide as the boot is, from its tip to the waist, and from there to the end of the heel; in metres.</summary>
    static readonly (float Ahead, float Half)[] Sole = [(3.4f, 0.35f), (3.2f, 0.8f), (2.7f, 1.15f), (1.9f, 1.35f), (1, 1.3f), (0.1f, 1), (-0.6f, 0.85f)],
        Heel = [(-1, 0.85f), (-1.4f, 1), (-2.3f, 1), (-2.8f, 0.8f), (-3.1f, 0.4f)];

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 16, 0));
        for (var i = 0; i < Steps; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            var boot = pen.At(new(side * Apart, 0.03f, (i - 0.8f) * Stride), turn: new(0, side * 7, 0));
            Print(boot.In(Shade), margin: 0.1f);
            Print(boot.At(0.1f, 0.015f, -0.12f).In(Floor));
            for (var ahead = 2.6f; ahead > -2.8f; ahead -= 0.8f)
                if (ahead is > -0.4f or < -1.2f)
                    Fill(boot.At(0.1f, 0.03f, -0.12f).In(Tread), [(ahead + 0.14f, 0.75f), (ahead - 0.14f, 0.75f)], 0);
        }
    }

    /// <summary>Of one that points along z, in one colour.</summary>
    /// <param name="margin">By how much wider it is than the boot, in metres.</param>
    public static void Print(Pen pen, float margin = 0)
    {
        foreach (var part in new[] { Sole, Heel })
            Fill(pen, part, margin);
    }

    static void Fill(Pen pen, (float Ahead, float Half)[] shape, float margin)
    {
        for (var i = 0; i + 1 < shape.Length; i++)
            pen.Quad(Corner(shape[i], -1), Corner(shape[i + 1], -1), Corner(shape[i + 1], 1), Corner(shape[i], 1));

        int Corner((float Ahead, float Half) row, int side) => pen.Corner(new(side * (row.Half + margin), 0, row.Ahead), Vector3.UnitY);
    }
}
