using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>A fire engine that worries. It looks along z, and up, with its ladder stretched out to its right: all that comes out there is a drop.</summary>
sealed class FireEngineModel : Model
{
    static readonly Paint Yellow = new(0xFFC61E, 0.35f), White = new(0xFFF8EA, 0.3f, glow: 0.1f), Tyre = new(0x34323E, 0.15f), Steel = new(0xE6ECF2, 0.5f, glow: 0.15f), Lamp = new(0xFFF3B0, 0.4f, glow: 0.6f),
        Beacon = new(0x2E8CF0, 0.6f, glow: 0.5f), Glass = new(0x9ED8F4, 0.5f, glow: 0.1f), Dark = new(0x4A2E1A, 0.2f), Hose = new(0x2FA59A, 0.2f), Water = new(0x48B4F4, 0.8f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0, -0.8f);
        pen.In(Tyre).Box(0, 0.8f, 0.7f, 3.7f, 0.6f, 6, 0.1f);
        pen.In(Yellow).Slab(0.26f, (2.15f, 0.8f, 3.8f), (2.15f, 1.1f, 3.95f), (2.15f, 2.3f, 2.9f), (1.95f, 4.1f, 0.9f), (1.95f, 4.1f, -0.3f), (2.15f, 0.8f, -0.3f));
        pen.In(White).Box(0, 2.1f, -1.3f, 4.3f, 2.6f, 2.5f, 0.24f);
        pen.In(Yellow).Box(0, 1.6f, -1.3f, 4.42f, 0.7f, 2.62f, 0.1f);
        pen.OnBothSides(DrawSide);
        DrawFace(pen.Along(new(0, 3.2f, 1.9f), new(0, 2, 1.8f)));
        DrawSnout(pen.Along(new(0, 1.7f, 3.42f), new(0, 1.05f, 1.2f)));
        pen.In(White).Disc(new(0, 4.05f, 0.35f), Vector3.UnitY, 0.72f, 0.2f, segments: 26);
        pen.In(Beacon).Dome(new(0, 4.2f, 0.35f), 0.58f, squash: 1.2f, segments: 26);
        pen.In(Yellow).Rod(new(0.3f, 3.3f, -1.6f), new(0.3f, 4.1f, -1.6f), 0.9f, 0.7f, segments: 28);
        DrawLadder(pen.At(new(0.3f, 4.25f, -1.6f), turn: new(-4, 56, 0)));
    }

    /// <summary>Wheels, and a hose that is rolled up.</summary>
    static void DrawSide(Pen pen)
    {
        foreach (var z in new[] { 2.1f, -1.3f })
        {
            pen.In(Tyre).Disc(new(1.7f, 1, z), Vector3.UnitX, 1, 0.85f, segments: 30);
            pen.In(White).Disc(new(2.5f, 1, z), Vector3.UnitX, 0.55f, 0.12f, segments: 22);
        }
        foreach (var radius in new[] { 0.3f, 0.62f })
            pen.In(Hose).Hoop(new(2.2f, 2.65f, -1.3f), Vector3.UnitX, radius, 0.17f, segments: 26);
    }

    /// <summary>Its eyes fill the windscreen, and squint at the match.</summary>
    /// <param name="pen">On the screen: y leads out of it, and z down.</param>
    static void DrawFace(Pen pen)
    {
        pen.In(Glass).Box(0, 0, 0, 3.5f, 0.16f, 2.3f, 0.07f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(new(side * 0.86f, 0, 0.1f), turn: new(0, 0, -18)).At(Matrix4x4.CreateScale(-1, 0.65f, -1)).Eye(0.9f);
            pen.In(Dark).Bolster(12, (new(side * 1.6f, 0.35f, -0.75f), 0.13f), (new(side * 1, 0.5f, -1.1f), 0.17f), (new(side * 0.42f, 0.4f, -1.3f), 0.13f));
        }
    }

    /// <summary>Two lamps, and a mouth whose corners hang.</summary>
    /// <param name="pen">As for its face.</param>
    static void DrawSnout(Pen pen)
    {
        pen.In(White).Box(0, 0, 0.05f, 2.5f, 0.2f, 1.1f, 0.09f);
        pen.In(Dark).Tube(0.12f, [.. from i in Enumerable.Range(-4, 9) select new Vector3(0.2f * i, 0.13f, 0.03f * i * i - 0.2f)]);
        foreach (var side in new[] { -1, 1 })
            pen.In(Lamp).Dome(new(side * 1.66f, 0, 0.1f), 0.42f, squash: 0.6f, segments: 22);
        pen.In(White).Bolster(14, (new(-1.9f, 0.05f, 0.95f), 0.3f), (new(1.9f, 0.05f, 0.95f), 0.3f));
    }

    /// <param name="pen">At its foot: it leads along z.</param>
    static void DrawLadder(Pen pen)
    {
        const float Length = 4.7f, Half = 0.55f, Step = 0.6f;
        foreach (var side in new[] { -Half, Half })
            pen.In(Steel).Rod(new(side, 0, -0.8f), new(side, 0, Length), 0.13f);
        for (var z = -0.5f; z < Length; z += Step)
            pen.In(Steel).Rod(new(-Half, 0, z), new(Half, 0, z), 0.09f, segments: 8);
        pen.In(Yellow).Rod(new(0, 0.1f, Length - 0.7f), new(0, 0.1f, Length + 0.7f), 0.34f, 0.2f, segments: 18);
        DrawDrop(pen.Along(new(0, 0, Length + 2.1f), -Vector3.UnitZ));
    }

    /// <summary>Round at the pen, with a point along y.</summary>
    static void DrawDrop(Pen pen)
    {
        const int Steps = 12;
        const float Length = 1.4f;
        pen.In(Water).Lathe(22, [.. from i in Enumerable.Range(0, Steps + 1) let share = (float)i / Steps select (1.2f * MathF.Sqrt(share) * (1 - share), Length * share)]);
    }
}
