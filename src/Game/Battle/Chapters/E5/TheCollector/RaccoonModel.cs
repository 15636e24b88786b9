/*
 * Builds a seated raccoon from round shapes. Draw sets the legs on the floor, then gives DrawBody
 * a pen that leans back; DrawBody passes on pens of its own for tail, magnet and head, so each
 * part follows the one it hangs on. Everything is modelled facing +z and turned half round once at
 * the root, so what lies at -x in these methods ends up at +x in the level.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A raccoon that plays a prank with a magnet, and laughs at whom it pulls. It sits, and leans back to be seen from above.</summary>
sealed class RaccoonModel : Model
{
    /// <summary>
    /// Lean is in degrees. Large scales the drawing only: Size is a separate figure that the level
    /// uses for its obstacle, so the two have to be changed together.
    /// </summary>
    const float Lean = 44, Large = 1.2f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.5f, 4, 5.5f);

    static readonly Paint Fur = new(0x8C86FF, 0.02f, glow: 0.2f), Mask = new(0x3B2378, 0.03f, glow: 0.08f), Light = new(0xFFF8EC, 0.02f, glow: 0.28f), Pads = new(0xFF86A6, 0.1f, glow: 0.15f),
        Black = new(0x17141F, 0.6f), White = new(0xFFFFFF, 0.5f, glow: 0.35f), Lacquer = new(0xFF3D97, 0.45f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.55f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var raccoon = pen.At(default, turn: new(0, 180, 0), scale: Large);
        raccoon.OnBothSides(static side =>
        {
            // The legs stay out of the leaning body so that they rest on the floor: before
            // scaling, the underside is at 0.75 - 0.8 = -0.05 at the hip and 0.68 - 0.66 = 0.02 at
            // the knee.
            side.In(Fur).Bolster(16, (new(0.9f, 0.75f, 0.1f), 0.8f), (new(1.5f, 0.68f, 1.2f), 0.66f));
            side.Along(new(1.65f, 0.85f, 1.75f), new(0.15f, 0.6f, 0.8f)).Paw(0.82f, Mask, Pads);
        });
        DrawBody(raccoon.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        DrawTail(pen.At(new(1.9f, 1.9f, -0.4f), turn: default, scale: 0.7f));
        pen.In(Fur).Egg(new(0, 1.1f, 0), new(1.75f, 1.8f, 1.4f), segments: 28);
        // It reaches 0.5 + 1.12 = 1.62 forward and the fur only 1.4, so the light belly shows in
        // front of it.
        pen.In(Light).Bump(new(0, 0.95f, 0.5f), new(1.25f, 1.4f, 1.12f), segments: 32);
        DrawArm(pen, new(1.1f, 2.1f, 0.2f), new(2.2f, 1.2f, 0.9f), new(0.8f, 1.2f, 1.8f)); // it holds its belly
        DrawArm(pen, new(-1.1f, 2.1f, 0.2f), new(-1.9f, 1.5f, 1.4f), new(-2.45f, 2.1f, 2.2f));
        // Turned by 84 degrees, the poles point to -x, which becomes +x in the level, where the
        // frying pan hangs. The bend comes to x = -3.95 + 1.95 * 0.76 = -2.47, beside the paw of
        // the second arm.
        WornMagnetModel.DrawHorseshoe(pen.At(new(-3.95f, 2.35f, 1.3f), turn: new(0, 0, 84), scale: 0.76f), Lacquer); // at arm's length, so that one sees its whole shape
        DrawHead(pen.At(new(0, 3.8f, 0.2f), turn: new(-10, -10, 5)));
    }

    /// <summary>Thick, with rings, and curled up beside it.</summary>
    /// <param name="pen">What it is curled around.</param>
    static void DrawTail(Pen pen)
    {
        const float Curl = 2.2f;
        const int Steps = 3; // in each ring
        (float Angle, float Radius)[] rings = [(-95, 0.6f), (-65, 0.8f), (-37, 0.98f), (-11, 1.08f), (14, 1.06f), (38, 0.92f), (60, 0.66f)];
        // Seven entries make six rings, as each runs from one entry to the next and shares its
        // radius there, so the outline has no step. The first goes through -95, -85, -75 and -65
        // degrees.
        for (var i = 0; i + 1 < rings.Length; i++)
            pen.In(i % 2 == 0 ? Mask : Light).Taper(rings[i].Radius, rings[i + 1].Radius, 24,
                [.. from step in Enumerable.Range(0, Steps + 1) select On(float.Lerp(rings[i].Angle, rings[i + 1].Angle, (float)step / Steps))]);
        // Rounds off the open end with the last ring's own radius, dark after a light ring.
        pen.In(Mask).Ball(On(rings[^1].Angle), rings[^1].Radius, segments: 20);

        // The pattern always matches and only gives the pair a name, so the default is never
        // returned.
        static Vector3 On(float angle) => MathF.SinCos(float.DegreesToRadians(angle)) is var way ? new(Curl * way.Cos, Curl * way.Sin, 0) : default;
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 paw)
    {
        pen.In(Fur).Bolster(16, (shoulder, 0.55f), (elbow, 0.52f), (paw, 0.44f));
        pen.In(Mask).Egg(paw, new(0.68f, 0.62f, 0.6f), segments: 24);
    }

    /// <summary>It looks along z, and to its catch with its eyes.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.28f, 0), new(2.15f, 1.7f, 1.45f), segments: 36);
        pen.In(Light).Bump(new(0, -0.62f, 1.1f), new(0.98f, 0.94f, 0.8f), segments: 32);
        pen.In(Black).Bump(new(0, -0.1f, 1.8f), new(0.38f, 0.27f, 0.28f), segments: 24);
        // Centre and radii repeat those of the light muzzle above; move or resize both together.
        pen.At(0, -0.62f, 1.1f).Laugh(new(0.98f, 0.94f, 0.8f), half: 0.66f, height: 0, deep: 0.62f);
        pen.OnBothSides(static side =>
        {
            side.In(Light).Bump(new(1.45f, -0.4f, 0.4f), new(0.95f, 0.62f, 0.8f), segments: 28);
            side.In(Pads).Bump(new(1.42f, -0.42f, 1.02f), new(0.34f, 0.24f, 0.24f)); // it blushes
            side.In(Fur).Egg(new(1.45f, 1.6f, -0.1f), new(0.68f, 0.68f, 0.42f), segments: 24);
            side.In(Light).Bump(new(1.45f, 1.57f, 0.14f), new(0.42f, 0.42f, 0.26f), segments: 24);
            var eye = side.At(new(0.95f, 0.28f, 0.95f), turn: new(-6, 20, -20));
            eye.In(Mask).Bump(new(0.22f, -0.12f, -0.06f), new(1.04f, 0.94f, 0.58f), segments: 30);
            eye.In(White).Bump(new(-0.04f, 0.04f, 0.1f), new(0.86f, 0.84f, 0.6f), segments: 30);
        });
        // The pupils are not mirrored: both shift by -0.14, to -1.04 and 0.76, so that the eyes
        // look the same way, to the side of the magnet.
        foreach (var eye in new[] { -0.9f, 0.9f })
        {
            pen.In(Black).Bump(new(eye - 0.14f, 0.34f, 1.48f), new(0.44f, 0.5f, 0.32f), segments: 28);
            pen.In(White).Bump(new(eye - 0.02f, 0.56f, 1.71f), new(0.15f));
        }
    }
}
