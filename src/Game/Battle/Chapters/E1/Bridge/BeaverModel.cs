using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Two great front teeth, a flat tail, and a log that it eats like corn on the cob. It sits, and leans back to be seen from above.</summary>
sealed class BeaverModel : Model
{
    public const string Tail = "tail", Head = "head";

    /// <summary>In degrees.</summary>
    const float Lean = 44;

    /// <summary>Where its teeth are in the log, and where each chip hangs in the air.</summary>
    public static readonly Vector3 Bite = new(0, 2.5f, 2.5f);
    public static readonly Vector3[] Chips = [new(-4, 4.9f, 1.4f), new(2.1f, 7.4f, 1), new(-4.3f, 7.2f, 1)];

    /// <summary>Of its head and of its muzzle, from the middle to the skin, in metres.</summary>
    static readonly Vector3 Skull = new(2.3f, 1.9f, 1.6f), Muzzle = new(1.6f, 1.12f, 1);

    static readonly Paint Fur = new(0xD2722F, 0.02f, glow: 0.2f), Light = new(0xFFE9CC, 0.02f, glow: 0.28f), Belly = new(0xA8501F, 0.02f, glow: 0.1f),
        Scales = new(0x5B3A66, 0.2f, glow: 0.1f), Seam = new(0x9A73A8, 0.2f, glow: 0.15f),
        Pink = new(0xFF8FA6, 0.1f, glow: 0.2f), Ink = new(0x2C1A20, 0.5f), Tooth = new(0xFFFDF4, 0.4f, glow: 0.4f), Wood = new(0xFFCE82, 0.05f, glow: 0.25f), Bark = new(0x5C3D2C, 0.05f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    public static string Chip(int index) => $"chip {index}";

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0)).At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)); // z is towards whoever looks, and x to his left
        DrawTail(pen.Piece(Tail, at: new(1.2f, 0.7f, -0.3f)).At(default, turn: new(0, 0, -58)));
        pen.In(Fur).Egg(new(0, 1.1f, 0), new(2.1f, 2, 1.5f), segments: 20);
        pen.In(Belly).Bump(new(0, 0.8f, 0.7f), new(1.45f, 1.45f, 1.15f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(12, (new(1, -0.1f, 0.6f), 0.8f), (new(1.5f, -0.3f, 1.3f), 0.66f));
            side.Along(new(1.65f, -0.2f, 1.9f), new(0.15f, 0.1f, 1)).At(default, turn: new(0, 180, 0)).Paw(0.85f, Fur, Pink);
        });
        DrawLog(pen.Along(Bite, Vector3.UnitX));
        pen.OnBothSides(DrawArm);
        DrawHead(pen.Piece(Head, at: new(0, 4.4f, 0.3f)));
        for (var i = 0; i < Chips.Length; i++)
            DrawChip(pen.Piece(Chip(i), at: Chips[i]).At(default, turn: new(0, 0, 30 + 75 * i)));
    }

    /// <summary>A paddle along y, with a net of seams.</summary>
    static void DrawTail(Pen pen)
    {
        var half = new Vector3(1.55f, 2.3f, 0.4f);
        pen = pen.At(0, 3.3f, 0);
        pen.In(Scales).Egg(default, half, segments: 24);
        foreach (var slant in new[] { -1, 1 })
            for (var seam = -2; seam <= 2; seam++)
            {
                var (middle, along) = (new Vector2(0, 0.85f * seam), new Vector2(0.7f, 0.7f * slant));
                Vector3[] way = [.. from step in Enumerable.Range(-7, 15) let point = middle + 0.3f * step * along
                    where point.X * point.X / (half.X * half.X) + point.Y * point.Y / (half.Y * half.Y) < 0.9f select half.Front(point.X, point.Y)];
                pen.In(Seam).Taper(0.09f, 0.09f, 5, way);
            }
    }

    /// <summary>Along y, with the pen in its middle, where it is gnawed to an hourglass with the marks of teeth.</summary>
    static void DrawLog(Pen pen)
    {
        const float Thick = 1.02f, End = 3, Gnawed = 1.7f, Neck = 0.2f, Mark = 0.09f;
        const int Marks = 8; // from the middle to the bark, each second one deep
        var gnawed = from mark in Enumerable.Range(-Marks, 2 * Marks + 1)
                     let share = MathF.Abs((float)mark / Marks)
                     select (float.Lerp(Neck, Thick, MathF.Pow(share, 1.2f)) - (mark % 2 == 0 ? 0 : Mark), Gnawed * mark / Marks);
        pen.In(Wood).Lathe(20, [(0, -End), (Thick, -End), .. gnawed, (Thick, End), (0, End)]);
        foreach (var middle in new[] { -1, 1 })
            pen.At(0, middle * (End + Gnawed) / 2, 0).In(Bark).Lathe(36, static (angle, _) => 1.07f + 0.05f * MathF.Sin(9 * angle), (Thick, (Gnawed - End) / 2), (Thick, (End - Gnawed) / 2));
    }

    /// <summary>It holds an end of the log.</summary>
    static void DrawArm(Pen pen)
    {
        var hand = Bite + new Vector3(2.95f, -0.1f, 0.1f);
        pen.In(Fur).Bolster(10, (new(1.4f, 1.7f, 0.1f), 0.7f), (new(2.5f, 0.7f, 0.7f), 0.64f), (hand, 0.6f));
        pen.In(Fur).Egg(hand, new(0.62f, 0.95f, 0.95f), segments: 12);
        foreach (var up in new[] { -0.55f, 0, 0.55f })
            pen.In(Fur).Bolster(8, (hand + new Vector3(0, up, 0.75f), 0.34f), (hand + new Vector3(-0.7f, 0.9f * up, 1.02f), 0.3f));
    }

    /// <summary>A wedge with some bark on its back.</summary>
    static void DrawChip(Pen pen)
    {
        pen.In(Wood).Box(default, new(1.3f, 0.5f, 0.24f), chamfer: 0.08f, topWidth: 0.6f);
        pen.In(Bark).Box(new(0, -0.3f, 0), new(1.34f, 0.14f, 0.28f), chamfer: 0.05f);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 26);
        var muzzle = pen.At(0, -0.72f, 1.15f);
        muzzle.In(Light).Egg(default, Muzzle, segments: 26);
        muzzle.In(Ink).Bump(new(0, 0.74f, 0.74f), new(0.5f, 0.34f, 0.32f));
        muzzle.Laugh(Muzzle, half: 1.25f, height: 0.1f, deep: 0.95f);
        pen.OnBothSides(static side =>
        {
            side.In(Tooth).Box(new(0.29f, -1.08f, 2.16f), new(0.54f, 0.86f, 0.28f), chamfer: 0.1f);
            side.OnFront(Skull, 1.85f, -0.15f).In(Pink).Dome(default, 0.4f, squash: 0.3f);
            side.In(Fur).Egg(new(1.65f, 1.55f, -0.1f), new(0.62f, 0.62f, 0.4f), segments: 14);
            side.In(Pink).Bump(new(1.65f, 1.55f, 0.14f), new(0.38f, 0.38f, 0.22f), segments: 12);
        });
        foreach (var eye in new[] { -0.88f, 0.88f })
            pen.Along(new(eye, 0.72f, 1), new(-0.5f, 0.1f, 1)).Eye(0.88f, pupil: 52, segments: 26);
    }
}
