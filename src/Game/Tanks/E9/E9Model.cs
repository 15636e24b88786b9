/*
 * Draws a wedge that sits directly on the deck, with the gun in its nose. The model declares that
 * it aims with the hull, and E9Template arms it with a turret of the tank destroyer kind.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E9;

/// <summary>A doorstop: a wedge with a nose.</summary>
public sealed class E9Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.3f,
        Width = 1.5f,
        Deck = 0.6f,
        Belt = 0.46f,
        WheelRadius = 0.155f,
        WheelRise = 0.08f,
        Mood = 20,
        HasBareTracks = true,
    };

    protected override bool AimsWithHull => true;

    protected override void DrawOn(Pen hull)
    {
        // The height is read from the hull, so the wedge follows a change of Deck.
        var turret = hull.Piece("turret", at: new(0, Hull.Deck, 0));
        // The roof falls from 0.36 to 0.04 between z -0.45 and 0.98, which is 12.6 degrees. The
        // arrow's bars are tilted by the same angle, and must change with it.
        turret.In(Team).Slab(0.045f, (0.62f, 0, -0.95f), (0.58f, 0, 0.82f), (0.4f, 0.36f, -0.92f), (0.4f, 0.36f, -0.45f), (0.28f, 0.04f, 0.98f));
        turret.In(TeamFitting).Along(new(0, 0.12f, 0.6f), Vector3.UnitZ).Lathe(16, (0.24f, 0), (0.22f, 0.12f), (0.14f, 0.2f));
        // an arrow: the whole tank aims
        turret.In(Cream).OnBothSides(side => side.At(new(0.14f, 0.264f, 0.08f), turn: new(12.6f, -38, 0)).Box(0, 0, 0, 0.11f, 0.03f, 0.5f, 0.01f));
        turret.Hatch(0, 0.35f, -0.66f);
        turret.Gun(new(0, 0.12f, 0.66f), calibre: 0.075f, length: 1.05f, sleeve: 0.22f);
    }
}
