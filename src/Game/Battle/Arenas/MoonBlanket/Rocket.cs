using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A rocket of tin. One has come down beside each team, and lies on its belly before its smoke, which is cotton wool. Out of its window looks who has flown it.</summary>
static class Rocket
{
    /// <summary>The first team's, which points ahead to the right.</summary>
    static readonly Vector3 Place = new(-13.8f, 0, -8.6f);

    /// <inheritdoc cref="Place"/>
    const float Yaw = 62, Size = 0.86f;

    /// <summary>How high the middle of its body lies, how far behind its place it ends, how thick it is at its window and how far that is from its end, in metres.</summary>
    const float High = 1.75f, Tail = -5.2f, Radius = 2.25f, Window = 4.7f;

    /// <summary>How far from the middle of its body the head of its pilot is.</summary>
    const float Seat = Radius + 0.05f;

    /// <summary>Degrees by which it has rolled towards the camera.</summary>
    const float Roll = 20;

    static readonly Paint Cream = new(0xFFF6E2, 0.35f), Orange = new(0xF4702C, 0.35f), Gold = new(0xFFC93C, 0.35f), Steel = new(0x67748C, 0.5f), Dark = new(0x1C2450, 0.5f),
        Flame = new(0xFFB02E, 0.1f, glow: 0.7f), Cotton = new(0xF4F2FF, 0, glow: 0.12f);

    /// <summary>Balls of cotton wool, with their size.</summary>
    static readonly (float X, float Z, float Radius)[] Smoke =
        [(0, -6.7f, 1.25f), (-1.5f, -6.2f, 1.05f), (1.5f, -6.4f, 1.1f), (-0.9f, -7.9f, 1.1f), (0.9f, -7.8f, 0.95f), (2.4f, -7.2f, 0.7f), (-2.3f, -7.3f, 0.75f), (0.2f, -9, 0.7f)];

    /// <summary>What is solid of both, and who sits in them.</summary>
    public static IEnumerable<SceneObject> Build()
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Roll));
        foreach (var side in new[] { 1, -1 })
            yield return new("rocket", at: side * Place, turn: new(0, Yaw + 90 * (1 - side), 0), scale: new(Size))
            {
                new Obstacle { Size = new(4.4f, 3.6f, 10) },
                new("nose", at: new(0, 0, 6.2f)) { new Obstacle { Size = new(2, 2.6f, 2.6f) } },
                new("smoke", at: new(0, 0, -6.4f)) { new Obstacle { Size = new(4.4f, 1.6f, 3) } },
                new("pilot", at: new(sine * Seat, High + cosine * Seat, Tail + Window)) { Model.Of<PilotModel>().Stand(), new Onlooker { Bow = 0 } },
            };
    }

    /// <param name="pen">In the middle of the map, as a team sees it.</param>
    public static void Draw(Pen pen)
    {
        pen = pen.At(Place, turn: new(0, Yaw, 0), Size);
        DrawBody(pen.At(new(0, High, Tail), turn: new(90, 0, 0)).At(default, turn: new(0, 180 - Roll, 0)));
        foreach (var (x, z, radius) in Smoke)
            pen.In(Cotton).Blob(new(x, 0.55f * radius, z), new(radius, 0.85f * radius, radius), dents: 0.1f, dentSize: 2, seed: (int)(x * 10));
    }

    /// <param name="pen">At its tail; up is to its nose, and ahead to its window.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Flame).Lathe(24, (0.2f, -1.6f), (0.75f, -0.8f), (0.95f, 0));
        pen.In(Steel).Lathe(28, (1.25f, -0.3f), (1, 0.5f), (1.3f, 0.9f));
        pen.In(Cream).Lathe(44, (1.3f, 0.7f), (1.55f, 1.05f), (1.75f, 1.4f), (1.96f, 2.1f), (2.12f, 2.9f), (2.22f, 3.7f), (Radius, 4.6f), (2.23f, 5.5f), (2.14f, 6.3f), (1.98f, 7.1f), (1.78f, 7.8f));
        pen.In(Gold).Lathe(44, (1.83f, 1.55f), (2.04f, 2.35f));
        pen.In(Orange).Lathe(44, (1.8f, 7.75f), (1.42f, 9), (0.9f, 10.2f), (0.3f, 11.2f), (0.12f, 11.5f), (0.12f, 12), (0, 12));
        pen.In(Gold).Ball(new(0, 12.1f, 0), 0.36f);
        pen.In(Orange).Hoop(new(0, 7.75f, 0), Vector3.UnitY, 1.8f, 0.14f, segments: 44);
        for (var i = 0; i < 3; i++)
            pen.At(default, turn: new(0, 120 * i + 60, 0)).In(Orange).Slab(0.12f, (0.2f, 4.2f, 1.9f), (0.2f, 1, 1.4f), (0.2f, -1.2f, 3.4f), (0.2f, -1.1f, 3.9f), (0.2f, 1.4f, 3.7f));
        var window = pen.At(0, Window, Radius - 0.25f);
        window.In(Dark).Disc(default, Vector3.UnitZ, 1.7f, 0.2f, segments: 44);
        window.In(Steel).Hoop(new(0, 0, 0.2f), Vector3.UnitZ, 1.7f, 0.26f, segments: 44);
    }
}
