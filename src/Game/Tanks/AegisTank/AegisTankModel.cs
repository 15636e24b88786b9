using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.AegisTank;

/// <summary>
/// A hoplite: a helmet with a "crest", and two mortars on his back, "mortar left" and "mortar right". The round "shield" hangs on "aegis", which turns about
/// the middle of the tank, and on "lean", which is its own middle when it is up; two more are behind it, "left shield" and "right shield".
/// </summary>
public sealed class AegisTankModel : TankModel
{
    /// <summary>Where the shield hangs on the hull, and how it leans there.</summary>
    public static readonly Vector3 ShieldPlace = new(-0.24f, 0.67f, 1.42f), ShieldLean = new(-22, 0, 0);

    /// <summary>Where it is when it is up.</summary>
    public static readonly Vector3 RaisedPlace = new(0, 0.72f, 1.95f);

    public override Hull Hull { get; } = new()
    {
        Length = 2.6f,
        Width = 1.7f,
        Deck = 0.7f,
        WheelRadius = 0.18f,
        Mood = 14,
        Trim = Brass,
    };

    protected override void DrawOn(Pen hull)
    {
        var plate = FrontPlate(hull).In(Brass);
        foreach (var end in new[] { -1, 1 })
            plate.Box(0, 0, end * 0.1f, 0.78f, 0.03f, 0.05f, 0.008f);
        for (var i = -2; i <= 2; i++)
            plate.Box(i * 0.17f, 0, 0, 0.06f, 0.03f, 0.12f, 0.008f);

        var turret = Turret(hull, z: -0.05f, ring: 0.54f);
        DrawHelmet(turret);
        turret.Gun(new(0, 0.1f, 0.42f), calibre: 0.075f, length: 0.62f, sleeve: 0.3f);
        foreach (var (name, right) in new[] { ("mortar left", -1), ("mortar right", 1) })
            DrawMortar(turret.Piece(name, at: new(right * 0.4f, 0.2f, -0.42f), turn: new(-48, 180, 0)), name);

        var shield = hull.Piece("aegis").Piece("lean", RaisedPlace).Piece("shield", ShieldPlace - RaisedPlace, ShieldLean);
        foreach (var (name, depth) in new[] { ("left shield", -0.07f), ("right shield", -0.14f) })
            DrawShield(shield.Piece(name, at: new(0, 0, depth)));
        DrawShield(shield);
    }

    static void DrawHelmet(Pen turret)
    {
        turret.In(Brass).Cast(0.56f, 0.52f);
        turret.In(Black).Slab(0.01f, (0.3f, 0.16f, 0.46f), (0.3f, 0.26f, 0.44f), (0.3f, 0.16f, 0.54f), (0.3f, 0.26f, 0.53f));
        turret.In(Brass).Slab(0.02f, (0.05f, 0.04f, 0.56f), (0.05f, 0.36f, 0.44f), (0.04f, 0.04f, 0.66f), (0.04f, 0.36f, 0.52f));
        turret.OnBothSides(static side => side.In(Brass).Convex(0.02f, new(0.38f, 0.02f, 0.36f), new(0.46f, 0.02f, 0.3f), new(0.2f, 0.02f, 0.6f),
            new(0.26f, 0.02f, 0.6f), new(0.38f, 0.18f, 0.4f), new(0.46f, 0.18f, 0.34f), new(0.24f, 0.14f, 0.56f), new(0.28f, 0.14f, 0.56f)));
        var crest = turret.Piece("crest", at: new(0, 0.1f, 0));
        for (var i = 0; i < 11; i++)
            crest.In(i % 2 == 0 ? Team : Cream).At(default, turn: new(62 - i * 15, 0, 0)).Box(0, 0.54f, 0, 0.2f, 0.3f, 0.17f, 0.02f, 1.3f, 1.25f);
    }

    static void DrawMortar(Pen mortar, string name)
    {
        var barrel = mortar.Along(default, Vector3.UnitZ);
        barrel.In(TeamFitting).Lathe(14, (0.13f, -0.12f), (0.17f, -0.04f), (0.17f, 0.26f), (0.12f, 0.3f));
        barrel.In(Steel).Lathe(14, (0.11f, 0.2f), (0.11f, 0.52f), (0.15f, 0.54f), (0.15f, 0.64f), (0.1f, 0.64f), (0.09f, 0.5f));
        barrel.In(Black).Disc(new(0, 0.56f, 0), Vector3.UnitY, 0.1f, 0.01f);
        mortar.Mark($"{name} muzzle", at: new(0, 0, 0.66f));
    }

    static void DrawShield(Pen shield)
    {
        var disc = shield.Along(new(0, 0, -0.05f), Vector3.UnitZ);
        disc.In(Team).Lathe(26, (0, 0), (0.62f, 0), (0.64f, 0.05f), (0.54f, 0.1f), (0.3f, 0.16f), (0, 0.18f));
        disc.In(Brass).Disc(default, -Vector3.UnitY, 0.48f, 0.025f, 24); // his friends see it from behind
        disc.In(Brass).Hoop(new(0, 0.05f, 0), Vector3.UnitY, 0.61f, 0.05f, 26);
        for (var i = 0; i < 8; i++)
            shield.In(Cream).At(new(0, 0, 0.075f), turn: new(0, 0, i * 45)).Box(0, 0.34f, 0.01f, 0.1f, 0.26f, 0.05f, 0.01f, topWidth: 0.1f);
        disc.In(Brass).At(0, 0.13f, 0).Lathe(12, (0.13f, 0), (0.1f, 0.07f), (0, 0.11f));
    }
}
