using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A robot of tin. A magnet on the left pulls it through the air by its iron boots, and it laughs. It leans back, for one looks down on it.</summary>
sealed class FlyingRobotModel : Model
{
    /// <summary>All of it.</summary>
    public const string Flying = "flying";

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(3, 3, 2.6f);

    /// <summary>Degrees: how far it leans back, how far its feet are ahead of it, and how far it holds its head up.</summary>
    const float Lean = 51, Tilt = 68, Nod = -46;

    const float Large = 0.98f;

    /// <summary>From the middle of its face to the surface, in metres.</summary>
    static readonly Vector3 Face = new(2, 1.4f, 0.6f);

    static readonly Paint Tin = new(0x6A97F2, 0.6f, glow: 0.15f), Joint = new(0xE8F0FF, 0.5f, glow: 0.2f), Iron = new(0x5A3FD8, 0.45f, glow: 0.15f), Yellow = new(0xFFC11F, 0.4f, glow: 0.2f), Cream = new(0xFFF6E0, 0.25f, glow: 0.25f), Blush = new(0xFF86A6, 0.1f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    /// <summary>For whom it faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        var body = pen.Piece(Flying).At(default, turn: new(0, 180, 0), scale: Large).At(new(0, 3.4f, 0), turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, Tilt));
        DrawBox(body.In(Tin), new(2.9f, 2.5f, 2), 0.6f);
        DrawBox(body.At(0, 0.1f, 0.85f).In(Yellow), new(1.7f, 1.3f, 0.5f), 0.24f);
        DrawLeg(body, new(0.8f, -1, 0), new(1.2f, -2, 0.2f), new(1.25f, -3.3f, 0.2f));
        DrawLeg(body, new(-0.8f, -1, 0), new(-1.2f, -1.9f, 0.4f), new(-1.15f, -2.7f, 0.5f));
        DrawArm(body, new(1.4f, 0.7f, 0), new(2.6f, 0.2f, 0.5f), new(4, 0.2f, 0.9f));
        DrawArm(body, new(-1.4f, 0.7f, 0), new(-2.4f, 1.2f, 0.5f), new(-3, 2.7f, 0.7f));
        DrawHead(body.At(new(0, 1.3f, 0.3f), turn: new(0, 0, Nod)).At(0, 1.6f, 0));
    }

    /// <summary>Round all over, around the pen.</summary>
    static void DrawBox(Pen pen, Vector3 size, float bend)
    {
        foreach (var way in new[] { Vector3.UnitZ, -Vector3.UnitZ })
            pen.Along(default, way).Cushion(new(size.X, size.Z / 2, size.Y), bend);
    }

    static void DrawLeg(Pen pen, Vector3 hip, Vector3 knee, Vector3 foot)
    {
        pen.In(Joint).Bolster(14, (hip, 0.42f), (knee, 0.4f), (foot, 0.4f));
        pen.Along(foot, foot - knee).In(Iron).Lathe(28, (0, -0.6f), (0.7f, -0.55f), (0.95f, -0.3f), (1.05f, 0.2f), (0.95f, 0.5f), (0.75f, 0.6f), (0, 0.6f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Joint).Bolster(14, (shoulder, 0.4f), (elbow, 0.38f), (hand, 0.36f));
        pen.In(Yellow).Egg(hand, new(0.78f, 0.78f, 0.65f), segments: 22);
    }

    /// <summary>It looks along z, and to the magnet.</summary>
    static void DrawHead(Pen pen)
    {
        DrawBox(pen.In(Tin), new(4.7f, 3.4f, 2.4f), 0.8f);
        var face = pen.At(0, 0, 1);
        face.In(Cream).Bump(default, Face, segments: 36);
        face.Laugh(Face, half: 0.95f, height: -0.42f, deep: 0.85f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Iron).Disc(new(side * 2.25f, 0, 0), Vector3.UnitX * side, 0.75f, 0.45f, segments: 24);
            face.Along(new(side * 0.9f, 0.5f, 0.1f), new(0.3f, -0.06f, 1)).Eye(0.95f, pupil: 50, segments: 30);
            face.In(Blush).OnFront(Face, 1.5f * side, -0.5f).Dome(default, 0.28f, squash: 0.3f);
        }
        pen.In(Joint).Rod(new(0, 1.6f, 0), new(0, 2.3f, 0), 0.17f);
        pen.In(Yellow).Ball(new(0, 2.6f, 0), 0.5f, segments: 18);
    }
}
