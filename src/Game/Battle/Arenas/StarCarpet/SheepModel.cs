using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.StarCarpet;

/// <summary>A plush sheep in a nightcap, as tall as a house beside a toy. It sits on the moon and holds a star, and leans back, for one looks down on it.</summary>
sealed class SheepModel : Model
{
    /// <summary>The piece that moves.</summary>
    public const string Head = "head";

    const float Lean = 42;

    static readonly Vector3 Skull = new(1.62f, 1.6f, 1.5f), Muzzle = new(1.12f, 1.05f, 1.05f);

    static readonly Paint Wool = new(0xFFFBF0, 0, glow: 0.1f), Skin = new(0xD6B2FA, 0.05f, glow: 0.16f), Light = new(0xF6E6FF, 0.05f, glow: 0.15f), Pink = new(0xFF7F9C, 0.15f, glow: 0.14f),
        Cap = new(0x22B8A6, 0.1f, glow: 0.1f), Star = new(0xFFC93C, 0.2f, glow: 0.45f), Moon = new(0xFFD75E, 0.1f, glow: 0.3f), Horn = new(0x4C2A68, 0.3f, glow: 0.1f);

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
        DrawWool(pen.At(0, 1.7f, -0.1f));
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(14, (new(1.5f, 2.5f, 0.5f), 0.46f), (new(1.85f, 1.9f, 1.35f), 0.44f), (new(1.2f, 1.6f, 1.9f), 0.42f));
            DrawHoof(side.Along(new(1.1f, 1.6f, 1.95f), new(-1, 0.1f, 0.3f)).At(default, scale: 0.7f));
            side.In(Skin).Bolster(14, (new(0.8f, 0.3f, 0.9f), 0.62f), (new(1.25f, 0.1f, 2), 0.56f));
            DrawHoof(side.Along(new(1.3f, 0, 2.3f), new(0.2f, 0.1f, 1)));
        });
        DrawStar(pen.At(new(0, 1.65f, 2), turn: new(0, 0, 8)), 1.25f);
        DrawHead(pen.Piece(Head, at: new(0, 3.4f, 0.4f)).At(new(0, 0.7f, 0), turn: new(0, 8, -5), scale: 0.86f));
    }

    /// <summary>A cloven hoof that looks along y.</summary>
    static void DrawHoof(Pen pen)
    {
        foreach (var toe in new[] { -1, 1 })
            pen.At(Matrix4x4.CreateScale(0.42f, 0.45f, 0.7f) * Matrix4x4.CreateTranslation(0.34f * toe, 0, 0)).In(Horn).Dome(default, 1, latitude: -40, segments: 20);
    }

    static void DrawWool(Pen pen)
    {
        Vector3 size = new(1.85f, 1.75f, 1.3f);
        pen.In(Wool).Blob(default, size, 3, dents: 0);
        foreach (var (around, up) in Locks)
        {
            var (way, wide) = (MathF.SinCos(around * MathF.Tau), MathF.Sqrt(1 - up * up));
            pen.In(Wool).Ball(new Vector3(way.Cos * wide, up, way.Sin * wide) * size, 0.56f, segments: 14);
        }
    }

    /// <summary>Soft balls side by side, in a ring around z, or in a part of it: nobody sees those behind a head.</summary>
    /// <param name="from">Where it begins, in radians from x on towards y.</param>
    static void DrawFleece(Pen pen, int count, Vector2 reach, float size, float from = 0, float to = MathF.Tau)
    {
        for (var i = 0; i < count; i++)
            if (MathF.SinCos(from + (to - from) * i / count) is var way)
                pen.In(Wool).Bump(new(reach.X * way.Cos, reach.Y * way.Sin, 0), new(size * (0.9f + 0.25f * Noise.Pick(i, count))));
    }

    /// <param name="pen">In the middle of its head, which looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Wool).Egg(new(0, 0.3f, -0.4f), new(1.95f, 1.7f, 1.4f), segments: 18);
        DrawFleece(pen.At(0, 0.25f, -0.1f), count: 9, new(1.8f, 1.5f), 0.72f, from: -0.5f, to: MathF.PI + 0.85f);
        pen.In(Skin).Egg(default, Skull, segments: 28);
        var muzzle = pen.At(0, -0.95f, 0.95f);
        muzzle.In(Light).Bump(default, Muzzle, segments: 24);
        muzzle.Laugh(Muzzle, 0.8f, -0.08f, 0.68f);
        muzzle.In(Pink).OnFront(Muzzle, 0, 0.42f).Egg(default, new(0.36f, 0.14f, 0.22f), segments: 18);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.76f * side, 0.3f, 1), new(0.12f * side, 0, 1)).Eye(0.78f, pupil: 56, segments: 26);
            pen.In(Pink).Bump(new(1.3f * side, -0.66f, 0.7f), new(0.32f, 0.27f, 0.2f));
            var ear = pen.At(new(1.35f * side, 0.15f, 0), turn: new(0, 0, -20 * side));
            ear.In(Skin).Egg(new(1.05f * side, 0, 0), new(1.3f, 0.56f, 0.3f), segments: 16);
            ear.In(Pink).Bump(new(1.15f * side, 0, 0.14f), new(0.95f, 0.34f, 0.2f));
        }
        foreach (var (x, y, size) in new[] { (-0.6f, 1.35f, 0.48f), (0.6f, 1.35f, 0.48f), (0, 1.2f, 0.52f) }) // its forelock
            pen.In(Wool).Bump(new(x, y, 1.1f), new(size));
        DrawCap(pen.At(new(0, 1.1f, 0), turn: new(-8, 0, 0)));
    }

    /// <summary>With a hem of wool, and a bobble that hangs to its left.</summary>
    static void DrawCap(Pen pen)
    {
        for (var i = -3; i <= 3; i++)
            if (MathF.SinCos(0.45f * i) is var way)
                pen.In(Wool).Bump(new(1.6f * way.Sin, 0.28f * way.Cos, 1.25f * way.Cos - 0.1f), new(0.5f));
        pen.In(Cap).Bolster(18, (new(0, 0.1f, 0), 1.4f), (new(0.3f, 1.1f, 0), 1), (new(1.2f, 1.85f, 0.1f), 0.6f), (new(2.3f, 1.6f, 0.3f), 0.36f));
        pen.In(Star).Ball(new(2.75f, 1.2f, 0.4f), 0.56f, segments: 16);
    }

    /// <summary>Upright, and thick in its middle.</summary>
    static void DrawStar(Pen pen, float radius)
    {
        for (var i = 0; i < 5; i++)
            pen.At(default, turn: new(0, 0, 72 * i)).In(Star).Convex(0.03f, new(0, 0, 0.5f), new(-0.32f * radius, 0.44f * radius, 0),
                new(0.32f * radius, 0.44f * radius, 0), new(0, radius, 0), new(0, 0, -0.2f));
    }
}
