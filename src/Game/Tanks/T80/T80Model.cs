/*
 * Draws the tank's shape with a Pen, as a tree of named pieces and marks below the hull. DrawOn
 * lays out the turret, the head, both guns and the flank plates, and leaves the details to the
 * helpers below it. The names bind other code: T80Clips moves "gun", "gun 2", "embers" and the
 * plates by name, and T80Template takes its barrels from "gun" and "gun 2", so a piece can't be
 * renamed here alone.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T80;

/// <summary>
/// A rhino, with a gun below its horn. The second gun waits in its head, and "embers" in its horn: they are not seen until they come out. The parts
/// "left plate" and "right plate" guard its flanks.
/// </summary>
public sealed class T80Model : TankModel
{
    static readonly Paint Hide = new(0x8C929E, 0.12f), Heat = new(0xFF7A1E, 0.3f, glow: 1);

    /// <summary>Its way from the root to the tip, in metres.</summary>
    static readonly Vector3[] Horn = [default, new(0, 0.16f, 0.13f), new(0, 0.36f, 0.22f), new(0, 0.56f, 0.24f), new(0, 0.74f, 0.2f)];

    public override Hull Hull { get; } = new()
    {
        Length = 2.7f,
        Width = 1.7f,
        Deck = 0.68f,
        Belt = 0.5f,
        Glacis = 0.3f,
        Wheels = 6,
        WheelRadius = 0.165f,
        TrackWidth = 0.36f,
        Mood = 24,
        HasBareTracks = true,
    };

    protected override bool AimsWithHull => true;

    protected override void DrawOn(Pen hull)
    {
        var turret = hull.Piece("turret", at: new(0, Hull.Deck, 0));
        turret.In(Dark).Slab(0.03f, (0.52f, 0, -1), (0.56f, 0, 0.3f), (0.36f, 0.42f, -0.9f), (0.4f, 0.48f, 0.2f));
        // Each plate of hide is 0.41 deep but set 0.46 behind the last, so a gap of 0.05 shows the
        // dark slab beneath. The first runs from 0.34 to -0.07, the second from -0.12 to -0.53.
        for (var i = 0; i < 3; i++)
        {
            var (z, width, height) = (0.34f - i * 0.46f, 0.64f - i * 0.03f, 0.58f - i * 0.05f);
            turret.In(Hide).Slab(0.04f, (width, 0, z), (width, 0, z - 0.41f), (width * 0.7f, height - 0.06f, z - 0.03f), (width * 0.66f, height, z - 0.38f));
        }
        DrawHead(turret);
        turret.Gun(new(0, 0.16f, 0.8f), calibre: 0.1f, length: 1.15f, MuzzleTip.Drum, sleeve: 0.25f);
        DrawHornGun(turret.Piece("gun 2", at: new(0, 0.17f, 0)));
        hull.OnBothSides(DrawHinge);
        // DrawPlate puts its rivets on the +X face, which looks outward only on the right. The
        // left one is therefore mirrored, and its turns have the opposite signs.
        DrawPlate(hull.Piece("left plate", at: new(-0.77f, 0.78f, 0.05f), turn: new(0, -3, 10)).Mirrored());
        DrawPlate(hull.Piece("right plate", at: new(0.77f, 0.78f, 0.05f), turn: new(0, 3, -10)));
    }

    static void DrawHead(Pen turret)
    {
        turret.In(Team).Slab(0.05f, (0.42f, 0, 0.3f), (0.36f, 0, 0.92f), (0.36f, 0.48f, 0.3f), (0.24f, 0.38f, 0.86f));
        turret.OnBothSides(side =>
        {
            side.In(Team).Taper(0.1f, 0.015f, 10, new(0.27f, 0.4f, 0.4f), new(0.33f, 0.55f, 0.38f), new(0.42f, 0.68f, 0.32f));
            side.In(Black).Ball(new(0.3f, 0.3f, 0.66f), 0.045f, 8);
        });
        // Snort blows along the forward of these marks, so the 35 degrees send the steam out to
        // both sides.
        turret.Mark("left nostril", at: new(-0.3f, 0.1f, 0.95f), turn: new(8, -35, 0));
        turret.Mark("right nostril", at: new(0.3f, 0.1f, 0.95f), turn: new(8, 35, 0));
        var horn = turret.At(0, 0.26f, 0.8f);
        horn.In(Cream).Taper(0.17f, 0.012f, 14, Horn);
        // It follows the same curve as the horn, but is 0.14 thick at the root against 0.17, and
        // so stays hidden inside. T80Clips ends by widening it 1.26 times, to 0.176, which just
        // breaks through.
        horn.Piece("embers").In(Heat).Shaded(Hotter).Taper(0.14f, 0.006f, 14, Horn);
        turret.In(Cream).Taper(0.1f, 0.01f, 12, new(0, 0.36f, 0.5f), new(0, 0.54f, 0.58f), new(0, 0.7f, 0.6f));
    }

    /// <summary>Dark red at its root, and white at its tip.</summary>
    static Color Hotter(Vector3 place, Color color) => Color.Lerp(Color.Lerp(Color.Hex(0xC8280A), color, place.Y * 4), Color.Hex(0xFFF0A0), place.Y * 2 - 0.5f);

    /// <summary>Short and wide, and loaded with a horn.</summary>
    static void DrawHornGun(Pen gun)
    {
        // From here on Y runs along the gun. The profile goes up the outside to the mouth at 0.88
        // and back down inside to 0.7, which leaves a hollow where the loaded horn sits; its tip,
        // at 0.96, looks out.
        var barrel = gun.Along(default, Vector3.UnitZ);
        barrel.In(Steel).Lathe(16, (0.13f, 0), (0.13f, 0.7f), (0.165f, 0.74f), (0.165f, 0.88f), (0.11f, 0.88f), (0.1f, 0.7f));
        barrel.In(Brass).Hoop(new(0, 0.72f, 0), Vector3.UnitY, 0.15f, 0.025f);
        barrel.In(Cream).At(0, 0.7f, 0).Lathe(14, (0.1f, 0), (0.06f, 0.16f), (0, 0.26f));
        gun.Mark("gun 2 muzzle", at: new(0, 0, 0.92f));
    }

    void DrawHinge(Pen side) => side.In(Dark).Rod(new(0.5f, 0.66f, 0.05f), new(0.76f, 0.72f, 0.05f), 0.05f);

    static void DrawPlate(Pen plate)
    {
        // The corners are given as length and height, so their X becomes Z here. Four corners on
        // two faces make eight points, 0.08 apart in thickness.
        plate.In(Team).Convex(0.03f, from x in new[] { -0.04f, 0.04f }
                                     from corner in new Vector2[] { new(0.62f, -0.2f), new(-0.85f, -0.2f), new(0.4f, 0.3f), new(-0.62f, 0.34f) }
                                     select new Vector3(x, corner.Y, corner.X));
        for (var i = 0; i < 3; i++)
            plate.In(Steel).Along(new(0.035f, 0.05f, -0.5f + i * 0.42f), Vector3.UnitX).Dome(default, 0.05f, segments: 8);
    }
}
