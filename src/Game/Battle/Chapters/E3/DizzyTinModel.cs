/*
 * Draws a tin with limbs and a dizzy face, and three stars above it. Draw sets up one leaning pen
 * for both, and only the tin is rolled over from there, so the stars keep their place however it
 * lies. The stars and each eye are pieces with names of their own, because DizzyTin turns them
 * separately; whatever is drawn outside these pieces stays still.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A tin of fruit with a face, knocked over: it lies on its back, with its head to the right.</summary>
sealed class DizzyTinModel : Model
{
    public const string Stars = "stars", RightEye = "right eye", LeftEye = "left eye";

    const float Lean = 60, Large = 1.45f, Height = 3;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(6, 3, 4);

    /// <summary>Its side, as if it were a very long egg.</summary>
    static readonly Vector3 Side = new(FruitTins.Radius, 40, FruitTins.Radius);

    static readonly Paint White = new(0xFFFFFF, 0.4f, glow: 0.4f), Dark = new(0x241C24, 0.4f), Blush = new(0xFF86A6, 0.1f, glow: 0.25f), Limb = new(0xFF9A2E, 0.2f, glow: 0.25f),
        Gold = new(0xFFD21E, 0.2f, glow: 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.55f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 2.1f, 0), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        // The innermost turn works first: 25 about the tin's own axis, then 32 about x, then 44
        // about z. Swapping them would make it lie differently.
        DrawTin(pen.At(default, turn: new(0, 0, 44)).At(default, turn: new(32, 0, 0)).At(default, turn: new(0, 25, 0)));
        var stars = pen.Piece(Stars, baking: Baking.Flying).At(default, scale: Large).In(Gold);
        // The tilt follows from x, so the stars fan out: -10, -35 and -55 degrees.
        foreach (var (x, y, size) in new[] { (-0.5f, 2.3f, 0.8f), (-1.75f, 2.25f, 1), (-2.75f, 1.35f, 0.8f) })
            DrawStar(stars.At(new(x, y, 0.6f), turn: new(0, 0, 20 * x), scale: size));
    }

    /// <param name="pen">In its middle, with its top along y, and its face along z.</param>
    static void DrawTin(Pen pen)
    {
        pen.At(0, -Height / 2, 0).FruitTin(Height, number: 0);
        pen.OnBothSides(static side =>
        {
            side.In(Limb).Bolster(14, (new(1.3f, -0.2f, 0.2f), 0.26f), (new(1.95f, 0, 0.4f), 0.26f), (new(2.25f, 0.55f, 0.5f), 0.4f));
            side.In(Limb).Bolster(14, (new(0.65f, -1.3f, 0.3f), 0.28f), (new(0.8f, -2, 0.5f), 0.3f), (new(0.95f, -2.1f, 1), 0.42f));
            // Side is 40 long and the tin reaches only 1.5 from its middle, where such an egg is
            // less than 0.1 percent narrower. So cheeks and mouth lie on it as on a cylinder.
            side.OnFront(Side, 1.1f, -0.35f).In(Blush).Dome(default, 0.24f, squash: 0.3f);
        });
        pen.Laugh(Side, half: 0.55f, height: -0.3f, deep: 0.6f);
        DrawEye(pen, RightEye, 0.6f);
        DrawEye(pen, LeftEye, -0.6f);
    }

    /// <summary>It looks along z, and is as thick as a cushion.</summary>
    static void DrawStar(Pen pen)
    {
        const float Tip = 0.56f, Notch = 0.28f, Thick = 0.16f;
        // Each ray is a convex body from the thick middle to its tip and two notches. With 72
        // degrees between rays, the notch at 36 of one is the notch at -36 of the next, and no gap
        // is left.
        for (var ray = 0; ray < 5; ray++)
            pen.At(default, turn: new(0, 0, 72 * ray)).Convex(0, new(0, 0, -Thick), new(0, 0, Thick), new(0, Tip, 0), At(36), At(-36));

        // The pattern matches whatever it gets and merely names the pair, so the default is never
        // returned.
        static Vector3 At(float angle) => MathF.SinCos(float.DegreesToRadians(angle)) is var way ? new(Notch * way.Sin, Notch * way.Cos, 0) : default;
    }

    static void DrawEye(Pen pen, string name, float x)
    {
        const float Radius = 0.62f, Line = 0.055f;
        var eye = pen.Along(new(x, 0.45f, 1.05f), new(0.2f * x, 0, 1)).Piece(name).At(default, scale: Large * Radius);
        eye.In(White).Ball(default, 1, segments: 28);
        // A spiral on the unit ball: y follows from the radius, which grows to 0.783 in 30 steps
        // and about two rounds. It must not pass 1, or the root is not a number. It winds about y,
        // the axis the clip turns, so it whirls in place.
        eye.In(Dark).Tube(Line / Radius, [.. from step in Enumerable.Range(0, 30)
            let radius = 0.027f * step
            let way = MathF.SinCos(0.45f * step)
            select new Vector3(radius * way.Cos, MathF.Sqrt(1 - radius * radius), radius * way.Sin)]);
    }
}
