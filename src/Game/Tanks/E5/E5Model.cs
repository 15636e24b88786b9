/*
 * Draws an open turret with a row of spare shells behind a raised gun. The shells are mere
 * decoration on the turret; E5Template takes only the gun and its muzzle from here.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E5;

/// <summary>A coal scuttle: open to the sky, with a stubby howitzer that looks at the clouds.</summary>
public sealed class E5Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.15f,
        Width = 1.46f,
        Deck = 0.64f,
        Belt = 0.44f,
        WheelRadius = 0.15f,
        Mood = -8,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("5");
        var turret = Turret(hull, z: -0.28f);
        turret.In(Team).OpenTop(1.06f, 1.06f, 0.42f);
        for (var i = 0; i < 4; i++)
        {
            // The shells stand at x -0.27, -0.09, 0.09 and 0.27; with a radius of 0.07 that leaves
            // 0.04 between neighbours.
            var shell = turret.At(-0.27f + i * 0.18f, 0.1f, -0.38f);
            shell.In(Brass).Rod(default, new(0, 0.24f, 0), 0.07f);
            // The tip begins at 0.24 with radius 0.07, just where the brass case ends.
            shell.In(Cream).At(0, 0.24f, 0).Lathe(10, (0.07f, 0), (0.045f, 0.08f), (0, 0.13f));
        }
        turret.Gun(new(0, 0.3f, 0.12f), calibre: 0.125f, length: 0.78f, sleeve: 0.42f, elevation: 34);
    }
}
