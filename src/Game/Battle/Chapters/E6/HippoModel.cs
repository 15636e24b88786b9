using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A hippo in a shower cap sits on the floor. It holds its sponge up, and leans back, for one looks down on it.</summary>
sealed class HippoModel : Model
{
    /// <summary>Without the hand that holds the sponge, in metres.</summary>
    public static readonly Vector3 Size = new(6.5f, 4.5f, 6.5f);

    const float Lean = 40;

    /// <summary>The middle of its muzzle, seen from its neck, and how far that reaches from there, in metres.</summary>
    static readonly Vector3 Muzzle = new(0, 0.5f, 0.85f), Snout = new(2.05f, 1.1f, 1.3f);

    static readonly Paint Skin = new(0xA880F0, 0.15f, glow: 0.1f), Light = new(0xD8BCFF, 0.12f, glow: 0.14f), Belly = new(0xC29CF8, 0.1f, glow: 0.1f), Pink = new(0xFF86B0, 0.1f, glow: 0.12f),
        Dark = new(0x3A2050, 0.4f), White = new(0xFFFFFF, 0.25f, glow: 0.25f), Nostril = new(0x8458B8, 0.1f), Cap = new(0xFFD43A, 0.25f, glow: 0.3f), Sponge = new(0xFF9A34, 0, glow: 0.12f),
        Hole = new(0xC8641A, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var hippo = pen.At(new(0, 0, -1.4f), turn: new(0, 180, 0), scale: 1.15f);
        hippo.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(12, (new(0.9f, 0.75f, 0.1f), 0.85f), (new(1.5f, 0.75f, 1.3f), 0.74f));
            DrawFoot(side.At(new(1.6f, 1, 1.85f), turn: new(38, 14, 0)));
        });
        DrawBody(hippo.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <param name="pen">In its middle. Its sole looks along y.</param>
    static void DrawFoot(Pen pen)
    {
        pen.In(Skin).Egg(default, new(0.9f, 0.5f, 0.9f), segments: 18);
        pen.In(Light).Egg(new(0, 0.28f, 0.14f), new(0.52f, 0.3f, 0.46f), segments: 12);
        foreach (var toe in new[] { -1, 0, 1 })
            pen.In(White).Egg(new(0.5f * toe, 0.3f, -0.62f + 0.14f * toe * toe), new(0.2f, 0.18f, 0.17f), segments: 8);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.1f, 0), new(1.95f, 1.75f, 1.4f), segments: 20);
        pen.In(Belly).Egg(new(0, 0.95f, 0.42f), new(1.4f, 1.4f, 1.16f), segments: 20);
        DrawSponge(pen.At(new(3.3f, 3.3f, 1.1f), turn: new(0, 0, -14)));
        pen.In(Skin).Bolster(12, (new(1.3f, 1.8f, 0.3f), 0.62f), (new(2.5f, 1.5f, 0.9f), 0.56f), (new(3.1f, 2.4f, 1.5f), 0.58f));
        foreach (var finger in new[] { -1, 0, 1 })
            pen.In(White).Egg(new(3.15f + 0.38f * finger, 2.85f - 0.08f * finger * finger, 1.85f), new(0.18f, 0.2f, 0.18f), segments: 8);
        pen.In(Skin).Bolster(12, (new(-1.3f, 1.8f, 0.3f), 0.62f), (new(-2.3f, 1, 0.9f), 0.56f), (new(-1.4f, 0.7f, 1.75f), 0.55f));
        DrawHead(pen.At(new(0, 2.6f, 0.15f), turn: new(0, 10, -6)));
    }

    static void DrawSponge(Pen pen)
    {
        pen.In(Sponge).Box(default, new(2.2f, 1.5f, 1), 0.24f);
        foreach (var (x, y, radius) in new[] { (-0.75f, 0.4f, 0.17f), (-0.25f, 0.1f, 0.12f), (0.3f, 0.45f, 0.15f), (0.8f, 0.1f, 0.17f), (0.75f, -0.45f, 0.12f), (-0.8f, -0.3f, 0.14f) })
            pen.In(Hole).Disc(new(x, y, 0.49f), Vector3.UnitZ, radius, 0.03f, segments: 12);
        foreach (var (x, radius) in new[] { (-0.7f, 0.45f), (0, 0.62f), (0.75f, 0.4f) })
            pen.In(White).Ball(new(x, 0.85f, 0.1f), radius, segments: 14);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, 0), new(1.5f, 1.35f, 1.2f), segments: 18);
        pen.In(Light).Egg(Muzzle, Snout, segments: 28);
        pen.In(Dark).Tube(0.08f, [.. from i in Enumerable.Range(-5, 11) select OnMuzzle(0.27f * i, 0.05f + 0.022f * i * i)]);
        pen.OnBothSides(static side =>
        {
            side.In(White).Box(OnMuzzle(0.5f, -0.13f), new(0.46f, 0.5f, 0.22f), 0.1f);
            side.In(Pink).Egg(OnMuzzle(1.5f, 0.62f), new(0.3f, 0.24f, 0.2f), segments: 14);
            side.In(Light).Egg(new(0.6f, 1.38f, 1.5f), new(0.34f, 0.24f, 0.32f), segments: 12);
            side.In(Nostril).Egg(new(0.62f, 1.38f, 1.74f), new(0.13f, 0.14f, 0.12f), segments: 8);
            side.In(Skin).Egg(new(1.6f, 1.85f, -0.1f), new(0.5f, 0.52f, 0.24f), segments: 16);
            side.In(Pink).Egg(new(1.62f, 1.85f, 0.08f), new(0.3f, 0.32f, 0.14f), segments: 12);
        });
        foreach (var eye in new[] { -0.66f, 0.66f })
            pen.At(new(eye, 2.15f, 0.85f), turn: new(90, 0, 0)).At(default, turn: new(0, 180, 0)).Eye(0.6f);
        DrawCap(pen.Along(new(0, 2.5f, -0.4f), new(0, 1, -0.42f)));
    }

    /// <summary>It is full of air, and has a frill.</summary>
    /// <param name="pen">In the middle of its rim.</param>
    static void DrawCap(Pen pen)
    {
        var middle = new Vector3(0, 0.5f, 0);
        pen.In(White).Lathe(36, static (angle, _) => 1 + 0.05f * MathF.Sin(9 * angle), (1.1f, -0.05f), (1.6f, -0.12f), (1.68f, 0.08f), (1.2f, 0.22f));
        pen.In(Cap).Egg(middle, new(1.7f, 1.25f, 1.6f), segments: 28);
        for (var i = 0; i < 9; i++)
        {
            var (side, up) = (MathF.SinCos(i * 0.7f), i % 2 == 0 ? 0.3f : 0.95f);
            var way = new Vector3(side.Cos, up, side.Sin).Normalised();
            pen.Along(middle + way * new Vector3(1.69f, 1.24f, 1.59f), way).In(White).Dome(default, 0.26f, squash: 0.2f, segments: 10);
        }
    }

    static Vector3 OnMuzzle(float x, float y) =>
        Muzzle + new Vector3(x, y - Muzzle.Y, Snout.Z * MathF.Sqrt(Math.Max(0, 1 - MathF.Pow(x / Snout.X, 2) - MathF.Pow((y - Muzzle.Y) / Snout.Y, 2))));
}
