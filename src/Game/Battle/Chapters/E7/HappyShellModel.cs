using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A fat toy shell that has flown round the moon, and laughs. It dives to the right, as one sees it, and its nose is above the pen.</summary>
sealed class HappyShellModel : Model
{
    /// <summary>How far it leans back, dives and turns to whoever fires, in degrees.</summary>
    const float Lean = 40, Dive = 40, Yaw = 10;

    const float Large = 1.2f;

    static readonly Vector3 Middle = new(-1.5f, 3.1f, 0.9f);

    static readonly Paint Yellow = new(0xFFC928, 0.3f, glow: 0.25f), Pink = new(0xFF5C9A, 0.3f, glow: 0.15f), Blush = new(0xFF9466, 0.1f, glow: 0.15f), White = new(0xFFFFFF, 0.2f, glow: 0.25f),
        Fire = new(0xFF8A1E, 0, glow: 0.6f), Spark = new(0xFFE23A, 0, glow: 0.6f);

    /// <summary>From its middle to its surface: its tail is at x.</summary>
    static readonly Vector3 Belly = new(2.4f, 1.4f, 1.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(Middle, turn: new(0, 180, 0)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, Dive)).At(default, turn: new(0, Yaw, 0), scale: Large);
        pen.In(Yellow).Egg(default, Belly, segments: 36);
        pen.In(Pink).Bolster(30, (new(-1.35f, 0, 0), 1.2f), (new(-2.4f, 0, 0), 0.62f));
        foreach (var side in new[] { -1, 1 })
            pen.In(Pink).Bolster(18, (new(1, 0.9f * side, 0), 0.6f), (new(2.5f, 1.7f * side, 0), 0.42f));
        pen.In(White).Disc(new(1.8f, 0, 0), Vector3.UnitX, 0.88f, 0.6f, segments: 28);
        pen.In(Fire).Bolster(18, (new(2.5f, 0, 0), 0.82f), (new(3.6f, 0, 0), 0.24f));
        pen.In(Spark).Bolster(14, (new(2.5f, 0, 0.56f), 0.42f), (new(3.3f, 0, 0.34f), 0.2f));
        DrawFace(pen);
    }

    static void DrawFace(Pen pen)
    {
        pen.Laugh(Belly, half: 0.6f, height: -0.22f, deep: 0.62f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(0.8f * Belly.Front(0.55f * side, 0.4f), new(0.1f * side - 0.3f, -0.05f, 1)).Eye(0.56f);
            pen.In(Blush).Egg(Belly.Front(1.08f * side, -0.22f), new(0.24f, 0.18f, 0.14f), segments: 14);
        }
    }
}
