/*
 * Builds a seated mouse from soft solids, with pens nested from the whole figure to body, head and
 * ears. Draw lays tail and legs on the floor and gives DrawBody a pen that leans back; DrawBody
 * places the arms one by one, since they differ, and calls DrawHead, which borrows its hat from
 * PaperHatModel. Legs, ears and cheeks are mirrored, but what gives the mouse its pose is not.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A mouse of plush that the lion has not found yet: it peers at him, grins, and has a finger on its lips. It leans back, for one looks down on it.</summary>
sealed class HushingMouseModel : Model
{
    /// <summary>Without its tail, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 6);

    const float Lean = 42;

    static readonly Paint Plush = new(0xDCD4EE, 0.02f, glow: 0.18f), Light = new(0xFFF6EC, 0.02f, glow: 0.16f), Pink = new(0xFF6F9C, 0.05f, glow: 0.14f), Dark = new(0x2C1E2C, 0.5f), White = new(0xFFFFFF, 0.5f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var mouse = pen.At(new(0, 0, -0.4f), turn: new(0, 180, 0), scale: 1.08f);
        // It curls out to one side and back while it thins from 0.26 to 0.14. Its middle line
        // stays at 0.3, so even the thick end does not sink into the floor.
        mouse.In(Pink).Bolster(12, (new(-1, 0.3f, -0.5f), 0.26f), (new(-2.6f, 0.3f, -0.7f), 0.24f), (new(-3.4f, 0.3f, 0.4f), 0.21f), (new(-2.7f, 0.3f, 1.2f), 0.18f), (new(-2.3f, 0.3f, 0.5f), 0.14f));
        mouse.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(16, (new(0.85f, 0.62f, 0.2f), 0.66f), (new(1.35f, 0.6f, 1.2f), 0.54f));
            side.At(new(1.45f, 0.9f, 1.65f), turn: new(34, 12, 0)).Paw(0.82f, Plush, Pink);
        });
        DrawBody(mouse.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1, 0), new(1.5f, 1.6f, 1.25f));
        pen.In(Light).Egg(new(0, 0.85f, 0.42f), new(1.02f, 1.1f, 0.98f));
        pen.In(Plush).Bolster(16, (new(-1, 1.8f, 0.1f), 0.46f), (new(-1.8f, 1, 0.7f), 0.44f), (new(-1, 0.75f, 1.45f), 0.4f));
        pen.In(Plush).Ball(new(-0.75f, 0.75f, 1.5f), 0.48f, segments: 20);
        DrawHead(pen.At(new(0, 2.4f, 0.1f), turn: new(0, 10, -7)));
        pen.In(Plush).Bolster(16, (new(1, 1.8f, 0.2f), 0.46f), (new(2, 1.35f, 1.1f), 0.44f), (new(0.75f, 2.05f, 2), 0.4f));
        pen.In(Plush).Ball(new(0.55f, 2.2f, 2.1f), 0.48f, segments: 20);
        // The finger belongs to the body's pen and does not follow the head. Leaving the head's
        // turn aside, the mouth is at height 2.4 + 0.42 = 2.82 and 1.78 ahead; the finger rises
        // from 2.4 to 3.15 at about 2.1, and so crosses in front of it. Move one, and check the
        // other.
        pen.In(Plush).Bolster(14, (new(0.45f, 2.4f, 2.15f), 0.23f), (new(0.35f, 3.15f, 2.1f), 0.2f));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1.15f, 0.1f), new(1.7f, 1.42f, 1.3f));
        pen.In(Light).Egg(new(0, 0.72f, 1.1f), new(0.95f, 0.56f, 0.6f), segments: 28);
        pen.In(Pink).Egg(new(0, 1.12f, 1.72f), new(0.36f, 0.28f, 0.24f), segments: 20);
        pen.In(Dark).Tube(0.075f, On(-0.8f), On(-0.6f), On(-0.3f), On(0), On(0.3f), On(0.6f), On(0.8f));
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.7f, 2.55f, -0.1f), turn: new(0, 8, -14));
            ear.In(Plush).Egg(default, new(1.25f, 1.25f, 0.3f), segments: 30);
            // It comes 0.16 + 0.2 = 0.36 forward, just past the 0.3 of the plush, so the pink
            // shows on the front alone.
            ear.In(Pink).Egg(new(0, -0.03f, 0.16f), new(0.9f, 0.9f, 0.2f), segments: 26);
            side.In(Pink).Egg(new(1.22f, 0.72f, 0.92f), new(0.3f, 0.22f, 0.18f), segments: 16);
            side.In(White).Egg(new(0.58f, 1.68f, 1.06f), new(0.46f, 0.54f, 0.36f), segments: 24);
        });
        // A loop and not a mirror: both pupils shift by 0.15 the same way, to -0.43 and 0.73.
        // Mirrored, they would shift apart.
        foreach (var eye in new[] { -0.58f, 0.58f }) // both look at the lion
        {
            pen.In(Dark).Egg(new(eye + 0.15f, 1.62f, 1.28f), new(0.28f, 0.35f, 0.2f), segments: 20);
            pen.In(White).Ball(new(eye + 0.23f, 1.78f, 1.45f), 0.1f, segments: 10);
        }
        PaperHatModel.DrawOn(pen.At(new(0, 2.35f, 0), turn: new(-6, 0, 4), scale: 1.6f), 2);

        // The corners rise and draw back with the curve of the muzzle: from height 0.42 and 1.68
        // ahead in the middle to about 0.71 and 1.33 at 0.8 aside.
        static Vector3 On(float aside) => new(aside, 0.42f + 0.45f * aside * aside, 1.68f - 0.55f * aside * aside); // a wide grin
    }
}
