/*
 * Sets the hull's measures and draws a square welded turret with one thick gun. The gun keeps its
 * default name, because E10Template looks up "gun" and "gun muzzle".
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E10;

/// <summary>A sledgehammer: square head, heavy fist.</summary>
public sealed class E10Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.45f,
        Width = 1.66f,
        Deck = 0.76f,
        Belt = 0.54f,
        WheelRadius = 0.18f,
        Mood = 12,
        Skirt = 0.16f,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("10");
        Grille(hull, z: -0.86f, width: 0.9f, slits: 3);
        hull.OnBothSides(side => side.Pack(Wood, 0.67f, 0.62f, -0.3f, 0.2f, 0.14f, 0.5f));
        var turret = Turret(hull, z: -0.12f, ring: 0.54f);
        turret.In(Team).Welded(1.16f, 1.24f, 0.44f, front: 0.92f, rear: 0.9f, roof: 0.9f);
        turret.In(TeamFitting).Box(0, 0.22f, 0.6f, 0.66f, 0.34f, 0.16f, 0.05f);
        // Centred at 0.45 and 0.024 high, the stripe reaches from 0.438 to 0.462: it dips slightly
        // into the roof at 0.44, so that no gap shows.
        turret.In(Cream).Box(0, 0.45f, -0.03f, 0.12f, 0.024f, 0.94f, 0.004f);
        turret.Hatch(-0.3f, 0.43f, -0.22f);
        turret.Pack(Cloth, 0, 0.18f, -0.66f, 0.8f, 0.2f, 0.18f);
        turret.Roll(0.34f, -0.67f, 0.84f);
        turret.Gun(new(0, 0.22f, 0.62f), calibre: 0.115f, length: 0.98f, MuzzleTip.Drum, sleeve: 0.25f);
    }
}
