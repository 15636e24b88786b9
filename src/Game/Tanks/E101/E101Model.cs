/*
 * Draws the hull with its battery cells, and a turret whose gun is put together from two rails and
 * a beam. The names of the pieces tie it to the rest: E101Template looks up "gun", "gun muzzle"
 * and the "charge" lights, and E101Turret then slides the gun and switches the lights.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E101;

/// <summary>A tuning fork: two rails, and light between them. The parts "charge 0" to "charge 3" are the lights of its battery.</summary>
public sealed class E101Model : TankModel
{
    /// <summary>
    /// E101Template looks up as many lights as this says, so drawing and lookup stay in step. With
    /// 4, E101Turret lights one more at each quarter of the charge.
    /// </summary>
    public const int Cells = 4;

    public override Hull Hull { get; } = new()
    {
        Length = 2.75f,
        Width = 1.56f,
        Deck = 0.68f,
        Glacis = 0.6f,
        Nose = 0.62f,
        Wheels = 6,
        Mood = 18,
        Trim = Beam,
    };

    protected override void DrawOn(Pen hull)
    {
        Grille(hull, z: -1.08f, width: 0.44f, slits: 3);
        for (var cell = 0; cell < Cells; cell++)
            DrawCell(hull, cell);
        var turret = Turret(hull, z: -0.35f, ring: 0.48f);
        turret.In(Team).Slab(0.04f, (0.3f, 0.02f, 0.62f), (0.52f, 0.02f, 0.1f), (0.52f, 0.02f, -0.42f), (0.34f, 0.02f, -0.72f),
            (0.22f, 0.34f, 0.4f), (0.36f, 0.36f, 0), (0.36f, 0.36f, -0.4f), (0.26f, 0.36f, -0.66f));
        turret.OnBothSides(side => side.In(Beam).At(0.22f, 0.35f, -0.36f).Lathe(12, (0.09f, 0), (0.09f, 0.07f), (0, 0.07f)));
        turret.Hatch(0, 0.35f, -0.08f, 0.12f);

        var gun = turret.Piece("gun", at: new(0, 0.19f, 0.38f));
        gun.OnBothSides(side =>
        {
            side.In(TeamFitting).Box(0.135f, 0, 0.22f, 0.12f, 0.24f, 0.54f, 0.02f);
            side.In(Steel).Box(0.125f, 0, 1, 0.075f, 0.15f, 1.55f, 0.015f);
            side.In(Steel).Box(0.125f, 0, 1.74f, 0.11f, 0.21f, 0.16f, 0.02f);
        });
        gun.In(Beam).Box(0, 0, 0.86f, 0.05f, 0.06f, 1.5f, 0.01f);
        for (var i = 0; i < 3; i++)
            gun.In(Cream).Box(0, 0, 0.62f + i * 0.34f, 0.37f, 0.22f, 0.07f, 0.015f);
        // The muzzle is marked by hand, as this gun is not drawn by the Gun method. The rails end
        // at 1.74 + 0.08 = 1.82, so shells start just in front of them.
        gun.Mark("gun muzzle", at: new(0, 0, 1.84f));
    }

    /// <summary>A cell on each track guard, with a light that is a part of its own.</summary>
    static void DrawCell(Pen hull, int number)
    {
        var z = -0.84f + number * 0.3f;
        // One piece holds the lights of both sides, so that a pair is switched together. The dark
        // casing is drawn on the hull instead and stays visible when the light is off.
        var light = hull.Piece($"charge {number}");
        hull.OnBothSides(side => side.In(Dark).Box(0.61f, 0.62f, z, 0.24f, 0.16f, 0.24f, 0.03f));
        light.OnBothSides(side => side.In(Beam).Box(0.61f, 0.704f, z, 0.15f, 0.02f, 0.15f, 0.006f));
    }
}
