/*
 * Draws the van, and names the pieces and marks by which T1500Template finds its guns, its clips'
 * targets and the start of the cone. DrawOn does the front and the body, then leaves the tubes to
 * DrawTube and the cone to DrawCone. The names are a contract with the template, so a piece
 * renamed here must be renamed there too.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T1500;

/// <summary>
/// An ice-cream van under a striped awning. The part "cone" lies on its roof, with "scoops" in it, and looks out through the hatch "cap". On its sides are the
/// launch tubes "left tube" and "right tube".
/// </summary>
public sealed class T1500Model : TankModel
{
    static readonly Paint Wafer = new(0xE0A45A, 0.1f), Cherry = new(0xD82C3A, 0.8f), Mint = new(0x9BE3C4, 0.35f);

    public override Hull Hull { get; } = new()
    {
        Length = 2.6f,
        Width = 1.66f,
        Deck = 0.68f,
        Mood = -16,
        Trim = Pink,
    };

    protected override void DrawOn(Pen hull)
    {
        var card = FrontPlate(hull);
        card.In(Cream).Box(0, 0, 0, 0.62f, 0.03f, 0.24f, 0.01f);
        foreach (var (flavour, x) in new[] { (Pink, -0.19f), (Mint, 0), (Wood, 0.19f) })
            card.In(flavour).Disc(new(x, 0.01f, 0), Vector3.UnitY, 0.075f, 0.025f, 12);

        var turret = Turret(hull, z: 0, ring: 0.3f);
        turret.In(White).Box(0, 0.2f, -0.12f, 1, 0.38f, 1.3f, 0.05f);
        turret.In(Glass).Box(0, 0.24f, 0.545f, 0.74f, 0.18f, 0.03f, 0.01f);
        turret.OnBothSides(side =>
        {
            // Six slats, 0.215 apart and 0.21 wide, leave a gap of 0.005 between neighbours, and
            // even ones take the team's paint.
            for (var i = 0; i < 6; i++)
                side.At(new(0.58f, 0.4f, -0.66f + i * 0.215f), turn: new(0, 0, 24)).In(i % 2 == 0 ? Team : White).Box(0, 0, 0, 0.34f, 0.045f, 0.21f, 0.01f);
        });
        DrawTube(turret, "left", -1);
        DrawTube(turret, "right", 1);
        DrawCone(turret.Piece("cone", at: new(0, 0.5f, -0.62f), turn: new(-6, 0, 0)));
        var cap = turret.Piece("cap", at: new(0, 0.4f, -0.74f));
        cap.In(TeamFitting).Box(0, 0, 0, 0.62f, 0.05f, 0.2f, 0.015f);
    }

    /// <summary>
    /// The sign in right mirrors the tube to x = 0.62 or -0.62. The muzzle mark keeps to the tube's
    /// rise of 0.04 per unit: 1.22 along it gives about 0.05.
    /// </summary>
    static void DrawTube(Pen turret, string name, int right)
    {
        var tube = turret.Piece($"{name} tube", at: new(right * 0.62f, 0.16f, -0.45f));
        tube.LaunchTube(Team, default, new(0, 0.04f, 1), radius: 0.14f, length: 1.2f, Yellow);
        tube.Mark($"{name} tube muzzle", at: new(0, 0.05f, 1.22f), turn: new(-2, 0, 0));
    }

    static void DrawCone(Pen cone)
    {
        var wafer = cone.Along(new(0, 0.1f, -0.12f), Vector3.UnitZ);
        wafer.In(Wafer).Lathe(16, (0, 0), (0.05f, 0.03f), (0.27f, 0.74f), (0.29f, 0.74f), (0.29f, 0.82f), (0.2f, 0.83f));
        // Starts at 1, as a hoop at 0 would sit on the tip. The radii stay just outside the wall:
        // 0.113 against about 0.109 at the first hoop.
        for (var i = 1; i < 4; i++)
            wafer.In(Wood).Hoop(new(0, 0.03f + i * 0.19f, 0), Vector3.UnitY, 0.055f + i * 0.058f, 0.012f, 16);
        // A piece of its own, so that Refill can grow the scoops from almost nothing after the
        // empty cone is back. Its origin lies inside the rim, so they swell out of the cone.
        var scoops = cone.Piece("scoops", at: new(0, 0.1f, 0.64f));
        scoops.In(Pink).Blob(new(0, 0, 0.06f), new(0.28f, 0.28f, 0.26f), dents: 0.08f);
        scoops.In(Mint).Blob(new(0.01f, 0.03f, 0.34f), new(0.22f, 0.22f, 0.2f), dents: 0.08f, seed: 3);
        scoops.In(Cherry).Ball(new(0.02f, 0.06f, 0.56f), 0.08f, 10);
        // Belongs to the cone and not to the scoops, so it turns with the cone but is untouched
        // when the scoops are scaled.
        cone.Mark("cone muzzle", at: new(0, 0.1f, 0.9f));
    }
}
