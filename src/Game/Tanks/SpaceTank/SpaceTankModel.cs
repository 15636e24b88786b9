/*
 * Draws the saucer in two layers: the rod, the carried bomb and the bomb's mark belong to the
 * hull, while disc, lights, pilot, glass and gun belong to the turret and turn with it.
 * SpaceTankTemplate finds "lights", "arm", "bomb" and "bomb place" by name, so a name changed here
 * must change there too.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.SpaceTank;

/// <summary>A flying saucer that has landed on tracks. Its "lights" run round, its pilot waves with the part "arm", and behind it hangs the "bomb".</summary>
public sealed class SpaceTankModel : TankModel
{
    /// <summary>Half the breadth of the disc, in metres.</summary>
    public const float Disc = 0.92f;

    static readonly Paint Violet = new(0xB26BFF, 0.3f, glow: 0.9f), Skin = new(0x7BE05A, 0.35f);

    public override Hull Hull { get; } = new()
    {
        Length = 2.45f,
        Width = 1.66f,
        Deck = 0.62f,
        Wheels = 4,
        WheelRadius = 0.18f,
        Mood = -14,
        Trim = Brass,
    };

    protected override void DrawOn(Pen hull)
    {
        hull.In(Steel).Rod(new(-0.44f, 0.56f, -1.05f), new(-0.44f, 0.66f, -1.2f), 0.05f);
        SpaceBombModel.DrawBomb(hull.Piece("bomb", at: new(-0.44f, 0.74f, -1.26f)), radius: 0.19f);
        // A bomb of radius 0.3 reaches forward to -1.55 from here, clear of the hull, whose half
        // length is 1.225.
        hull.Mark("bomb place", at: new(0, 0.45f, -1.85f));

        var turret = Turret(hull, z: 0, ring: 0.5f);
        // Pairs of radius and height, raised by 0.06: the top lies at 0.41, so the brass collar
        // that starts at 0.37 is sunk into it.
        turret.In(Team).At(0, 0.06f, 0).Lathe(32, (0.4f, 0), (Disc - 0.04f, 0.13f), (Disc, 0.17f), (Disc - 0.04f, 0.21f), (0.46f, 0.35f), (0.4f, 0.35f));
        turret.In(Violet).Hoop(new(0, 0.23f, 0), Vector3.UnitY, Disc - 0.015f, 0.028f, 32);
        turret.In(Brass).At(0, 0.37f, 0).Lathe(22, (0.44f, 0), (0.44f, 0.05f), (0.4f, 0.06f));
        turret.In(Dark).Disc(new(0, 0.36f, 0), Vector3.UnitY, 0.39f, 0.02f, 20);
        var lights = turret.Piece("lights");
        for (var i = 0; i < 8; i++)
        {
            // Steps of 45 degrees on a circle of 0.7: i = 2 gives sin 1 and cos 0, a light at x
            // 0.7.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 8);
            lights.In(i % 2 == 0 ? Lamp : Violet).Dome(new(sin * 0.7f, 0.33f, cos * 0.7f), 0.075f, squash: 0.7f, segments: 10);
        }
        DrawPilot(turret);
        turret.In(Glass).Slab(0.012f, (0, 0.38f, 0.44f), (0.28f, 0.38f, 0.33f), (0, 0.56f, 0.38f), (0.22f, 0.53f, 0.3f), (0, 0.38f, 0.41f), (0, 0.56f, 0.35f));
        var gun = turret.Gun(new(0, 0.15f, 0.62f), calibre: 0.065f, length: 0.88f, MuzzleTip.Bell, sleeve: 0.35f);
        for (var i = 0; i < 3; i++)
            gun.In(Violet).Hoop(new(0, 0, 0.48f + i * 0.1f), Vector3.UnitZ, 0.115f - i * 0.018f, 0.02f, 14);
    }

    static void DrawPilot(Pen turret)
    {
        turret.In(Cream).At(0, 0.36f, -0.02f).Lathe(14, (0.2f, 0), (0.17f, 0.12f), (0.08f, 0.2f));
        // Its underside is at 0.455 and the body ends at 0.56, so the two overlap and no gap shows
        // at the neck.
        turret.In(Skin).Ball(new(0, 0.7f, 0), 0.245f, segments: 20);
        turret.In(Black).Tube(0.013f, new(-0.07f, 0.615f, 0.225f), new(0, 0.59f, 0.235f), new(0.07f, 0.615f, 0.225f));
        turret.OnBothSides(static side =>
        {
            side.In(Black).Ball(new(0.105f, 0.735f, 0.17f), 0.085f, segments: 12);
            side.In(White).Ball(new(0.125f, 0.785f, 0.225f), 0.025f, segments: 6);
            side.In(Skin).Rod(new(0.08f, 0.88f, -0.02f), new(0.17f, 1.08f, -0.06f), 0.028f, segments: 8);
            side.In(Violet).Ball(new(0.175f, 1.1f, -0.06f), 0.052f, segments: 8);
        });
        // A piece with its origin at the shoulder, so that the wave turns it there; arm and hand
        // are drawn from that point.
        var arm = turret.Piece("arm", at: new(0.14f, 0.49f, 0));
        arm.In(Skin).Tube(0.05f, default, new(0.18f, 0.02f, 0.02f), new(0.35f, -0.02f, 0.06f));
        arm.In(Skin).Ball(new(0.4f, -0.01f, 0.07f), 0.09f, segments: 12);
    }
}
