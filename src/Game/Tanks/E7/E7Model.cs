/*
 * Draws a small cabin between two launch tubes. There is no gun piece to move: E7Template takes
 * only the two muzzle marks, from which E7Turret launches its missiles one after the other.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E7;

/// <summary>Saddlebags: two fat missile tubes in the place of a gun.</summary>
public sealed class E7Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.15f,
        Width = 1.6f,
        Deck = 0.66f,
        Belt = 0.46f,
        WheelRadius = 0.16f,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("7");
        var turret = Turret(hull, z: 0, ring: 0.3f);
        turret.In(Team).Slab(0.04f, (0.22f, 0.02f, 0.52f), (0.26f, 0.02f, -0.62f), (0.17f, 0.3f, 0.28f), (0.2f, 0.36f, -0.55f));
        turret.In(Glass).Box(0, 0.22f, 0.4f, 0.26f, 0.1f, 0.03f, 0.01f);
        turret.Hatch(0, 0.33f, -0.25f, 0.14f);
        turret.OnBothSides(side =>
        {
            var (tail, ahead) = (new Vector3(0.48f, 0.2f, -0.78f), new Vector3(0, 0.05f, 1));
            side.LaunchTube(Team, tail, ahead, radius: 0.225f, length: 1.52f, Yellow);
            // The straps are 0.01 wider than the tube's radius of 0.225, so that they stand out
            // from it.
            foreach (var strap in new[] { 0.28f, 1.18f })
                side.In(Cream).Along(tail, ahead).Lathe(16, (0.235f, strap), (0.235f, strap + 0.08f));
        });
        // The marks follow the tubes by hand: a tube climbs 0.05 for each 1 ahead, so its mouth is
        // near height 0.2 + 1.52 * 0.05 = 0.276. Whoever moves the tubes must move both marks.
        turret.Mark("gun muzzle", at: new(0.48f, 0.27f, 0.72f));
        turret.Mark("gun 2 muzzle", at: new(-0.48f, 0.27f, 0.72f));
    }
}
