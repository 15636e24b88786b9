/*
 * Gives the measures of the hull, and draws a turret that carries a small globe and a missile on
 * its launcher. The names of the pieces are a contract: the clip in T31Template moves "cap" and
 * scales "glass", and its turret is built from "launcher" and "launcher muzzle".
 */
using Game.Combat.Missiles;
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T31;

/// <summary>A snow globe beside a missile. The part "glass" can leave its foot, and "cap" is its hat.</summary>
public sealed class T31Model : TankModel
{
    static readonly Paint Ice = new(0x8FE9F5, 1);

    public override Hull Hull { get; } = new()
    {
        Length = 2.3f,
        Width = 1.6f,
        Deck = 0.66f,
        Belt = 0.48f,
        Bow = 0.25f,
        Nose = 1.2f,
        Wheels = 4,
        WheelRadius = 0.19f,
        Mood = 6,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: 0);
        turret.In(Team).Welded(1.3f, 1.22f, 0.24f, front: 0.7f, rear: 0.8f);
        turret.Hatch(0.32f, 0.23f, -0.46f, 0.12f);
        turret.In(Wood).At(0.32f, 0.23f, 0.02f).Lathe(18, (0.31f, 0), (0.31f, 0.07f), (0.25f, 0.13f), (0, 0.13f));
        DrawGlobe(turret.Piece("glass", at: new(0.32f, 0.5f, 0.02f)));

        // The missile and the muzzle are pieces of the launcher, so they follow when it is raised.
        // The muzzle is turned by 180 degrees, so it looks backwards.
        var launcher = turret.Piece("launcher", at: new(-0.3f, 0.34f, 0.2f), turn: new(-4, 0, 0));
        launcher.In(Steel).Box(0, -0.06f, -0.35f, 0.24f, 0.06f, 1.1f, 0.015f);
        launcher.Piece("missile", at: new(0, 0.08f, 0.36f)).Missile(default, -Vector3.UnitZ, length: 1.34f, radius: 0.135f, Yellow);
        launcher.Mark("launcher muzzle", at: new(0, 0.1f, -0.6f), turn: new(0, 180, 0));
    }

    /// <summary>
    /// The origin is the middle of the globe, so scaling "glass" squeezes it evenly about that
    /// point, and the cap goes along. The rim of the cap is 0.13 wide at a height of 0.25, where
    /// the glass still has a radius of about 0.147: it sinks in and leaves no gap.
    /// </summary>
    static void DrawGlobe(Pen glass)
    {
        glass.In(Ice).Dome(default, 0.29f, latitude: -40, segments: 18);
        glass.In(White).At(0, -0.19f, 0).Lathe(16, (0.24f, 0), (0.288f, 0.1f), (0.293f, 0.17f), (0.28f, 0.17f));
        var cap = glass.Piece("cap", at: new(0, 0.27f, 0)).In(Brass);
        cap.Lathe(14, (0.13f, -0.02f), (0.11f, 0.05f), (0.04f, 0.08f), (0, 0.12f));
    }
}
