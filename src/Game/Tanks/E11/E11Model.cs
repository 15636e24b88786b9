/*
 * Draws the hull, a welded turret with one gun, and behind that gun a drum with four shells. The
 * drum is a piece of its own, because E11Template makes it the root for tank components and
 * BaseE11Cpnt turns it after each shot.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E11;

/// <summary>A carousel: shells ride round on the part "drum".</summary>
public sealed class E11Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.5f,
        Width = 1.6f,
        Deck = 0.74f,
        WheelRadius = 0.18f,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("11");
        hull.OnBothSides(side =>
        {
            side.Hatch(0.36f, Hull.Deck, 0.58f, 0.12f);
            side.Pack(Cloth, 0.66f, 0.6f, -0.86f, 0.2f, 0.14f, 0.44f);
        });
        var turret = Turret(hull, z: -0.2f, ring: 0.5f);
        turret.In(Team).Welded(0.95f, 0.86f, 0.3f, front: 0.55f, rear: 0.9f, z: 0.22f);
        turret.In(TeamFitting).At(0, 0.02f, -0.5f).Lathe(22, (0.62f, 0), (0.66f, 0.06f), (0.64f, 0.32f), (0.58f, 0.34f), (0, 0.34f));
        turret.Pennant(0.28f, 0.28f, 0.28f);
        turret.Gun(new(0, 0.17f, 0.62f), calibre: 0.08f, length: 1, MuzzleTip.Double, sleeve: 0.26f);
        // The shells must be drawn on this pen and not on the turret's, or they would stand still
        // while the drum turns.
        var drum = turret.Piece("drum", at: new(0, 0.36f, -0.5f));
        drum.In(Dark).Disc(default, Vector3.UnitY, 0.57f, 0.06f, 22);
        drum.In(Cream).At(0, 0.05f, 0).Lathe(12, (0.09f, 0), (0.09f, 0.14f), (0, 0.19f));
        for (var i = 0; i < 4; i++)
        {
            // The turn comes before the step of 0.36 outwards, which sets the shells on a circle
            // at 0, 90, 180 and 270 degrees.
            var shell = drum.At(default, turn: new(0, i * 90, 0)).At(0, 0.04f, 0.36f);
            shell.In(Brass).Rod(default, new(0, 0.15f, 0), 0.165f, segments: 14);
            shell.In(Cream).At(0, 0.15f, 0).Lathe(14, (0.165f, 0), (0.11f, 0.1f), (0, 0.16f));
        }
    }
}
