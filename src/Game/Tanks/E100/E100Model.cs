/*
 * Draws a long, broad hull and on it a tapering keep with a plank floor, battlements and three
 * guns. DrawBattlements draws one side, and OnBothSides calls it for both. E100Template finds the
 * guns by their names and makes them the main barrel and two more.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E100;

/// <summary>A castle keep with three guns over its wall.</summary>
public sealed class E100Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 3.3f,
        Width = 1.98f,
        Deck = 0.84f,
        Belt = 0.6f,
        Glacis = 0.46f,
        TrackWidth = 0.42f,
        Wheels = 7,
        WheelRadius = 0.19f,
        Skirt = 0.26f,
        Mood = 14,
    };

    protected override void DrawOn(Pen hull)
    {
        // Five links stand 0.25 apart and are 0.21 wide, which leaves 0.04 between neighbours.
        for (var link = -2; link <= 2; link++)
            FrontPlate(hull).In(Steel).Box(link * 0.25f, 0.02f, 0.02f, 0.21f, 0.05f, 0.22f, 0.015f);
        Grille(hull, z: -1.2f, width: 1.1f, slits: 4);
        hull.OnBothSides(side =>
        {
            side.Pack(Wood, 0.83f, 0.7f, -1.05f, 0.26f, 0.18f, 0.62f);
            side.Pack(Cloth, 0.83f, 0.68f, 0.75f, 0.24f, 0.14f, 0.5f);
        });
        var turret = Turret(hull, z: -0.1f, ring: 0.78f);
        turret.In(Team).Slab(0.05f, (0.78f, 0.02f, 0.8f), (0.78f, 0.02f, -0.86f), (0.62f, 0.86f, 0.62f), (0.62f, 0.86f, -0.7f));
        turret.In(TeamFitting).Box(0, 0.92f, -0.04f, 1.44f, 0.16f, 1.52f);
        // Planks -2, 0 and 2 get one paint and -1 and 1 the other, since -1 % 2 is -1 and not 0.
        for (var plank = -2; plank <= 2; plank++)
            turret.In(plank % 2 == 0 ? Plank : Wood).Box(plank * 0.236f, 1, -0.04f, 0.225f, 0.03f, 1.26f, 0.01f);
        turret.OnBothSides(DrawBattlements);
        turret.In(Wood).Box(0, 0.24f, -0.8f, 0.42f, 0.44f, 0.06f, 0.02f);
        turret.Hatch(0, 1.01f, -0.3f, 0.2f);
        turret.Gun(new(0, 0.82f, 0.58f), calibre: 0.095f, length: 1.25f, MuzzleTip.Drum, sleeve: 0.3f);
        // The outer guns need names of their own, by which E100Template asks for them as further
        // barrels.
        turret.Gun(new(-0.36f, 0.7f, 0.58f), calibre: 0.095f, length: 1, MuzzleTip.Drum, sleeve: 0.3f, name: "gun 2");
        turret.Gun(new(0.36f, 0.7f, 0.58f), calibre: 0.095f, length: 1, MuzzleTip.Drum, sleeve: 0.3f, name: "gun 3");
    }

    static void DrawBattlements(Pen side)
    {
        // Mirrored, these two places become four blocks across, at -0.61, -0.2035, 0.2035 and
        // 0.61, evenly 0.407 apart; the inner loop sets such a row at the front and one at the
        // rear.
        foreach (var place in new[] { 0.2035f, 0.61f })
            foreach (var end in new[] { -1, 1 })
                side.In(Team).Box(place, 1.09f, -0.04f + end * 0.69f, 0.25f, 0.2f, 0.14f);
        foreach (var place in new[] { -0.22f, 0.22f })
            side.In(Team).Box(0.65f, 1.09f, -0.04f + place, 0.14f, 0.2f, 0.25f);
        side.In(Dark).Box(0.36f, 0.4f, 0.74f, 0.08f, 0.26f, 0.06f, 0.01f);
        side.Pennant(0.45f, 1, -0.5f, 0.42f);
    }
}
