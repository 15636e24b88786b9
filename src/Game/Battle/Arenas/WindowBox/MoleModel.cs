namespace Game.Battle.Arenas.WindowBox;

/// <summary>Out of a hill of earth seven metres wide, it looks at the viewer through its goggles.</summary>
sealed class MoleModel : Model
{
    public const string Head = "head";

    static readonly Paint Fur = new(0x75619E, 0.1f), Muzzle = new(0xD9C4E6, 0.1f), Pink = new(0xFF8FA0, 0.3f, glow: 0.08f), Earth = new(0x6B432A, 0), Hole = new(0x3A2318, 0), Strap = new(0x3C3048, 0.2f),
        Rim = new(0xFFB62E, 0.5f), White = new(0xFFFFFF, 0.5f, glow: 0.25f), Black = new(0x221E2A, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0));
        DrawHill(pen);
        pen.In(Fur).Bolster(26, (new(0, 0, -0.2f), 1.9f), (new(0, 1.9f, 0), 1.75f));
        pen.OnBothSides(static side => side.In(Fur).Bolster(14, (new(1.3f, 1.6f, 0.4f), 0.6f), (new(2.1f, 1.7f, 1.2f), 0.5f)));
        DrawHand(pen.At(new(-2.3f, 1.4f, 1.9f), turn: new(20, -25, 0)));
        pen.In(Fur).Bolster(14, (new(2, 1.7f, 1), 0.5f), (new(2.75f, 2.7f, 0.8f), 0.45f));
        DrawHand(pen.At(new(2.95f, 3.4f, 0.7f), turn: new(0, 0, -22)).At(default, turn: new(-115, 0, 0)));
        DrawHead(pen.Piece(Head, at: new(0, 3.2f, 0.5f)));
    }

    /// <summary>What it has thrown up lies round it in clods.</summary>
    static void DrawHill(Pen pen)
    {
        const int Clods = 15;
        pen.In(Hole).Lathe(30, (3, 0), (2.6f, 0.55f), (0, 0.55f));
        for (var i = 0; i < Clods; i++)
        {
            var (pick, way) = (Noise.Pick(i, 5), MathF.SinCos(MathF.Tau * i / Clods));
            var (size, far) = (0.72f + 0.35f * pick, 2.6f + 0.3f * pick);
            pen.In(new Paint(Earth.Color * (0.9f + 0.3f * Noise.Pick(i, 8)), 0)).Blob(new(far * way.Sin, 0.35f, far * way.Cos), new(size, 0.85f * size, size), dents: 0.22f, seed: i);
            if (i % 3 == 0)
                pen.In(Earth).Blob(new(3.7f * way.Sin, 0.1f, 3.7f * way.Cos), new(0.34f), fineness: 1, dents: 0.2f, seed: i);
        }
    }

    /// <summary>A shovel with four fingers, palm up.</summary>
    static void DrawHand(Pen pen)
    {
        pen.In(Pink).Blob(default, new(0.72f, 0.32f, 0.66f), 3, dents: 0);
        for (var finger = 0; finger < 4; finger++)
        {
            var way = MathF.SinCos(0.5f * (finger - 1.5f));
            pen.In(Pink).Bolster(10, (new(0.5f * way.Sin, 0, 0.4f * way.Cos), 0.2f), (new(1.15f * way.Sin, 0, 1.05f * way.Cos), 0.17f));
        }
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, new(2.1f, 1.95f, 1.9f), segments: 44);
        pen.In(Muzzle).Blob(new(0, -0.72f, 1.45f), new(1.12f, 0.78f, 0.9f), 3, dents: 0);
        pen.In(Pink).Blob(new(0, -0.3f, 2.35f), new(0.56f, 0.44f, 0.42f), 3, dents: 0);
        pen.In(Black).Tube(0.08f, [.. from i in Enumerable.Range(-4, 9) let way = MathF.SinCos(i * 0.24f) select new Vector3(0.7f * way.Sin, -0.5f - 0.6f * way.Cos, 2.1f - 0.022f * i * i)]);
        pen.In(White).Box(0, -1.32f, 1.98f, 0.5f, 0.4f, 0.16f, 0.05f);
        pen.In(Strap).Hoop(new(0, 0.62f, 0), Vector3.UnitY, 1.92f, 0.18f, segments: 40);
        pen.OnBothSides(static side =>
        {
            var glass = side.Along(new(0.82f, 0.62f, 1.55f), new(0.22f, 0.1f, 1));
            glass.In(Rim).Lathe(32, (0.86f, -0.3f), (0.9f, 0.2f), (0.8f, 0.32f), (0.68f, 0.2f));
            glass.In(White).Dome(new(0, 0.1f, 0), 0.7f, squash: 0.45f, segments: 28);
            side.In(Black).Ball(new(0.78f, 0.6f, 1.82f), 0.36f, segments: 20);
            side.In(White).Ball(new(0.9f, 0.76f, 2.12f), 0.1f, segments: 10);
        });
    }
}
