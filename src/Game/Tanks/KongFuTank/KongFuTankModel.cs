/*
 * Draws the tank from simple solids: emblem and dojo on the hull, then a turret that carries the
 * legs and the fighter. What has to move or be switched on its own gets a named piece, and shapes
 * in it are measured from that piece's origin. Heights of dojo and turret start from Hull.Deck, so
 * they rise with it; those of the fighter start from his hips.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.KongFuTank;

/// <summary>
/// A wooden fighter on the deck of his dojo, between four lanterns. The part "fighter" turns about his hips; his arms are straight tubes, which
/// <see cref="MoveClips"/> stretches to his fists.
/// </summary>
public sealed class KongFuTankModel : TankModel
{
    /// <summary>How far before his shoulders his fists rest, in metres.</summary>
    public const float ArmLength = 0.42f;

    static readonly Paint Red = new(0xFF3B30, 0.3f, glow: 1), DimRed = new(0x5A1512, 0.4f), Flame = new(0xFFD9A0, 0.3f, glow: 1), Paper = new(0x8A7A66, 0.1f);

    public override Hull Hull { get; } = new() { Length = 2.4f, Width = 1.7f, Deck = 0.66f, WheelRadius = 0.18f, Mood = 14, Trim = Brass };

    protected override void DrawOn(Pen hull)
    {
        DrawEmblem(FrontPlate(hull));
        DrawDojo(hull);
        var turret = Turret(hull, z: -0.2f, ring: 0.36f, height: Hull.Deck + 0.12f);
        turret.Mark("gust muzzle", at: new(0, 0.52f, 0.3f), turn: new(9, 0, 0));
        foreach (var (name, side) in new[] { ("left", -1), ("right", 1) })
        {
            // The legs hang on the turret, not on the fighter, so they stay put when he turns
            // about his hips; both start at height 0.34.
            var leg = turret.Piece($"{name} leg", at: new(side * 0.13f, 0.34f, 0));
            leg.In(Wood).Tube(0.1f, default, new(side * 0.1f, -0.14f, 0.05f), new(side * 0.08f, -0.27f, 0.02f));
            leg.In(Dark).Box(side * 0.08f, -0.27f, 0.06f, 0.17f, 0.09f, 0.3f);
        }
        DrawFighter(turret.Piece("fighter", at: new(0, 0.34f, 0)));
    }

    /// <summary>Two drops that chase each other, a dark one and a light one.</summary>
    static void DrawEmblem(Pen plate)
    {
        const float Radius = 0.2f;
        plate.In(White).Disc(default, Vector3.UnitY, Radius, 0.012f, 18);
        // Nine points from 0 to 180 degrees make a half disc on the side of positive x, with
        // radius 0.2 * 0.93 = 0.186. The drops have half of that, 0.093, as radius and as distance
        // from the centre, so they touch in the middle and end at its rim. Each layer is thicker
        // than the one below, from 0.012 to 0.03, or it would be hidden.
        var half = Enumerable.Range(0, 9).Select(static i => MathF.SinCos(i * MathF.PI / 8)).Select(static way => Radius * 0.93f * new Vector2(way.Sin, way.Cos));
        plate.In(Black).Plate([.. half], 0, 0.016f, 0);
        foreach (var (drop, eye, z) in new[] { (White, Black, 0.093f), (Black, White, -0.093f) })
        {
            plate.In(drop).Disc(new(0, 0, z), Vector3.UnitY, 0.093f, 0.024f, 12);
            plate.In(eye).Disc(new(0, 0, z), Vector3.UnitY, 0.03f, 0.03f, 8);
        }
    }

    void DrawDojo(Pen hull)
    {
        var deck = Hull.Deck;
        hull.In(Team).Box(0, deck + 0.03f, -0.24f, 1.86f, 0.1f, 1.84f);
        // Planks lie 0.25 apart, from x -0.625 to 0.625, and are 0.235 wide, which leaves a gap of
        // 0.015 between them.
        for (var i = 0; i < 6; i++)
            hull.In(i % 2 == 0 ? Plank : Wood).Box(-0.625f + i * 0.25f, deck + 0.08f, -0.24f, 0.235f, 0.05f, 1.42f, 0.012f);
        for (var i = 0; i < 4; i++)
        {
            // Goes round the deck: front left, front right, back right, back left.
            var foot = new Vector3(i is 0 or 3 ? -0.86f : 0.86f, deck + 0.05f, i < 2 ? 0.6f : -1.08f);
            hull.In(Wood).Rod(foot, foot + new Vector3(0, 0.24f, 0), 0.035f);
            hull.In(Paper).Ball(foot + new Vector3(0, 0.3f, 0), 0.08f, 8);
            // Slightly larger than the paper ball (0.095 against 0.08), so it covers that while it
            // is shown.
            hull.Piece($"flame {i}", at: foot + new Vector3(0, 0.3f, 0)).In(Flame).Ball(default, 0.095f, 10);
        }
        var light = new Vector3(0, deck + 0.09f, -0.98f);
        hull.In(Brass).Disc(light - new Vector3(0, 0.02f, 0), Vector3.UnitY, 0.12f, 0.04f);
        hull.In(DimRed).Dome(light, 0.08f, segments: 10);
        // Lies 0.01 outside the dim dome: switched on it hides that one, switched off it uncovers
        // it.
        hull.Piece("light", at: light).In(Red).Dome(default, 0.09f, segments: 10);
    }

    static void DrawFighter(Pen body)
    {
        body.In(Team).Slab(0.05f, (0.24f, -0.08f, 0.15f), (0.24f, -0.08f, -0.15f), (0.33f, 0.32f, 0.17f),
            (0.33f, 0.32f, -0.16f), (0.2f, 0.44f, 0.1f), (0.2f, 0.44f, -0.1f));
        body.In(Black).Box(0, 0.02f, 0, 0.56f, 0.09f, 0.36f, 0.02f);
        body.In(Black).Box(0.1f, -0.06f, 0.18f, 0.06f, 0.18f, 0.03f, 0.01f);
        body.In(Plank).Ball(new(0, 0.64f, 0.02f), 0.23f);
        // The band's radius of 0.242 must stay above the head's 0.23, or it would sink into it.
        body.In(Cream).At(0, 0.65f, 0.02f).Lathe(16, (0.242f, 0), (0.242f, 0.08f));
        body.In(Black).Ball(new(0, 0.88f, -0.02f), 0.08f, 10);
        body.OnBothSides(static side =>
        {
            side.In(Black).Ball(new(0.09f, 0.64f, 0.22f), 0.03f, 8);
            side.At(new(0.06f, 0.69f, -0.23f), turn: new(-20, 20, 0)).In(Cream).Box(0, 0, -0.12f, 0.06f, 0.03f, 0.28f, 0.01f);
        });
        foreach (var (name, side) in new[] { ("left", -1), ("right", 1) })
        {
            var shoulder = new Vector3(side * 0.33f, 0.28f, 0.02f);
            var arm = body.Piece($"{name} arm", at: shoulder);
            arm.In(Team).Ball(default, 0.13f, 12);
            arm.In(Plank).Tube(0.08f, default, new(0, 0, ArmLength));
            // The fist is a sibling of the arm, so stretching the arm doesn't distort it. At rest
            // its centre is where the tube ends: for the left one x -0.33, z 0.02 + 0.42 = 0.44.
            var fist = body.Piece($"{name} fist", at: shoulder + new Vector3(0, 0, ArmLength));
            fist.In(Cream).Rod(new(0, 0, -0.15f), new(0, 0, -0.06f), 0.11f, segments: 12);
            fist.In(Team).Ball(default, 0.18f);
            fist.In(Team).Ball(new(-side * 0.13f, 0.06f, 0.02f), 0.075f, 8);
        }
    }
}
