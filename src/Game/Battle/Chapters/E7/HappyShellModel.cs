using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A fat toy shell that has flown round the moon, and laughs. It flies above the pen, to the right and down as one sees it.</summary>
sealed class HappyShellModel : Model
{
    /// <summary>How high it flies, in metres, and how far it leans back, dives and turns to whoever fires, in degrees.</summary>
    const float Height = 2.6f, Lean = 40, Dive = 30, Yaw = 14;

    static readonly Paint Yellow = new(0xFFC928, 0.3f, glow: 0.25f), Pink = new(0xFF5C9A, 0.3f, glow: 0.15f), Blush = new(0xFF9466, 0.1f, glow: 0.15f), White = new(0xFFFFFF, 0.2f, glow: 0.25f),
        Fire = new(0xFF8A1E, 0, glow: 0.6f), Spark = new(0xFFF3A0, 0, glow: 0.8f);

    /// <summary>From its middle to its surface: its tail is at x.</summary>
    static readonly Vector3 Belly = new(1.95f, 1.4f, 1.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, Height, 0), turn: new(0, 180, 0)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, Dive)).At(default, turn: new(0, Yaw, 0));
        pen.In(Yellow).Egg(default, Belly, segments: 36);
        pen.In(Pink).Bolster(30, (new(-1.15f, 0, 0), 1.19f), (new(-2.3f, 0, 0), 0.34f));
        foreach (var side in new[] { -1, 1 })
            pen.In(Pink).Bolster(18, (new(0.9f, 0.95f * side, 0), 0.55f), (new(1.95f, 1.5f * side, 0), 0.4f));
        pen.In(White).Disc(new(1.4f, 0, 0), Vector3.UnitX, 0.88f, 0.6f, segments: 28);
        pen.In(Fire).Bolster(18, (new(2.1f, 0, 0), 0.66f), (new(3.2f, 0, 0), 0.14f));
        pen.In(Spark).Bolster(14, (new(2.1f, 0, 0.36f), 0.42f), (new(2.75f, 0, 0.2f), 0.14f));
        DrawFace(pen);
    }

    static void DrawFace(Pen pen)
    {
        pen.Laugh(Belly, half: 0.52f, height: -0.25f, deep: 0.55f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(0.8f * Belly.Front(0.52f * side, 0.36f), new(0.1f * side, 0.05f, 1)).Eye(0.47f);
            pen.In(Blush).Egg(Belly.Front(0.95f * side, -0.25f), new(0.24f, 0.18f, 0.14f), segments: 14);
        }
    }
}
