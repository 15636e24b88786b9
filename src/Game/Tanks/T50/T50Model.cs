using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T50;

/// <summary>
/// A horseshoe magnet that holds up whatever it has drawn to it. Three guns wait behind "lid 1" to "lid 3" in its left side, each
/// on a carriage "port 1" to "port 3", and the part "rail" lies along its right side. The lamps "left lamp" and "right lamp" stand above them.
/// </summary>
public sealed class T50Model : TankModel
{
    /// <summary>What the magnet holds is so far above the deck, in metres.</summary>
    public const float Reach = 0.37f;

    /// <summary>How far the middle of a box of guns is aside, and how high, in metres.</summary>
    const float Aside = 0.7f, Height = 0.85f;

    /// <summary>From port to port.</summary>
    const float Gap = 0.54f;

    static readonly Paint Bulb = new(0xFFC23A, 0.4f, glow: 1);

    public override Hull Hull { get; } = new()
    {
        Length = 2.75f,
        Width = 1.6f,
        Deck = 0.72f,
        Wheels = 6,
        Mood = 8,
    };

    protected override void DrawOn(Pen hull)
    {
        DrawMagnet(hull);
        DrawPorts(hull);
        DrawRail(hull);
    }

    void DrawMagnet(Pen hull)
    {
        var turret = hull.Piece("turret", at: new(0, Hull.Deck, 0));
        turret.In(Team).Disc(default, Vector3.UnitY, 0.5f, 0.12f, 24);
        turret.In(Dark).Disc(new(0, 0.11f, 0), Vector3.UnitY, 0.46f, 0.03f, 24);
        var magnet = turret.At(new(0, 0.24f, -0.06f), scale: 0.9f);
        magnet.OnBothSides(arm =>
        {
            arm.In(Team).Box(0.29f, 0, 0.08f, 0.25f, 0.2f, 0.34f, 0.02f);
            arm.In(White).Box(0.29f, 0, 0.35f, 0.25f, 0.2f, 0.2f, 0.02f);
        });
        for (var i = 0; i < 6; i++)
            magnet.At(new(0, 0, -0.08f), turn: new(0, 105 + i * 30, 0)).In(Team).Box(0, 0, 0.29f, 0.23f, 0.2f, 0.25f, 0.015f);
    }

    void DrawPorts(Pen hull)
    {
        hull.In(TeamFitting).Box(-Aside, Height, 0, 0.28f, 0.26f, 1.66f, 0.04f);
        hull.In(Brass).Box(-Aside, Height + 0.13f, 0, 0.08f, 0.02f, 1.5f, 0.008f);
        for (var i = 0; i < 3; i++)
            hull.SidePort(i + 1, at: new(-Aside - 0.13f, Height, (1 - i) * Gap), size: new(0.34f, 0.24f), calibre: 0.065f, length: 0.36f, MuzzleTip.Bell);
        DrawLamp(hull, "left", -1);
    }

    void DrawRail(Pen hull)
    {
        hull.In(TeamFitting).Box(Aside, Height - 0.06f, -0.62f, 0.3f, 0.14f, 0.4f, 0.03f);
        var rail = hull.Piece("rail", at: new(Aside - 0.02f, Height + 0.04f, -0.62f));
        rail.In(TeamFitting).Box(0, 0, 0, 0.28f, 0.2f, 0.34f, 0.04f);
        var gun = rail.Piece("gun rail", at: new(0, 0, 0.14f));
        gun.OnBothSides(side => side.In(Steel).Box(0.075f, 0, 0.6f, 0.06f, 0.14f, 1.2f, 0.012f));
        gun.In(Beam).Box(0, 0, 0.58f, 0.05f, 0.05f, 1.12f, 0.01f);
        foreach (var z in new[] { 0.2f, 0.62f, 1.04f })
            gun.In(Cream).Box(0, 0, z, 0.25f, 0.19f, 0.07f, 0.012f);
        gun.Mark("gun rail muzzle", at: new(0, 0, 1.22f));
        DrawLamp(hull, "right", 1);
    }

    void DrawLamp(Pen hull, string name, int right)
    {
        var place = new Vector3(right * Aside, Hull.Deck, -0.98f);
        hull.In(Dark).Disc(place, Vector3.UnitY, 0.1f, 0.05f, 14);
        hull.In(Glass).Dome(place + new Vector3(0, 0.04f, 0), 0.07f, segments: 12);
        var lamp = hull.Piece($"{name} lamp", at: place + new Vector3(0, 0.04f, 0));
        lamp.In(Bulb).Dome(default, 0.085f, segments: 14);
    }
}
