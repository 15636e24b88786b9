/*
 * Builds the tank's look from a hull description and a turret drawn on it. Both guns belong to one
 * turret, so they turn together, and E2Template finds them by name.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E2;

/// <summary>Two short guns in one wide face.</summary>
public sealed class E2Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.05f,
        Width = 1.46f,
        Deck = 0.7f,
        Belt = 0.48f,
        Wheels = 4,
        WheelRadius = 0.18f,
        Mood = -4,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("2");
        Grille(hull, z: -0.72f, width: 0.5f, slits: 3);
        var turret = Turret(hull, z: -0.1f, ring: 0.48f);
        turret.In(Team).Welded(0.8f, 1.52f, 0.36f, front: 0.9f, rear: 0.5f, z: 0.05f);
        turret.In(Cream).Box(0, 0.365f, 0.05f, 0.1f, 0.03f, 0.64f, 0.01f);
        turret.OnBothSides(side => side.Hatch(0.4f, 0.35f, 0.02f, 0.14f));
        turret.Gun(new(-0.42f, 0.18f, 0.42f), calibre: 0.07f, length: 0.8f);
        // It needs a name of its own: E2Template asks for "gun 2" as the further barrel, beside
        // "gun".
        turret.Gun(new(0.42f, 0.18f, 0.42f), calibre: 0.07f, length: 0.8f, name: "gun 2");
    }
}
