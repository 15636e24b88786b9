/*
 * Draws the tank as a tree of named pieces, which T4Template looks up to attach behaviour and
 * which its clips move by name. DrawOn builds a turret with two beam guns, a pad and a needle;
 * above the pad sit mount, drone and craft, and DrawCraft adds four arms with a rotor each. A
 * piece renamed here must be renamed there too.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T4;

/// <summary>
/// Two beams, and a dragonfly that sits on the part "pad" with hanging wings. What flies is the part "drone"; what is seen of it, and leans in flight, is its
/// part "craft".
/// </summary>
public sealed class T4Model : TankModel
{
    /// <summary>Degrees by which its wings hang down while it sits.</summary>
    const float Droop = 14;

    public override Hull Hull { get; } = new() { Length = 2.3f, Width = 1.5f, Deck = 0.68f, WheelRadius = 0.16f };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: -0.08f, ring: 0.48f);
        turret.In(Team).Welded(1.05f, 1.1f, 0.32f, rear: 0.6f);
        DrawBeam(turret.Piece("gun", at: new(-0.16f, 0.16f, 0.46f)), "gun");
        DrawBeam(turret.Piece("gun 2", at: new(0.16f, 0.16f, 0.46f)), "gun 2");
        var pad = turret.Piece("pad", at: new(0, 0.3f, -0.04f));
        pad.In(Steel).Lathe(12, (0.1f, -0.12f), (0.1f, 0.01f));
        pad.In(Yellow).Disc(default, Vector3.UnitY, 0.36f, 0.04f, 20);
        pad.In(Dark).Disc(new(0, 0.015f, 0), Vector3.UnitY, 0.28f, 0.035f, 20);
        // Belongs to the turret and not to the pad, so it stays in place when the pad moves or the
        // drone leaves.
        var needle = turret.Piece("needle", at: new(0, 0.36f, -0.04f));
        needle.In(Beam).Convex(0.004f, new(-0.06f, 0, -0.1f), new(0.06f, 0, -0.1f), new(0, 0, 0.22f), new(-0.06f, 0.02f, -0.1f), new(0.06f, 0.02f, -0.1f), new(0, 0.02f, 0.22f));
        // Three levels, as each moves for itself: the mount stays as the home to which T4Drone
        // returns, the drone flies, and the craft leans without tilting the mirror, which hangs on
        // the drone.
        DrawCraft(pad.Piece("mount", at: new(0, 0.12f, 0)).Piece("drone").Piece("craft"));
    }

    static void DrawBeam(Pen gun, string name)
    {
        var lens = gun.Along(default, Vector3.UnitZ);
        lens.In(Steel).Lathe(12, (0.09f, 0), (0.09f, 0.2f), (0.055f, 0.26f), (0.055f, 0.56f), (0.09f, 0.62f), (0.09f, 0.68f));
        lens.In(Beam).At(0, 0.67f, 0).Lathe(12, (0.075f, 0), (0.05f, 0.03f), (0, 0.04f));
        // The glass ends at 0.67 + 0.04 = 0.71, so the mark lies on its tip.
        gun.Mark($"{name} muzzle", at: new(0, 0, 0.71f));
    }

    static void DrawCraft(Pen craft)
    {
        craft.In(Cream).Slab(0.03f, (0.14f, 0, 0.2f), (0.14f, 0, -0.2f), (0.09f, 0.14f, 0.12f), (0.09f, 0.14f, -0.16f), (0.18f, 0.06f, 0));
        craft.In(Steel).Disc(new(0, 0.005f, 0), -Vector3.UnitY, 0.17f, 0.03f, 18); // what it throws the light down with
        craft.Piece("eye", at: new(0, 0.06f, 0.19f)).In(Beam).Ball(default, 0.07f, 10);
        for (var i = 0; i < 4; i++)
        {
            // Even arms lie left and odd ones right, 0 and 1 in front. T4Drone chooses which way a
            // rotor spins by the same parity.
            var (right, ahead) = (i % 2 == 0 ? -1 : 1, i < 2 ? 1 : -1);
            var turn = float.RadiansToDegrees(MathF.Atan2(right * 0.42f, ahead * 0.38f));
            var arm = craft.Piece($"arm {i}", at: new(right * 0.08f, 0.07f, ahead * 0.08f), turn: new(Droop, turn, 0));
            arm.In(Steel).Rod(default, new(0, 0, 0.56f), 0.032f);
            arm.In(Team).Hoop(new(0, 0.04f, 0.56f), Vector3.UnitY, 0.27f, 0.028f, 16);
            DrawRotor(arm.Piece($"rotor {i}", at: new(0, 0.05f, 0.56f)));
        }
    }

    static void DrawRotor(Pen rotor)
    {
        rotor.In(Dark).Disc(new(0, -0.03f, 0), Vector3.UnitY, 0.045f, 0.06f, 10);
        // Blades reach 0.13 + 0.11 = 0.24 from the hub, which keeps them inside the hoop of 0.27.
        for (var i = 0; i < 3; i++)
            rotor.In(Dark).At(default, turn: new(0, 120 * i, 0)).At(new(0, 0, 0.13f), turn: new(0, 0, 14)).Box(0, 0, 0, 0.055f, 0.012f, 0.22f, 0.003f);
    }
}
