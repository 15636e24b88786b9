using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A goldfish looks out of a rubber boot full of water, and squirts. Both lean back, for one looks down on them.</summary>
sealed class BootFishModel : Model
{
    public const string Fin = "fin";

    /// <summary>In degrees.</summary>
    const float Lean = 42;

    /// <summary>From its middle to its skin, in metres.</summary>
    static readonly Vector3 Body = new(1.75f, 1.7f, 1.5f);

    static readonly Paint Rubber = new(0x2F7BE8, 0.6f, glow: 0.1f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Water = new(0x25BDF6, 0.6f, glow: 0.25f),
        Gold = new(0xFF8A1E, 0.45f, glow: 0.16f), Brow = new(0xB8480C, 0.2f), Yellow = new(0xFFD23C, 0.35f, glow: 0.2f), Lip = new(0xFF5A5A, 0.4f, glow: 0.15f), Mouth = new(0x7A1B35, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(1.1f, 0.7f, 0), turn: new(-Lean, 180, 0));
        DrawBoot(pen);
        DrawFish(pen.At(new(0, 5.5f, 0.2f), turn: new(0, -30, 4), scale: 1.1f));
    }

    /// <summary>From the side: its tip is towards x.</summary>
    static void DrawBoot(Pen pen)
    {
        pen.In(White).At(Matrix4x4.CreateScale(1, 0.5f, 1)).Bolster(24, (new(0.1f, 0.3f, 0), 1.62f), (new(2.9f, 0.3f, 0), 1.6f));
        pen.In(Rubber).Bolster(26, (new(0, 1.3f, 0), 1.5f), (new(2.8f, 1.15f, 0), 1.4f));
        pen.In(Rubber).Lathe(32, (1.45f, 1.2f), (1.45f, 2.7f), (1.62f, 4.1f));
        pen.At(0, 4.1f, 0).In(White).Ring(1.62f, 0.34f, high: 0.4f, steps: 10);
        pen.At(0, 4.25f, 0).In(Water).Round(1.5f);
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawFish(Pen pen)
    {
        pen.In(Gold).Egg(default, Body, segments: 32);
        DrawFin(pen.At(new(0, 1.5f, -0.2f), turn: new(-10, 0, 0), scale: 1.1f));
        var mouth = pen.OnFront(Body, 0, -0.45f);
        mouth.At(0, 0.1f, 0).In(Lip).Ring(0.36f, 0.15f, high: 0.18f, segments: 24);
        mouth.In(Mouth).Dome(default, 0.36f, squash: 0.25f);
        pen.OnBothSides(static side =>
        {
            side.OnFront(Body, 1.15f, -0.4f).In(Lip).Dome(default, 0.28f, squash: 0.2f);
            side.In(Brow).Bolster(12, (new(0.3f, 1.1f, 1.65f), 0.13f), (new(0.85f, 1.34f, 1.5f), 0.16f), (new(1.35f, 1.36f, 1.15f), 0.11f));
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.95f * side, 0.5f, 0.9f), new(-0.46f, 0.1f, 1)).Eye(0.78f, pupil: 52, segments: 30);
        DrawFin(pen.At(new(1.5f, -0.4f, 0.4f), turn: new(0, 0, -58), scale: 0.9f));
        DrawFin(pen.Piece(Fin, at: new(-1.55f, -0.35f, 0.4f)).At(default, turn: new(0, 0, 54), scale: 0.9f));
    }

    /// <summary>A fan with rays. It grows along y.</summary>
    static void DrawFin(Pen pen)
    {
        pen.In(Yellow).Egg(new(0, 0.65f, 0), new(0.95f, 0.85f, 0.24f), segments: 24);
        foreach (var spread in new[] { -38, 0, 38 })
            pen.At(default, turn: new(0, 0, spread)).In(Gold).Bolster(8, (new(0, 0.5f, 0.16f), 0.12f), (new(0, 1.3f, 0.06f), 0.12f));
    }
}
