using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>A goldfish sits in a rubber boot that is far too small for it, and squirts merrily. Both lean back, for one looks down on them.</summary>
sealed class BootFishModel : Model
{
    public const string Fin = "fin";

    /// <summary>In degrees.</summary>
    const float Lean = 42;

    /// <summary>From the middle of each to its skin, in metres.</summary>
    static readonly Vector3 Body = new(1.75f, 1.7f, 1.5f), Cheek = new(0.82f, 0.58f, 0.76f);

    static readonly Paint Rubber = new(0x2F7BE8, 0.6f, glow: 0.1f), White = new(0xFFFFFF, 0.4f, glow: 0.2f),
        Gold = new(0xFF8A1E, 0.45f, glow: 0.16f), Yellow = new(0xFFD23C, 0.35f, glow: 0.2f), Lip = new(0xFF5A5A, 0.4f, glow: 0.15f), Mouth = new(0x7A1B35, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(1.1f, 0.7f, 0), turn: new(-Lean, 180, 0));
        DrawBoot(pen);
        DrawFish(pen.At(new(0, 6.05f, 0.3f), turn: new(0, -10, 9), scale: 1.32f));
    }

    /// <summary>From the side: its tip is towards x.</summary>
    static void DrawBoot(Pen pen)
    {
        pen.In(White).At(Matrix4x4.CreateScale(1, 0.5f, 1)).Bolster(24, (new(0.1f, 0.3f, 0), 1.62f), (new(2.9f, 0.3f, 0), 1.6f));
        pen.In(Rubber).Bolster(26, (new(0, 1.3f, 0), 1.5f), (new(2.8f, 1.15f, 0), 1.4f));
        pen.In(Rubber).Lathe(32, (1.45f, 1.2f), (1.45f, 2.6f), (1.7f, 4.25f));
        pen.At(0, 4.25f, 0).In(White).Ring(1.75f, 0.36f, high: 0.42f, steps: 10);
    }

    /// <param name="pen">In its middle. It looks along z, and spits to its left.</param>
    static void DrawFish(Pen pen)
    {
        pen.In(Gold).Egg(default, Body, segments: 36);
        pen.OnBothSides(static side => DrawFin(side.At(new(0.3f, 1.35f, -0.3f), turn: new(-10, 0, -44), scale: 1.08f)));
        var mouth = pen.OnFront(Body, -0.4f, -0.68f);
        mouth.At(0, 0.1f, 0).In(Lip).Ring(0.32f, 0.15f, high: 0.18f, segments: 24);
        mouth.In(Mouth).Dome(default, 0.32f, squash: 0.25f);
        pen.OnBothSides(static side =>
        {
            var cheek = side.At(0.9f, -0.08f, 1.04f);
            cheek.In(Gold).Egg(default, Cheek, segments: 28);
            cheek.OnFront(Cheek, 0.3f, 0.12f).In(Lip).Dome(default, 0.26f, squash: 0.2f);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.78f * side, 0.52f, 0.95f), new(-0.2f, 0.12f, 1)).Eye(0.74f, pupil: 50, segments: 30);
        DrawFin(pen.At(new(1.5f, 0.1f, 0.2f), turn: new(0, 0, -58)));
        DrawFin(pen.Piece(Fin, at: new(-1.5f, 0.2f, 0.2f)).At(default, turn: new(0, 0, 52)));
    }

    /// <summary>A fan with rays. It grows along y.</summary>
    static void DrawFin(Pen pen)
    {
        pen.In(Yellow).Egg(new(0, 0.65f, 0), new(0.95f, 0.85f, 0.24f), segments: 24);
        foreach (var spread in new[] { -38, 0, 38 })
            pen.At(default, turn: new(0, 0, spread)).In(Gold).Bolster(8, (new(0, 0.5f, 0.16f), 0.12f), (new(0, 1.3f, 0.06f), 0.12f));
    }
}
