namespace Game.Battle.Arenas.WindowBox;

/// <summary>Out of a hill of earth seven metres wide, in a raincoat, it looks at the viewer through its glasses.</summary>
sealed class MoleModel : Model
{
    public const string Head = "head";

    /// <summary>How much larger it is than drawn.</summary>
    const float Size = 1.3f;

    static readonly Paint Fur = new(0xA68EDC, 0.05f, glow: 0.1f), Muzzle = new(0xF3E2F6, 0.05f, glow: 0.15f), Pink = new(0xFF8FA8, 0.2f, glow: 0.15f), Earth = new(0x9A6440, 0), Hole = new(0x4A2E20, 0),
        Coat = new(0xFFC81E, 0.2f, glow: 0.12f), Seam = new(0xF09A10, 0.2f), Rim = new(0x2FC4CC, 0.3f, glow: 0.1f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x221E2A, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0));
        DrawHill(pen);
        pen = pen.At(default, scale: Size);
        pen.In(Coat).Bolster(26, (new(0, 0, -0.2f), 1.85f), (new(0, 1.9f, 0), 1.7f));
        pen.In(Coat).Bolster(16, (new(-1.3f, 1.7f, 0.4f), 0.6f), (new(-2.2f, 1.5f, 1.1f), 0.62f));
        pen.In(Seam).Hoop(new(-2.35f, 1.47f, 1.22f), new(-0.9f, -0.2f, 0.7f), 0.6f, 0.12f);
        DrawHand(pen.At(new(-2.65f, 1.5f, 1.75f), turn: new(25, -35, 0)));
        pen.In(Coat).Bolster(16, (new(1.3f, 1.7f, 0.4f), 0.6f), (new(2.1f, 1.9f, 0.8f), 0.6f), (new(2.4f, 2.7f, 0.8f), 0.58f));
        pen.In(Seam).Hoop(new(2.44f, 2.85f, 0.8f), new(0.3f, 1, 0), 0.6f, 0.12f);
        DrawHand(pen.At(new(2.6f, 3.5f, 0.8f), turn: new(0, 0, -14), scale: 0.9f).At(default, turn: new(-115, 0, 0)));
        DrawHead(pen.Piece(Head, at: new(0, 3.1f, 0.5f)).At(default, scale: Size));
    }

    /// <summary>What it has thrown up lies round it in clods.</summary>
    static void DrawHill(Pen pen)
    {
        const int Clods = 15;
        pen.In(Hole).Lathe(30, (3.2f, 0), (2.8f, 0.55f), (0, 0.55f));
        for (var i = 0; i < Clods; i++)
        {
            var (pick, way) = (Noise.Pick(i, 5), MathF.SinCos(MathF.Tau * i / Clods));
            var (size, far) = (0.72f + 0.35f * pick, 2.85f + 0.25f * pick);
            pen.In(new Paint(Earth.Color * (0.9f + 0.3f * Noise.Pick(i, 8)), 0)).Blob(new(far * way.Sin, 0.35f, far * way.Cos), new(size, 0.85f * size, size), dents: 0.22f, seed: i);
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
        pen.In(Fur).Egg(default, new(2.1f, 1.9f, 1.8f), segments: 40);
        pen.In(Muzzle).Egg(new(0, -0.75f, 1.35f), new(1.15f, 0.75f, 0.95f), segments: 28);
        pen.In(Pink).Egg(new(0, -0.35f, 2.3f), new(0.56f, 0.44f, 0.42f), segments: 24);
        pen.In(Black).Tube(0.08f, [.. from i in Enumerable.Range(-4, 9) let way = MathF.SinCos(i * 0.24f) select new Vector3(0.7f * way.Sin, -0.5f - 0.6f * way.Cos, 2.2f - 0.006f * i * i)]);
        pen.OnBothSides(static side =>
        {
            side.In(White).Box(0.15f, -1.3f, 2.12f, 0.28f, 0.4f, 0.16f, 0.05f);
            side.In(Pink).Egg(new(1.5f, -0.5f, 1.05f), new(0.36f, 0.26f, 0.2f), segments: 16);
            var glass = side.Along(new(0.74f, 0.3f, 1.54f), new(0.18f, 0.05f, 1));
            glass.In(White).Dome(new(0, 0.1f, 0), 0.62f, squash: 0.5f, segments: 28);
            glass.In(Rim).Hoop(new(0, 0.16f, 0), Vector3.UnitY, 0.66f, 0.1f, segments: 32);
            side.In(Black).Ball(new(0.68f, 0.28f, 1.76f), 0.37f, segments: 20);
            side.In(White).Ball(new(0.8f, 0.44f, 2.06f), 0.12f, segments: 10);
        });
        DrawHat(pen.At(new(0, 1.42f, -0.1f), turn: new(4, 0, -5)));
    }

    /// <summary>Against rain: its brim is long behind.</summary>
    static void DrawHat(Pen pen)
    {
        pen.In(Coat).Lathe(36, (1.62f, -0.1f), (1.55f, 0.5f), (1.3f, 1.05f), (0.8f, 1.4f), (0, 1.5f));
        pen.In(Seam).Hoop(new(0, 0.14f, 0), Vector3.UnitY, 1.62f, 0.12f, segments: 36);
        pen.In(Coat).Lathe(36, static (angle, _) => 1 - 0.08f * MathF.Sin(angle), (1.5f, -0.12f), (2.5f, -0.34f), (2.6f, -0.22f), (2.5f, -0.1f), (1.5f, 0.12f));
    }
}
