using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A rocket of tin. One has come down on the moon beside each team, and lies on its belly. Who has flown it bursts out of its hatch.</summary>
static class Rocket
{
    /// <summary>The first team's, which points back to where they start.</summary>
    public static readonly Vector3 Place = new(-13.8f, 0, -8.6f);

    /// <inheritdoc cref="Place"/>
    const float Yaw = 62, Size = 0.86f;

    /// <summary>How high the middle of its body lies, how far behind its place it ends, how thick it is at its hatch and how far that is from its end, in metres.</summary>
    const float High = 1.75f, Tail = 4.2f, Radius = 2.2f, Hatch = 6.6f;

    /// <summary>The scale of who has flown it, beside it.</summary>
    const float Pilot = 0.78f;

    /// <summary>Degrees by which it has rolled towards the camera.</summary>
    const float Roll = 40;

    static readonly Paint Cream = new(0xFFF6E2, 0.35f, glow: 0.1f), Orange = new(0xFF7E26, 0.35f, glow: 0.1f), Gold = new(0xFFC93C, 0.35f), Steel = new(0x67748C, 0.5f), Dark = new(0x1C2450, 0.5f),
        Flame = new(0xFFB02E, 0.1f, glow: 0.7f);

    /// <summary>It waves with both arms, first with one and then with the other.</summary>
    static readonly Clip Waving = new Clip("waving") { IsEndless = true }
        .Turn("left", [(0, default), (0.4f, new(0, 0, 12)), (0.8f, default), (1.2f, new(0, 0, 12)), (1.6f, default), (2.4f, default)])
        .Turn("right", [(0, default), (0.3f, default), (0.7f, new(0, 0, -12)), (1.1f, default), (1.5f, new(0, 0, -12)), (1.9f, default), (2.4f, default)]);

    /// <summary>What is solid of both, and who has flown them.</summary>
    public static IEnumerable<SceneObject> Build()
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Roll));
        foreach (var side in new[] { 1, -1 })
        {
            var alien = Lively.Stand<AlienModel>();
            alien.Add(new ClipPlayer { Clips = [Waving], PlaysAtOnce = true });
            yield return new("rocket", at: side * Place, turn: new(0, Yaw + 90 * (1 - side), 0), scale: new(Size))
            {
                new Obstacle { Size = new(4.4f, 3.6f, 10) },
                new("nose", at: new(0, 0, -6.7f)) { new Obstacle { Size = new(3.4f, 3, 3.6f) } },
                new("alien", at: new(sine * Radius, High + cosine * Radius, Tail - Hatch), scale: new(Pilot)) { alien, new Onlooker { Bow = 0 } },
            };
        }
    }

    /// <param name="pen">In the middle of the map, as a team sees it.</param>
    public static void Draw(Pen pen)
    {
        pen = pen.At(Place, turn: new(0, Yaw, 0), Size);
        DrawBody(pen.At(new(0, High, Tail), turn: new(-90, 0, 0)).At(default, turn: new(0, Roll, 0)));
    }

    /// <param name="pen">At its tail; up is to its nose, and ahead to its hatch.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Flame).Lathe(24, (0.2f, -1.6f), (0.75f, -0.8f), (0.95f, 0));
        pen.In(Steel).Lathe(28, (1.25f, -0.3f), (1, 0.5f), (1.3f, 0.9f));
        pen.In(Cream).Lathe(44, (1.3f, 0.7f), (1.55f, 1.05f), (1.75f, 1.4f), (1.96f, 2.1f), (2.12f, 2.9f), (Radius, 4), (Radius, 7.5f), (2.17f, 8.6f), (2, 9.6f), (1.88f, 10.1f));
        pen.In(Gold).Lathe(44, (2.21f, 8.65f), (2.06f, 9.5f));
        pen.In(Orange).Lathe(44, (1.9f, 10.1f), (1.7f, 10.7f), (1.4f, 11.3f), (1, 11.8f), (0.5f, 12.2f), (0.2f, 12.3f), (0, 12.3f));
        pen.In(Orange).Hoop(new(0, 10.1f, 0), Vector3.UnitY, 1.88f, 0.14f, segments: 44);
        pen.In(Gold).Ball(new(0, 12.45f, 0), 0.4f);
        foreach (var side in new[] { -1, 1 })
            pen.At(default, turn: new(0, 90 * side - Roll, 0)).In(Orange).Slab(0.12f, (0.2f, 4.2f, 1.9f), (0.2f, 1, 1.4f), (0.2f, -1.2f, 3.4f), (0.2f, -1.1f, 3.9f), (0.2f, 1.4f, 3.7f));
        var hatch = pen.At(0, Hatch, Radius - 0.1f);
        hatch.In(Dark).Disc(default, Vector3.UnitZ, 1.7f, 0.2f, segments: 44);
        hatch.In(Steel).Hoop(new(0, 0, 0.2f), Vector3.UnitZ, 1.7f, 0.28f, segments: 44);
    }
}
