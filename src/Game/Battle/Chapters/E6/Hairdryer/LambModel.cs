using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A lamb that has had a bath, as tall as a house beside a toy. It sits and leans back, for one looks down on it, and holds something to its right that blows.</summary>
sealed class LambModel : Model
{
    /// <summary>What blows about in the wind.</summary>
    public const string Tuft = "tuft", Ear = "ear";

    /// <summary>The middle of the hoof that holds something.</summary>
    public static readonly Vector3 Hoof = Large * new Vector3(4.45f, 2.8f, 1.9f);

    const float Lean = 42, Large = 0.93f, Skull = 1.22f;

    static readonly Paint Wool = new(0xFFFFFF, 0, glow: 0.2f), Shade = new(0xE6F2FF, 0, glow: 0.2f), Skin = new(0xFFCDAE, 0.1f, glow: 0.14f), Light = new(0xFFE4D0, 0.1f, glow: 0.16f),
        Pink = new(0xFF7FA0, 0.15f, glow: 0.14f), Horn = new(0x7E4E5C, 0.35f, glow: 0.08f), Throat = new(0x8E2440, 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.68f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: Large);
        pen.In(Wool).Bolster(20, (new(1.6f, 3.1f, 1.4f), 0.9f), (new(3, 2.7f, 1.6f), 0.85f));
        pen.In(Skin).Bolster(18, (new(3.1f, 2.7f, 1.65f), 0.6f), (Hoof / Large, 0.6f));
        pen.In(Horn).Ball(Hoof / Large, 0.85f, segments: 24);
        var lamb = pen.At(default, turn: new(0, 180, 0));
        lamb.OnBothSides(static side =>
        {
            side.In(Wool).Egg(new(1.25f, 0.95f, 0.9f), new(1.15f, 0.95f, 1.2f), segments: 24);
            side.In(Skin).Bolster(16, (new(1.4f, 0.8f, 1.5f), 0.65f), (new(1.6f, 0.85f, 2.2f), 0.65f));
            DrawSole(side.Along(new(1.65f, 1, 2.45f), new(0.1f, 0.6f, 0.8f)));
        });
        DrawBody(lamb.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>A cloven hoof that looks along y.</summary>
    static void DrawSole(Pen pen)
    {
        foreach (var toe in new[] { -1, 1 })
            pen.In(Horn).Egg(new(0.4f * toe, 0, -0.1f), new(0.5f, 0.5f, 0.85f), segments: 22);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Wool).Egg(new(0, 1.6f, 0), new(2.1f, 1.9f, 1.7f), segments: 30);
        DrawFleece(pen.At(0, 1.5f, 0.3f), count: 11, new(2.05f, 1.75f), 0.9f);
        DrawFleece(pen.At(0, 1.5f, 1.3f), count: 6, new(1, 0.9f), 0.8f);
        pen.In(Wool).Bolster(18, (new(1.8f, 2.4f, 0.7f), 0.8f), (new(2.2f, 1.7f, 1.4f), 0.75f));
        DrawSole(pen.Along(new(2.15f, 1.1f, 1.95f), new(0.1f, 0, 1)).At(default, scale: 0.85f));
        DrawHead(pen.At(new(0, 4.3f, 0.7f), turn: new(0, -16, -6), scale: Skull));
    }

    /// <summary>Soft balls side by side, in a ring around z.</summary>
    static void DrawFleece(Pen pen, int count, Vector2 reach, float size, float from = 0, float to = MathF.Tau)
    {
        for (var i = 0; i < count; i++)
            if (MathF.SinCos(from + (to - from) * i / count) is var way)
                pen.In(i % 3 == 1 ? Shade : Wool).Ball(new(reach.X * way.Cos, reach.Y * way.Sin, 0), size * (0.9f + 0.25f * Noise.Pick(i, count)), segments: 24);
    }

    /// <param name="pen">In the middle of its head, which looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Wool).Egg(new(0, 0.3f, -0.4f), new(2.05f, 1.85f, 1.5f), segments: 26);
        DrawFleece(pen.At(0, 0.35f, -0.1f), count: 9, new(1.9f, 1.65f), 0.72f, from: -0.35f, to: MathF.PI + 0.75f);
        pen.In(Skin).Egg(default, new(1.85f, 1.6f, 1.5f), segments: 40);
        pen.In(Throat).Egg(new(0, -0.95f, 1.15f), new(0.72f, 0.55f, 0.42f), segments: 28);
        pen.In(Pink).Egg(new(0, -1.2f, 1.32f), new(0.46f, 0.28f, 0.3f), segments: 22);
        pen.In(Light).Egg(new(0, -0.55f, 1.2f), new(0.9f, 0.42f, 0.58f), segments: 28);
        pen.In(Pink).Egg(new(0, -0.36f, 1.76f), new(0.32f, 0.2f, 0.16f), segments: 20);
        pen.OnBothSides(static side => side.In(Pink).Egg(new(1.34f, -0.55f, 0.88f), new(0.36f, 0.26f, 0.18f), segments: 20));
        foreach (var eye in new[] { -0.82f, 0.82f })
            pen.Along(new(eye, 0.2f, 0.98f), new(0.1f * eye, 0.05f, 1)).Eye(0.68f);
        pen.In(Wool).Bolster(20, (new(-1.1f, 1.35f, 0.65f), 0.45f), (new(0, 1.6f, 0.8f), 0.6f), (new(1.1f, 1.35f, 0.65f), 0.45f));
        DrawEar(pen.At(new(-1.75f, -0.1f, 0.3f), turn: new(0, 0, 52)).Mirrored());
        DrawEar(pen.Piece(Ear, at: new(1.6f, 0.1f, 0.3f), turn: new(0, 0, 22)).At(default, scale: Large * Skull));
        DrawTuft(pen.Piece(Tuft, at: new(0, 1.6f, 0.3f)).At(default, scale: Large * Skull));
    }

    /// <param name="pen">At its root. It leads along x.</param>
    static void DrawEar(Pen pen)
    {
        pen.In(Skin).Egg(new(0.8f, 0, 0), new(0.95f, 0.52f, 0.3f), segments: 24);
        pen.In(Pink).Egg(new(0.85f, 0, 0.16f), new(0.68f, 0.32f, 0.2f), segments: 20);
    }

    /// <summary>Soft balls that grow smaller along x: that is where the wind blows them.</summary>
    static void DrawTuft(Pen pen)
    {
        foreach (var (x, y, size) in new[]
        {
            (-0.7f, 0.1f, 0.75f), (-0.1f, 0.75f, 0.92f), (0.65f, 1.3f, 0.8f), (1.3f, 1.6f, 0.6f), (1.8f, 1.6f, 0.43f), (2.15f, 1.42f, 0.28f),
            (0.7f, 0.3f, 0.8f), (1.35f, 0.6f, 0.62f), (1.8f, 0.6f, 0.43f), (2.1f, 0.42f, 0.28f),
        })
            pen.In(x > y ? Shade : Wool).Ball(new(x, y, 0.35f - 0.25f * y), size, segments: 24);
    }
}
