using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Two great front teeth, a flat tail, and a leg of wood for lunch. It sits, and leans back to be seen from above.</summary>
sealed class BeaverModel : Model
{
    public const string Tail = "tail", Head = "head";

    /// <summary>In degrees.</summary>
    const float Lean = 44;

    public static readonly Paint Lacquer = new(0xFF5FA8, 0.3f, glow: 0.14f);

    /// <summary>Of its head and of its muzzle, from the middle to the skin, in metres.</summary>
    static readonly Vector3 Skull = new(2.2f, 1.85f, 1.6f), Muzzle = new(1.35f, 0.98f, 0.9f);

    static readonly Paint Fur = new(0xC06A34, 0.02f, glow: 0.2f), Light = new(0xFFE9CC, 0.02f, glow: 0.28f), Belly = new(0xDE8A50, 0.02f, glow: 0.14f), Scales = new(0x5B3A66, 0.2f, glow: 0.1f), Seam = new(0x9A73A8, 0.2f, glow: 0.15f),
        Pink = new(0xFF8FA6, 0.1f, glow: 0.2f), Ink = new(0x2C1A20, 0.5f), Tooth = new(0xFFFDF4, 0.4f, glow: 0.4f), Wood = new(0xF6BE6A, 0.05f, glow: 0.14f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0)).At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)); // z is towards whoever looks, and x to his left
        DrawTail(pen.Piece(Tail, at: new(1.2f, 0.7f, -0.3f)).At(default, turn: new(0, 0, -60)));
        pen.In(Fur).Egg(new(0, 1.3f, 0), new(2, 1.95f, 1.5f), segments: 20);
        pen.In(Belly).Bump(new(0, 1, 0.7f), new(1.35f, 1.45f, 1.15f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(12, (new(1, 0.1f, 0.6f), 0.8f), (new(1.5f, -0.1f, 1.3f), 0.66f));
            side.Along(new(1.65f, 0, 1.9f), new(0.15f, 0.1f, 1)).At(default, turn: new(0, 180, 0)).Paw(0.85f, Fur, Pink);
        });
        DrawLunch(pen.At(new(0, 1.2f, 2.1f), turn: new(0, 0, 6)));
        DrawHead(pen.Piece(Head, at: new(0, 4.4f, 0.3f)).At(default, turn: new(0, -8, 4)));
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

    /// <summary>It holds a piece of a leg like a cob.</summary>
    static void DrawLunch(Pen pen)
    {
        DrawGnawed(pen.Along(default, Vector3.UnitX), thick: 0.62f, half: 1.3f, down: 2.9f, up: 2.9f);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(12, (new(1.3f, 1.4f, -1.6f), 0.62f), (new(2.5f, 0.6f, -0.9f), 0.58f), (new(2.05f, 0.2f, -0.1f), 0.5f));
            side.In(Fur).Egg(new(2, 0.12f, 0.25f), new(0.52f, 0.66f, 0.62f), segments: 18);
        });
    }

    /// <summary>A round piece of wood along y, of which it has left an hourglass around the pen. All in metres.</summary>
    /// <param name="thick">Half as thick as it was.</param>
    /// <param name="half">Half as long as the gnawed part is.</param>
    /// <param name="down">From the pen to its lower end.</param>
    /// <param name="up">From the pen to its upper end.</param>
    public static void DrawGnawed(Pen pen, float thick, float half, float down, float up)
    {
        const float Neck = 0.13f;
        var (cut, core, end) = (0.95f * thick, 0.45f * thick, 0.6f * half);
        pen.In(Lacquer).Lathe(30, Splinters, (cut, -down), (thick, -down), (thick, -half), (core, -end));
        pen.In(Lacquer).Lathe(30, Splinters, (core, end), (thick, half), (thick, up), (cut, up));
        pen.In(Wood).Lathe(20, (0, -down), (cut, -down));
        pen.In(Wood).Lathe(20, static (angle, height) => 1 + 0.12f * MathF.Sin(6 * angle + 9 * height),
            (cut, -half), (0.8f * thick, -0.65f * half), (Neck, -0.07f * half), (Neck, 0.07f * half), (0.8f * thick, 0.65f * half), (cut, half));
        pen.In(Wood).Lathe(20, (cut, up), (0, up));

        // Where the lacquer dips into the wood, it ends in points.
        float Splinters(float angle, float height) => MathF.Abs(height) < half ? 1 + 0.4f * MathF.Sin(6 * angle) : 1;
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 26);
        var muzzle = pen.At(0, -0.8f, 1.2f);
        muzzle.In(Light).Egg(default, Muzzle, segments: 26);
        muzzle.In(Ink).Bump(new(0, 0.6f, 0.68f), new(0.46f, 0.32f, 0.32f));
        muzzle.Laugh(Muzzle, half: 0.95f, height: 0, deep: 0.78f);
        pen.OnBothSides(static side =>
        {
            side.In(Tooth).Box(new(0.25f, -1.1f, 2.08f), new(0.46f, 0.66f, 0.26f), chamfer: 0.1f);
            side.OnFront(Skull, 1.75f, -0.2f).In(Pink).Dome(default, 0.4f, squash: 0.3f);
            side.In(Fur).Egg(new(1.6f, 1.5f, -0.1f), new(0.6f, 0.6f, 0.4f), segments: 16);
            side.In(Pink).Bump(new(1.6f, 1.5f, 0.14f), new(0.36f, 0.36f, 0.22f), segments: 12);
        });
        foreach (var eye in new[] { -0.85f, 0.85f })
            pen.Along(new(eye, 0.62f, 1), new(-0.6f, 0.12f, 1)).Eye(0.84f, pupil: 54, segments: 24);
    }
}
