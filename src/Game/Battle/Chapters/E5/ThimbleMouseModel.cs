/*
 * Builds a frightened mouse from round shapes. Draw lays feet and tail on the floor and leans only
 * the body back; the head hangs on the body, and ears, arms and thimble hang on the head. So a new
 * tilt of the head takes them all along, and the paws stay on the ears. It is modelled facing +z
 * and turned half round at the root.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>A mouse that has seen the burning keg: it wears a thimble, and holds its ears shut. It leans back to be seen from above.</summary>
sealed class ThimbleMouseModel : Model
{
    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(3, 3, 3);

    static readonly Paint Fur = new(0xF4B4CC, 0.02f, glow: 0.2f), Light = new(0xFFF3EC, 0.02f, glow: 0.25f), Pink = new(0xFF6F96, 0.1f, glow: 0.12f), Black = new(0x17141F, 0.6f), White = new(0xFFFFFF, 0.5f, glow: 0.35f),
        Throat = new(0x5A1228, 0.1f), Tin = new(0xBFD0E2, 0.6f, glow: 0.12f), Dimple = new(0x7F96B4, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.55f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var mouse = pen.At(default, turn: new(0, 180, 0), scale: 0.9f);
        mouse.OnBothSides(static side => side.In(Pink).Egg(new(0.75f, 0.5f, 0.85f), new(0.5f, 0.46f, 0.66f), segments: 18));
        // One tail on one side, hence outside the mirrored part. It is not leaned either, and its
        // underside stays just above the floor: 0.3 - 0.24 = 0.06 at the root, 0.25 - 0.16 = 0.09
        // at the tip.
        mouse.In(Pink).Bolster(8, (new(0.6f, 0.3f, -0.6f), 0.24f), (new(1.9f, 0.25f, -0.3f), 0.22f), (new(2.4f, 0.25f, 0.6f), 0.2f), (new(2, 0.25f, 1.2f), 0.16f));
        DrawBody(mouse.At(new(0, 0.3f, 0), turn: new(-44, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.7f, 0), new(1.4f, 1.3f, 1.1f), segments: 24);
        var head = pen.At(new(0, 2.3f, 0.3f), turn: new(-8, 14, -6));
        head.In(Fur).Egg(default, new(1.55f, 1.15f, 1.15f), segments: 28);
        head.In(Light).Bump(new(0, -0.52f, 0.72f), new(0.66f, 0.56f, 0.55f), segments: 22);
        head.In(Pink).Bump(new(0, -0.25f, 1.18f), new(0.22f, 0.17f, 0.18f));
        head.In(Throat).Bump(new(0, -0.66f, 1.14f), new(0.25f, 0.3f, 0.18f), segments: 20);
        // A loop instead of a mirror, as both pupils shift the same way: by 0.13, to -0.47 and
        // 0.73. Mirrored, the mouse would squint.
        foreach (var eye in new[] { -0.6f, 0.6f })
        {
            head.In(White).Bump(new(eye, 0.16f, 0.82f), new(0.5f, 0.54f, 0.36f), segments: 26);
            head.In(Black).Bump(new(eye + 0.13f, 0.22f, 0.98f), new(0.32f, 0.37f, 0.26f), segments: 22);
            head.In(White).Bump(new(eye + 0.2f, 0.38f, 1.18f), new(0.11f), segments: 12);
        }
        head.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(1.75f, 0.5f, -0.05f), new(0.85f, 0.85f, 0.34f), segments: 22);
            side.In(Pink).Bump(new(1.78f, 0.5f, 0.14f), new(0.58f, 0.58f, 0.2f), segments: 22);
            side.In(Fur).Bolster(10, (new(0.95f, -1.1f, 0.1f), 0.34f), (new(1.75f, -0.7f, 0.6f), 0.34f), (new(1.55f, 0.2f, 0.8f), 0.32f));
            // The paw covers the end of the arm. Its back is at 0.85 - 0.42 = 0.43, just in front
            // of the pink of the ear, which ends at 0.14 + 0.2 = 0.34.
            side.In(Light).Egg(new(1.48f, 0.45f, 0.85f), new(0.42f), segments: 18);
        });
        DrawThimble(head.At(new(0, 0.68f, 0), turn: new(-6, 0, 0)));
    }

    static void DrawThimble(Pen pen)
    {
        pen.In(Tin).Hoop(default, Vector3.UnitY, 1.3f, 0.18f, segments: 28);
        // Pairs of radius and height, from the rim upwards; the last radius of 0 closes the top.
        pen.In(Tin).Lathe(28, (1.3f, 0), (1.12f, 1.15f), (1.04f, 1.4f), (0.86f, 1.6f), (0.55f, 1.73f), (0, 1.78f));
        // Each radius lies on the wall of the profile above: at height 0.5 it is 1.3 - 0.18 * 0.5
        // / 1.15 = 1.22. The upward 0.15 in the direction follows the wall's slope, 0.18 / 1.15. A
        // new profile needs new values here, or the dimples sink in or float. Half a step turns
        // the second row: the first has dimples at 0, 40 and 80 degrees, the second at 20, 60 and
        // 100.
        foreach (var (row, (height, radius)) in new[] { (0.5f, 1.22f), (0.98f, 1.15f) }.Index())
            for (var i = 0; i < 9; i++)
                if (MathF.SinCos(MathF.Tau * (i + 0.5f * row) / 9) is var way)
                    pen.Along(new(way.Sin * radius, height, way.Cos * radius), new(way.Sin, 0.15f, way.Cos)).In(Dimple).Disc(default, Vector3.UnitY, 0.15f, 0.02f, segments: 10);
    }
}
