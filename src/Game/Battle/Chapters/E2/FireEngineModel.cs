using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A fire engine that laughs. It looks along z, and up, and squirts from the end of its ladder at a flame far to its right.</summary>
sealed class FireEngineModel : Model
{
    /// <summary>Of the ladder: where it stands, and where it ends.</summary>
    static readonly Vector3 Foot = new(0.3f, 4.25f, -2.4f), Nozzle = new(4.2f, 6.8f, -0.6f);

    /// <summary>Where the water bursts.</summary>
    static readonly Vector3 Flame = new(10.3f, 8.1f, 2.6f);

    static readonly Paint Yellow = new(0xFFC61E, 0.35f), White = new(0xFFF8EA, 0.3f, glow: 0.1f), Tyre = new(0x34323E, 0.15f), Steel = new(0xE6ECF2, 0.5f, glow: 0.15f), Lamp = new(0xFFF3B0, 0.4f, glow: 0.6f),
        Beacon = new(0x2E8CF0, 0.6f, glow: 0.5f), Glass = new(0x9ED8F4, 0.5f, glow: 0.1f), Hose = new(0x2FA59A, 0.2f), Water = new(0x5CC8FF, 0.8f, glow: 0.45f), Shine = new(0xFFFFFF, 0.8f, glow: 0.8f), Mouth = new(0x8A2038, 0.1f), Tongue = new(0xFF8094, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        DrawLadder(pen.Along(Foot, Nozzle - Foot), Vector3.Distance(Foot, Nozzle));
        DrawWater(pen);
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

    /// <summary>Its eyes fill the windscreen, and look at the match.</summary>
    /// <param name="pen">On the screen: y leads out of it, and z down.</param>
    static void DrawFace(Pen pen)
    {
        pen.In(Glass).Box(0, 0, 0, 3.5f, 0.16f, 2.3f, 0.07f);
        foreach (var side in new[] { -1, 1 })
            pen.At(new(side * 0.88f, 0, 0), turn: new(0, 0, -18)).At(Matrix4x4.CreateScale(-1, 0.65f, -1)).Eye(0.98f);
    }

    /// <summary>Two lamps, and a mouth that laughs.</summary>
    /// <param name="pen">As for its face.</param>
    static void DrawSnout(Pen pen)
    {
        pen.At(0, 0.04f, -0.5f).In(Mouth).Round(1.1f, share: 0.5f);
        pen.At(0, 0.06f, 0.24f).In(Tongue).Patch(static way => 0.54f - 0.22f * MathF.Abs(MathF.Sin(way)));
        foreach (var side in new[] { -1, 1 })
            pen.In(Lamp).Dome(new(side * 1.66f, 0, 0.1f), 0.42f, squash: 0.6f, segments: 22);
        pen.In(White).Bolster(14, (new(-1.9f, 0.05f, 0.95f), 0.3f), (new(1.9f, 0.05f, 0.95f), 0.3f));
    }

    /// <param name="pen">At its foot: it leads along y.</param>
    static void DrawLadder(Pen pen, float length)
    {
        const float Half = 0.55f, Step = 0.6f;
        foreach (var side in new[] { -Half, Half })
            pen.In(Steel).Rod(new(side, -0.6f, 0), new(side, length - 0.6f, 0), 0.13f);
        for (var y = 0.1f; y < length - 0.6f; y += Step)
            pen.In(Steel).Rod(new(-Half, y, 0), new(Half, y, 0), 0.09f, segments: 8);
        pen.In(Yellow).Rod(new(0, length - 1.2f, 0), new(0, length, 0), 0.42f, 0.3f, segments: 18);
    }

    /// <summary>It rises, falls on the flame, and splashes.</summary>
    static void DrawWater(Pen pen)
    {
        const int Steps = 16, Drops = 9;
        const float Rise = 2.4f;
        (Vector3 Place, float Radius)[] jet = [.. from i in Enumerable.Range(0, Steps + 1) let share = (float)i / Steps
            select (Vector3.Lerp(Nozzle, Flame, share) + new Vector3(0, 4 * Rise * share * (1 - share), 0), 0.2f + 0.18f * share)];
        pen.In(Shine).Bolster(8, [.. from part in jet[2..^2] select (part.Place + part.Radius * new Vector3(0, 0.6f, 0.7f), 0.3f * part.Radius)]);
        pen = pen.In(Water);
        pen.Bolster(14, jet);
        for (var drop = 0; drop < Drops; drop++)
            if (MathF.SinCos(MathF.Tau * drop / Drops) is var way)
                pen.Ball(Flame + new Vector3(way.Cos, 0.3f, way.Sin) * (0.7f + 0.5f * Noise.Pick(drop, 3)), 0.14f + 0.14f * Noise.Pick(drop, 5), segments: 18);
    }
}
