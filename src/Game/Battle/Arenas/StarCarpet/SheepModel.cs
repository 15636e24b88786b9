namespace Game.Battle.Arenas.StarCarpet;

/// <summary>A plush sheep in a nightcap, as tall as a house beside a toy. It sits on the moon and holds a star, and leans back, for one looks down on it.</summary>
sealed class SheepModel : Model
{
    const float Lean = 42;

    static readonly Paint Wool = new(0xFFFBF0, 0, glow: 0.1f), Face = new(0x564660, 0.1f), Muzzle = new(0x7A6684, 0.1f), Pink = new(0xF59AA8, 0.1f), Cap = new(0x2FA79A, 0.1f), Star = new(0xFFC93C, 0.2f, glow: 0.45f), Moon = new(0xFFD75E, 0.1f, glow: 0.3f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x241C2C, 0.6f);

    /// <summary>Where locks stand out of its wool, as shares of the way round it and up.</summary>
    static readonly (float Around, float Up)[] Locks = [.. from i in Enumerable.Range(0, 44) select (i * 0.618f, (i + 0.5f) / 22 - 1)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var sheep = pen.At(new(0, 0, 0.6f), turn: new(0, 180, 0), scale: 1.13f).At(new(0, 1.7f, 0), turn: new(-Lean, 0, 0));
        DrawMoon(sheep.At(new(0, 2.5f, -0.3f), turn: new(0, 0, -10)));
        DrawBody(sheep);
    }

    /// <summary>A crescent with both horns up, around the pen.</summary>
    static void DrawMoon(Pen pen) => pen.In(Moon).Bolster(24,
    [
        .. from i in Enumerable.Range(0, 15)
           let way = MathF.SinCos(float.DegreesToRadians(float.Lerp(-205, 25, i / 14f)))
           select (new Vector3(way.Cos, way.Sin, 0) * 3.4f, 0.12f + 1.1f * MathF.Sin(MathF.PI * i / 14)),
    ]);

    static void DrawBody(Pen pen)
    {
        DrawWool(pen.At(0, 1.7f, -0.1f), new(1.85f, 1.75f, 1.3f), lockSize: 0.56f);
        pen.OnBothSides(static side =>
        {
            side.In(Face).Bolster(14, (new(1.5f, 2.5f, 0.5f), 0.42f), (new(1.75f, 1.9f, 1.35f), 0.4f), (new(0.95f, 1.6f, 1.85f), 0.38f));
            side.In(Face).Bolster(16, (new(0.75f, 0.3f, 0.9f), 0.55f), (new(1.1f, 0.2f, 1.9f), 0.5f), (new(1.35f, -0.75f, 2.3f), 0.42f));
            side.In(Pink).Blob(new(1.38f, -1.13f, 2.4f), new(0.46f, 0.24f, 0.48f), 2, dents: 0);
        });
        DrawStar(pen.At(new(0, 1.65f, 2), turn: new(0, 0, 8)), 1.25f);
        DrawHead(pen.At(new(0, 4.1f, 0.35f), turn: new(0, 0, -6)));
    }

    static void DrawWool(Pen pen, Vector3 size, float lockSize)
    {
        pen.In(Wool).Blob(default, size, 3, dents: 0);
        foreach (var (around, up) in Locks)
        {
            var (way, wide) = (MathF.SinCos(around * MathF.Tau), MathF.Sqrt(1 - up * up));
            pen.In(Wool).Ball(new Vector3(way.Cos * wide, up, way.Sin * wide) * size, lockSize, segments: 14);
        }
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Face).Blob(default, new(1.12f, 1.25f, 0.95f), 3, dents: 0);
        pen.In(Muzzle).Blob(new(0, -0.62f, 0.55f), new(0.78f, 0.6f, 0.6f), 3, dents: 0);
        pen.In(Pink).Blob(new(0, -0.4f, 1.12f), new(0.26f, 0.17f, 0.14f), 2, dents: 0);
        pen.In(Dark).Tube(0.05f, [.. from i in Enumerable.Range(-3, 7) select new Vector3(0.11f * i, -0.9f + 0.02f * i * i, 1.12f - 0.012f * i * i)]);
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.45f, 0.2f, 0.7f), 0.4f, segments: 20);
            side.In(Dark).Ball(new(0.42f, 0.16f, 0.95f), 0.23f, segments: 16);
            side.In(White).Ball(new(0.5f, 0.27f, 1.14f), 0.07f, segments: 8);
            side.In(Face).Bolster(14, (new(1, 0.35f, 0), 0.3f), (new(1.65f, 0.2f, 0.1f), 0.4f), (new(2.15f, -0.15f, 0.15f), 0.26f));
            side.In(Pink).Blob(new(1.72f, 0.08f, 0.42f), new(0.42f, 0.2f, 0.12f), 2, dents: 0);
        });
        for (var i = 0; i < 11; i++)
            if (MathF.SinCos(i * MathF.Tau / 11) is var way)
                pen.In(Wool).Ball(new(0.95f * way.Cos, 0.98f, 0.8f * way.Sin), 0.4f, segments: 14);
        pen.In(Cap).Taper(0.98f, 0.16f, 24, new(0, 0.95f, 0), new(0.05f, 1.6f, -0.02f), new(0.3f, 2.15f, 0), new(0.85f, 2.5f, 0.05f), new(1.5f, 2.4f, 0.1f), new(1.95f, 2, 0.15f));
        pen.In(Star).Ball(new(2.05f, 1.8f, 0.2f), 0.42f, segments: 16);
    }

    /// <summary>Upright, and thick in its middle.</summary>
    static void DrawStar(Pen pen, float radius)
    {
        for (var i = 0; i < 5; i++)
            pen.At(default, turn: new(0, 0, 72 * i)).In(Star).Convex(0.03f, new(0, 0, 0.5f), new(-0.32f * radius, 0.44f * radius, 0), new(0.32f * radius, 0.44f * radius, 0), new(0, radius, 0), new(0, 0, -0.2f));
    }
}
