using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T60;

/// <summary>
/// Four guns around a pinwheel. The part "wheel" turns on the part "launcher", a gumball machine that hides between the guns. They stand on "corner 0" to
/// "corner 3": ahead on the right first, then against the clock.
/// </summary>
public sealed class T60Model : TankModel
{
    /// <summary>Metres from the middle of the turret to the foot of each gun, and how high that is.</summary>
    const float Reach = 0.5f, Foot = 0.24f;

    static readonly Paint Mint = new(0x9BE3C4, 0.5f), Cherry = new(0xE5482F, 0.5f);
    static readonly Paint[] Gumballs = [Pink, Yellow, Mint, Cherry, White];

    public override Hull Hull { get; } = new()
    {
        Length = 2.35f,
        Width = 1.66f,
        Deck = 0.7f,
        Wheels = 4,
        WheelRadius = 0.19f,
        Mood = -6,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: 0, ring: 0.5f);
        turret.In(Team).Slab(0.04f, (0.3f, 0.02f, 0.62f), (0.62f, 0.02f, 0.3f), (0.62f, 0.02f, -0.3f), (0.3f, 0.02f, -0.62f),
            (0.24f, 0.26f, 0.5f), (0.5f, 0.26f, 0.24f), (0.5f, 0.26f, -0.24f), (0.24f, 0.26f, -0.5f));
        for (var i = 0; i < 4; i++)
            DrawCorner(turret, i);
        DrawLauncher(turret.Piece("launcher", at: new(0, 0.14f, 0)));
    }

    static void DrawCorner(Pen turret, int number)
    {
        var yaw = 45 - 90 * number;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(yaw));
        var corner = turret.Piece($"corner {number}", at: new(Reach * sin, Foot, Reach * cos), turn: new(0, yaw, 0));
        corner.In(Cream).At(0, -0.06f, 0).Lathe(16, (0.25f, 0), (0.25f, 0.05f));
        corner.In(Team).Dome(default, 0.23f, squash: 0.85f);
        corner.Gun(new(0, 0.07f, 0.16f), calibre: 0.055f, length: 0.62f, sleeve: 0.2f, name: $"gun {number}");
    }

    static void DrawLauncher(Pen launcher)
    {
        launcher.In(Cherry).Lathe(18, (0.23f, -0.1f), (0.23f, 0.02f), (0.2f, 0.04f));
        launcher.In(Glass).Lathe(18, (0.19f, 0.03f), (0.2f, 0.24f));
        launcher.In(Cherry).Lathe(18, (0.2f, 0.23f), (0.23f, 0.25f), (0.23f, 0.29f), (0.05f, 0.33f));
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + i / 8 * 0.5f) / 8);
            launcher.In(Gumballs[i % Gumballs.Length]).Blob(new(sin * 0.175f, 0.085f + i / 8 * 0.095f, cos * 0.175f), new(0.055f), fineness: 1, dents: 0);
        }
        foreach (var (side, right) in new[] { ("left", -1), ("right", 1) })
        {
            var tube = launcher.Piece($"{side} tube", at: new(right * 0.27f, 0.06f, -0.1f), turn: new(-24, 0, 0));
            tube.LaunchTube(Cream, default, Vector3.UnitZ, radius: 0.09f, length: 0.34f, Pink);
            tube.Mark($"{side} tube muzzle", at: new(0, 0, 0.4f));
        }
        launcher.In(Steel).Rod(new(0, 0.3f, 0), new(0, 0.4f, 0), 0.03f);
        DrawWheel(launcher.Piece("wheel", at: new(0, 0.38f, 0)));
    }

    /// <summary>Four sheets of paper, each with a corner that is folded to the middle.</summary>
    static void DrawWheel(Pen wheel)
    {
        for (var i = 0; i < 4; i++)
        {
            var blade = wheel.At(default, turn: new(0, 90 * i, 0));
            blade.In(i % 2 == 0 ? Yellow : Pink).Convex(0.004f, Sheet(new(0, 0, 0), new(0.02f, 0.02f, 0.5f), new(0.34f, 0.1f, 0.34f)));
            blade.In(White).Convex(0.004f, Sheet(new(0, 0.03f, 0), new(0.34f, 0.12f, 0.34f), new(0.17f, 0.1f, 0.06f)));
        }
        wheel.In(Cherry).Ball(new(0, 0.06f, 0), 0.07f, 12);
    }

    static IEnumerable<Vector3> Sheet(params Vector3[] corners) => corners.Concat(corners.Select(static corner => corner + new Vector3(0, 0.014f, 0)));
}
