using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.ItalianCannon;

/// <summary>
/// A bronze bombard on cart wheels. Its "cradle" lifts the "gun", out of which the "gun chase" runs; "left wheel", "right wheel" and the legs of the trail,
/// "left trail" and "right trail", fold down; the "battery" carries two small guns.
/// </summary>
public sealed class ItalianCannonModel : TankModel
{
    /// <summary>How high the barrel stands by itself, in degrees.</summary>
    public const float RestElevation = 10;

    /// <summary>Metres from the trunnion to the mouth of the barrel while it is drawn in.</summary>
    const float Mouth = 1.02f;

    public override Hull Hull { get; } = new()
    {
        Length = 2.45f,
        Width = 1.4f,
        Deck = 0.62f,
        WheelRadius = 0.16f,
        Mood = 4,
        Trim = Brass,
    };

    protected override bool AimsWithHull => true;

    protected override void DrawOn(Pen hull)
    {
        var plate = FrontPlate(hull);
        plate.In(Brass).Box(0, 0, 0, 0.7f, 0.025f, 0.16f, 0.01f);
        for (var i = 0; i < 4; i++)
            plate.In(Team).Dome(new((i - 1.5f) * 0.17f, 0.012f, 0), 0.045f, squash: 0.8f, segments: 8);
        foreach (var (side, right) in new[] { ("left", -1), ("right", 1) })
        {
            DrawWheel(hull.Piece($"{side} wheel", at: new(right * 0.78f, 0.9f, -0.05f)));
            DrawLeg(hull.Piece($"{side} trail", at: new(right * 0.3f, 0.68f, -0.72f), turn: new(4, right * -8, 0)).Piece($"{side} leg"));
            hull.Mark($"{side} ground", at: new(right * 1.3f, 0.05f, -0.05f));
        }
        hull.Mark("furrow", at: new(0, 0.05f, -1.9f));

        var turret = Turret(hull, z: -0.05f, ring: 0.5f);
        turret.OnBothSides(side => side.In(Team).Convex(0.03f, new(0.25f, 0.02f, 0.58f), new(0.37f, 0.02f, 0.58f), new(0.25f, 0.02f, -0.7f),
            new(0.37f, 0.02f, -0.7f), new(0.25f, 0.46f, 0.18f), new(0.37f, 0.46f, 0.18f), new(0.25f, 0.46f, -0.22f), new(0.37f, 0.46f, -0.22f)));
        DrawBarrel(turret.Piece("cradle", at: new(0, 0.42f, 0), turn: new(-RestElevation, 0, 0)));

        var battery = turret.Piece("battery", at: new(0, 0.12f, 0.34f));
        battery.In(TeamFitting).Box(0, -0.05f, 0, 1.08f, 0.06f, 0.12f, 0.012f);
        foreach (var (side, right) in new[] { ("left", -1), ("right", 1) })
            battery.Gun(new(right * 0.5f, 0, 0), calibre: 0.055f, length: 0.5f, MuzzleTip.Bell, sleeve: 0.3f, name: $"gun {side}");
    }

    /// <summary>Of planks, with eight spokes and a hub of brass.</summary>
    static void DrawWheel(Pen wheel)
    {
        const float Thickness = 0.07f;
        var rim = wheel.Along(new(-Thickness, 0, 0), Vector3.UnitX);
        rim.In(Plank).Lathe(24, (0.4f, 0), (0.49f, 0), (0.51f, 0.02f), (0.51f, 0.12f), (0.49f, 0.14f), (0.4f, 0.14f), (0.4f, 0));
        rim.In(Steel).Lathe(24, (0.516f, 0.03f), (0.528f, 0.035f), (0.528f, 0.105f), (0.516f, 0.11f));
        for (var i = 0; i < 4; i++)
            wheel.At(default, turn: new(i * 45, 0, 0)).In(Wood).Box(0, 0, 0, 0.06f, 0.075f, 0.84f, 0.01f);
        wheel.In(Brass).Rod(new(-0.11f, 0, 0), new(0.11f, 0, 0), 0.1f, segments: 14);
    }

    /// <summary>A plank with a spade at its end.</summary>
    static void DrawLeg(Pen leg)
    {
        leg.In(Plank).Box(0, 0, -0.44f, 0.15f, 0.1f, 1.0f, 0.025f);
        leg.In(Steel).Box(0, -0.06f, -0.95f, 0.32f, 0.26f, 0.06f, 0.015f);
        leg.In(Brass).Box(0, 0, -0.2f, 0.17f, 0.115f, 0.07f, 0.01f);
        leg.In(Brass).Box(0, 0, -0.7f, 0.17f, 0.115f, 0.07f, 0.01f);
    }

    static void DrawBarrel(Pen cradle)
    {
        cradle.OnBothSides(side => side.In(Steel).Rod(new(0.2f, 0, 0), new(0.4f, 0, 0), 0.07f, segments: 12));
        var gun = cradle.Piece("gun");
        gun.Along(new(0, 0, -0.62f), Vector3.UnitZ).In(Brass).Lathe(20, (0, -0.16f), (0.07f, -0.13f), (0.07f, -0.07f), (0.05f, -0.02f), (0.2f, 0),
            (0.25f, 0.06f), (0.25f, 0.16f), (0.225f, 0.2f), (0.215f, 0.6f), (0.24f, 0.62f), (0.24f, 0.7f), (0.215f, 0.72f), (0.21f, 1.04f),
            (0.235f, 1.06f), (0.235f, 1.14f), (0.17f, 1.16f));
        gun.OnBothSides(side => side.In(Brass).Tube(0.028f, new(0.05f, 0.2f, -0.04f), new(0.05f, 0.29f, 0), new(0.05f, 0.2f, 0.08f)));
        var chase = gun.Piece("gun chase");
        chase.Along(new(0, 0, -0.2f), Vector3.UnitZ).In(Brass).Lathe(20, (0.17f, 0), (0.172f, 0.62f), (0.165f, 1.04f), (0.225f, 1.16f),
            (0.225f, 1.22f), (0.135f, 1.22f));
        chase.In(Black).Disc(new(0, 0, Mouth - 0.012f), Vector3.UnitZ, 0.14f, 0.014f);
        chase.Mark("gun muzzle", at: new(0, 0, Mouth));
    }
}
