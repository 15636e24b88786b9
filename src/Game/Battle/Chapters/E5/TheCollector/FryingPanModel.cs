using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>An iron frying pan. A magnet on the left pulls it through the air by its handle, and the fried egg in it enjoys the ride. It leans back, for one looks down on it.</summary>
sealed class FryingPanModel : Model
{
    /// <summary>All of it.</summary>
    public const string Flying = "flying";

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5, 3, 3);

    /// <summary>Degrees: how far it leans back, how far it looks to the left, and how far its handle points up.</summary>
    const float Lean = 52, Turn = 14, Tilt = 4;

    const float Large = 0.96f;

    /// <summary>From the middle of the yolk to its surface, in metres.</summary>
    static readonly Vector3 Face = new(1.85f, 1.7f, 0.95f);

    static readonly Paint Iron = new(0x2C2F5E, 0.45f, glow: 0.12f), Bottom = new(0x454A85, 0.3f, glow: 0.12f), Grip = new(0x6A3FE0, 0.35f, glow: 0.2f),
        White = new(0xFFFFFF, 0.35f, glow: 0.4f), Yolk = new(0xFFC21F, 0.5f, glow: 0.3f),
        Blush = new(0xFF8A5C, 0.1f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    /// <summary>For whom it faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.Piece(Flying).At(default, turn: new(0, 180, 0), scale: Large).At(new(0, 2.6f, 0), turn: new(-Lean, 0, 0)).At(default, turn: new(0, Turn, Tilt));
        pen.In(Iron).Bolster(16, (new(2.8f, 0, 0.3f), 0.4f), (new(3.9f, 0, 0.5f), 0.34f));
        pen.In(Grip).Bolster(18, (new(3.8f, 0, 0.5f), 0.46f), (new(4.8f, 0, 0.55f), 0.54f), (new(5.8f, 0, 0.6f), 0.5f));
        var pan = pen.At(default, turn: new(90, 0, 0));
        pan.In(Iron).Lathe(72, (0, -0.4f), (2.6f, -0.4f), (3.1f, 0.45f), (3.05f, 0.55f), (2.85f, 0.5f), (2.5f, 0));
        pan.In(Bottom).Lathe(72, (2.5f, 0), (0, 0));
        pan.In(White).Lathe(60, static (angle, _) => 1 + 0.07f * MathF.Sin(3 * angle) + 0.05f * MathF.Cos(5 * angle), (2.36f, 0.02f), (2.32f, 0.2f), (2.15f, 0.3f), (0, 0.3f));
        DrawYolk(pen.At(0, 0, 0.3f));
    }

    static void DrawYolk(Pen pen)
    {
        pen.In(Yolk).Bump(default, Face, segments: 40);
        pen.Laugh(Face, half: 0.85f, height: -0.36f, deep: 0.85f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(side * 0.74f, 0.58f, 0.5f), new(0.18f, -0.05f, 1)).Eye(0.74f, pupil: 44, segments: 28);
            pen.In(Blush).OnFront(Face, 1.32f * side, -0.38f).Dome(default, 0.25f, squash: 0.3f);
        }
    }
}
