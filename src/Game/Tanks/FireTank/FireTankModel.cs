/*
 * Draws the Dragon from DrawOn, which lays scales on the front plate, then hangs wings, rockets
 * and the turret on the hull. Each helper draws with the pen of its own piece, so its coordinates
 * count from that piece's origin, which is also the point it turns about. The names of pieces and
 * marks are what FireTankClips and FireTankTemplate look up later.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.FireTank;

/// <summary>
/// A dragon. Its hull has the wings "left wing" and "right wing", folded, and the rockets "left rocket" and "right rocket" between them. On the turret sits its
/// "neck" with the "head", whose "snout" and "jaw" open the mouth; the flames come out of the "mouth".
/// </summary>
public sealed class FireTankModel : TankModel
{
    /// <summary>How far the folded wings are swept back and raised, in degrees.</summary>
    public const float Swept = 46, Raised = 12;

    static readonly Paint Flame = new(0xFF9A2E, 0.3f);

    public override Hull Hull { get; } = new()
    {
        Length = 2.6f,
        Width = 1.6f,
        Deck = 0.7f,
        Glacis = 0.6f,
        Nose = 0.6f,
        WheelRadius = 0.18f,
        Mood = null,
        Trim = Brass,
    };

    protected override void DrawOn(Pen hull)
    {
        // Two rows of three: i / 3 is a whole number, the row, and shifts the second row by half a
        // step. The first lies at -0.275, -0.055 and 0.165, the second at -0.165, 0.055 and 0.275,
        // so together they are even about the middle.
        var scales = FrontPlate(hull).In(Flame);
        for (var i = 0; i < 6; i++)
            scales.Box((i % 3 - 1) * 0.22f + i / 3 * 0.11f - 0.055f, 0.005f, (i / 3 - 0.5f) * 0.2f, 0.19f, 0.035f, 0.17f, 0.015f, topWidth: 0.7f);
        foreach (var (side, right) in new[] { ("left", -1), ("right", 1) })
        {
            // The turn is the folded rest. FireTankClips.Pose takes the same Swept away again to
            // spread the wing. DrawWing knows only the right wing, with x outwards; the left one
            // is mirrored.
            var wing = hull.Piece($"{side} wing", at: new(right * 0.6f, 0.73f, -0.12f), turn: new(0, right * Swept, right * Raised));
            DrawWing(right > 0 ? wing : wing.Mirrored());
            DrawRocket(hull.Piece($"{side} rocket", at: new(right * 0.3f, 0.74f, -0.58f)));
            // Turned half round, because RocketPuff blows along the object's forward and has to
            // blow backwards here.
            hull.Mark($"{side} nozzle", at: new(right * 0.3f, 0.74f, -1.44f), turn: new(0, 180, 0));
        }
        var turret = Turret(hull, z: 0.05f, ring: 0.46f);
        turret.In(TeamFitting).At(0, 0.02f, 0).Lathe(18, (0.44f, 0), (0.36f, 0.1f), (0.3f, 0.24f));
        // Neck and head are separate pieces so that looking round, which turns the neck, and
        // opening the mouth, which turns the head, do not fight over one turn.
        DrawHead(turret.Piece("neck", at: new(0, 0.24f, 0)).Piece("head"));
        turret.Gun(new(0, 0.32f, 0.34f), calibre: 0.05f, length: 0.78f, sleeve: 0.1f).In(Ember).Ball(new(0, 0, 0.77f), 0.045f, 8);
        // A mark of the turret, not of the head: the flames and their trigger hang on it, and stay
        // level while the head jerks.
        turret.Mark("mouth", at: new(0, 0.32f, 0.92f));
    }

    /// <summary>Three fingers, with skin between them.</summary>
    static void DrawWing(Pen wing)
    {
        Vector2 shoulder = new(0, 0.12f), wrist = new(0.32f, 0.22f), foot = new(0, -0.34f);
        Vector2[] tips = [new(0.84f, 0.02f), new(0.66f, -0.36f), new(0.32f, -0.48f)], notches = [new(0.54f, -0.07f), new(0.38f, -0.24f)];
        // Neighbours share the shoulder and a notch, so moving a notch reshapes two panels. Each
        // lies 0.004 lower than the one before, which makes small steps of their tops.
        Skin(Team, 0, shoulder, wrist, tips[0], notches[0]);
        Skin(Team, -0.004f, shoulder, notches[0], tips[1], notches[1]);
        Skin(Team, -0.008f, shoulder, notches[1], tips[2], foot);
        foreach (var tip in tips)
            wing.In(Flame).Taper(0.032f, 0.012f, 6, new(wrist.X, 0.03f, wrist.Y), new(tip.X, 0.03f, tip.Y));
        wing.In(Flame).Taper(0.045f, 0.032f, 6, new(-0.04f, 0.03f, 0.08f), new(wrist.X, 0.03f, wrist.Y));

        // Takes each corner at two heights, 0.028 apart: four corners give the eight points of a
        // thin slab.
        void Skin(Paint paint, float height, params Vector2[] corners) => wing.In(paint).Convex(0.006f,
            from thick in new[] { 0, 0.028f } from corner in corners select new Vector3(corner.X, height + thick, corner.Y));
    }

    static void DrawRocket(Pen rocket)
    {
        // Heights in the profiles run backwards from here: the nose is at -0.1 and the nozzle ends
        // at 0.84, which is z -1.42 on the hull, just before the nozzle mark at -1.44.
        var tube = rocket.Along(default, -Vector3.UnitZ);
        tube.In(Cream).Lathe(14, (0, -0.1f), (0.08f, -0.04f), (0.14f, 0.08f), (0.14f, 0.6f), (0.08f, 0.68f), (0.13f, 0.84f), (0.11f, 0.84f));
        tube.In(Flame).Lathe(14, (0.15f, 0.18f), (0.15f, 0.26f));
        tube.In(Ember).Disc(new(0, 0.8f, 0), Vector3.UnitY, 0.1f, 0.01f, 12);
    }

    static void DrawHead(Pen head)
    {
        head.In(Team).Slab(0.05f, (0.28f, 0, 0.3f), (0.33f, 0, -0.06f), (0.17f, 0, -0.42f), (0.22f, 0.3f, 0.26f), (0.27f, 0.34f, -0.04f), (0.12f, 0.26f, -0.42f));
        // The glow in the throat. It fills the gap between the top of the jaw at 0.03 and the
        // bottom of the snout at 0.13.
        head.In(Ember).Box(0, 0.08f, 0.3f, 0.3f, 0.12f, 0.04f, 0.01f);
        for (var i = 0; i < 3; i++)
            head.In(Flame).Slab(0.01f, (0.025f, 0.3f - i * 0.02f, 0.12f - i * 0.19f), (0.025f, 0.3f - i * 0.02f, -0.06f - i * 0.19f),
                (0.008f, 0.5f - i * 0.05f, -0.08f - i * 0.19f));
        head.OnBothSides(static side =>
        {
            side.In(Cream).Along(new(0.17f, 0.3f, -0.12f), new(0.3f, 0.42f, -1)).Lathe(10, (0.065f, 0), (0.045f, 0.18f), (0, 0.42f));
            var eye = side.At(new(0.19f, 0.3f, 0.2f), turn: new(-28, 16, 0));
            eye.In(Lamp).Ball(default, 0.095f, 12);
            eye.In(Black).Box(0, 0, 0.085f, 0.03f, 0.11f, 0.03f, 0.01f);
            eye.In(Team).At(default, turn: new(0, 0, 22)).Box(0, 0.075f, 0.02f, 0.21f, 0.06f, 0.17f, 0.02f);
        });
        // Snout and jaw have their origin at the back, where they hinge, and reach forward from
        // it, so a turn about x opens the mouth.
        var snout = head.Piece("snout", at: new(0, 0.13f, 0.24f));
        snout.In(Team).Slab(0.035f, (0.21f, 0, 0), (0.17f, 0, 0.66f), (0.17f, 0.17f, 0), (0.12f, 0.1f, 0.64f));
        snout.OnBothSides(static side =>
        {
            side.In(Team).Ball(new(0.085f, 0.1f, 0.56f), 0.07f, 10);
            side.In(Black).Ball(new(0.095f, 0.125f, 0.61f), 0.032f, 6);
            side.In(Cream).Along(new(0.14f, 0.01f, 0.58f), -Vector3.UnitY).Lathe(6, (0.03f, 0), (0, 0.09f));
        });
        var jaw = head.Piece("jaw", at: new(0, 0.03f, 0.2f));
        jaw.In(TeamFitting).Slab(0.025f, (0.18f, -0.1f, 0), (0.12f, -0.08f, 0.6f), (0.19f, 0, 0), (0.15f, 0, 0.62f));
        jaw.OnBothSides(static side => side.In(Cream).Along(new(0.12f, -0.01f, 0.5f), Vector3.UnitY).Lathe(6, (0.03f, 0), (0, 0.08f)));
    }
}
