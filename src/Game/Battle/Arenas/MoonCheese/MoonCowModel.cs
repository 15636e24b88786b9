/*
 * Builds the cow and the moon below her. The moon is drawn straight into the model and stays
 * still, while the cow is a named piece that the clip in MoonCow lifts and lowers. Body and head
 * are drawn upright on pens of their own, and the turn of the piece leans them back together.
 * Trunk, Skull and Muzzle are half axes, used both for the eggs and for what lies on them, so
 * patches and mouth follow a change of size.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>Of plush. She jumps over the moon, which lies there and enjoys it. She leans back, for one looks down on her, and turns her face to whoever looks.</summary>
sealed class MoonCowModel : Model
{
    /// <summary>The piece that leaps.</summary>
    public const string Cow = "cow";

    static readonly Paint Plush = new(0xFFFFFF, 0, glow: 0.47f), Dark = new(0x33245C, 0.05f, glow: 0.1f), Pink = new(0xFF9CC0, 0.05f, glow: 0.4f),
        Deep = new(0xD8608E, 0.1f, glow: 0.1f), Horn = new(0xFFD77A, 0.3f, glow: 0.25f),
        Gold = new(0xFFC22E, 0.4f, glow: 0.3f), Moon = new(0xFFE274, 0, glow: 0.45f), Ink = new(0x5A3414, 0.2f);

    static readonly Vector3 Trunk = new(2.9f, 1.85f, 1.75f), Skull = new(1.85f, 1.6f, 1.45f), Muzzle = new(1.5f, 0.95f, 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.8f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        DrawMoon(pen.At(new(0.45f, 2.1f, -0.85f), turn: new(-60, 180, 0), scale: 0.92f));
        var cow = pen.Piece(Cow, at: new(-0.25f, 4.8f, 3.6f), turn: new(-50, 180, 0)).At(default, scale: 0.9f); // she looks along z, and leaps towards -x
        DrawBody(cow.At(new(0.7f, -0.1f, 0), turn: new(0, 0, -5)));
        DrawHead(cow.At(new(-1.6f, 1, 1.3f), turn: new(0, -8, -8), scale: 1.05f));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(default, Trunk, segments: 28);
        // The way is a direction on a ball of radius 1, which the half axes then stretch: (0.35,
        // 0.55, 0.8) ends near (1, 1, 1.38) on the trunk. The patch is 1.5 percent larger than the
        // egg, so that it lies over the plush.
        DrawPatch(pen, Trunk, new(0.35f, 0.55f, 0.8f), 60);
        DrawPatch(pen, Trunk, new(0.85f, -0.1f, 0.5f), 64);
        pen.In(Pink).Bump(new(0.9f, -1.4f, 0.7f), new(0.85f, 0.65f, 0.8f), segments: 22);
        foreach (var teat in new[] { 0.55f, 1.25f })
            pen.In(Pink).Bolster(8, (new(teat, -1.7f, 1.1f), 0.19f), (new(teat, -2, 1.15f), 0.17f));
        // Each hip lies inside the trunk, so no gap shows where a leg begins. The first two legs
        // reach forward, to -x, and the others back.
        DrawLeg(pen, new(-1.4f, -0.8f, 0.7f), new(-2.7f, -1.5f, 0.9f), new(-3.6f, -2.1f, 0.9f));
        DrawLeg(pen, new(-1.8f, -0.2f, -0.5f), new(-3.2f, -0.4f, -0.2f), new(-4.6f, -0.4f, 0));
        DrawLeg(pen, new(1.9f, -0.7f, 0.6f), new(2.9f, -1.35f, 0.7f), new(3.7f, -2, 0.7f));
        DrawLeg(pen, new(2.2f, 0, -0.5f), new(3.4f, -0.3f, -0.5f), new(4.5f, -0.7f, -0.4f));
        pen.In(Plush).Bolster(8, (new(2.5f, 0.8f, 0), 0.22f), (new(3.2f, 1.3f, 0), 0.2f), (new(3.1f, 2, 0), 0.18f));
        pen.In(Dark).Egg(new(2.9f, 2.4f, 0), new(0.42f, 0.62f, 0.42f), segments: 16);
    }

    static void DrawLeg(Pen pen, Vector3 hip, Vector3 knee, Vector3 foot)
    {
        pen.In(Plush).Bolster(14, (hip, 0.8f), (knee, 0.66f), (foot, 0.6f));
        // The hoof goes on in the line of the lower leg, so knee and foot must not be the same
        // point. It closes at 0.78, beyond the foot's ball of 0.6, and hides its end.
        pen.Along(foot, foot - knee).In(Dark).Lathe(18, (0.66f, 0.05f), (0.7f, 0.42f), (0.58f, 0.7f), (0, 0.78f));
    }

    /// <summary>A round one, on an egg around the pen.</summary>
    /// <param name="way">To it, for a ball.</param>
    /// <param name="latitude">Of its edge, in degrees.</param>
    static void DrawPatch(Pen pen, Vector3 egg, Vector3 way, float latitude) =>
        pen.At(Matrix4x4.CreateScale(egg * 1.015f)).Along(default, way).In(Dark).Dome(default, 1, latitude, segments: 26);

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(default, Skull, segments: 30);
        DrawPatch(pen, Skull, new(0.5f, 0.4f, 0.8f), 55);
        var muzzle = pen.At(0, -0.8f, 0.85f);
        muzzle.In(Pink).Bump(default, Muzzle, segments: 30);
        muzzle.Laugh(Muzzle, 0.95f, 0, 0.6f);
        pen.OnBothSides(static side =>
        {
            // The same place as the muzzle above, written again because a static lambda cannot
            // capture that local: change both together.
            side.At(0, -0.8f, 0.85f).OnFront(Muzzle, 0.5f, 0.42f).In(Deep).Egg(default, new(0.2f, 0.08f, 0.15f), segments: 12);
            side.In(Horn).Bolster(10, (new(0.95f, 1.3f, 0), 0.32f), (new(1.35f, 1.75f, 0), 0.26f), (new(1.3f, 2.15f, 0), 0.14f));
            var ear = side.At(new(2.2f, 0.45f, -0.1f), turn: new(0, 0, -14));
            ear.In(Plush).Egg(default, new(0.95f, 0.52f, 0.28f), segments: 20);
            ear.In(Pink).Bump(new(0.05f, -0.02f, 0.14f), new(0.68f, 0.34f, 0.2f));
        });
        // Not in OnBothSides, for both eyes look the same way, a little to -x; mirrored, they
        // would look apart or squint.
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.7f * side, 0.42f, 0.98f), new(-0.3f, 0, 1)).Eye(0.62f, segments: 24);
        foreach (var curl in new[] { -0.4f, 0, 0.4f })
            pen.In(Plush).Egg(new(curl, 1.55f, 0.35f), new(0.34f, 0.42f, 0.4f), segments: 14);
        var bell = pen.At(new(0.1f, -2, 1.2f), turn: new(0, 0, 16), scale: 0.9f);
        bell.In(Gold).Lathe(22, (0, -0.4f), (0.62f, -0.4f), (0.5f, -0.15f), (0.44f, 0.15f), (0.26f, 0.4f), (0, 0.45f));
        bell.In(Dark).Ball(new(0, -0.48f, 0), 0.2f);
    }

    /// <summary>The pen is in the middle of it. It looks along z.</summary>
    static void DrawMoon(Pen pen)
    {
        // The circles must cross, so Aside has to lie between Outside - Inside = 0.9 and their
        // sum, 5.3. Otherwise Acos gets a number beyond 1 and gives NaN.
        const float Outside = 3.1f, Inside = 2.2f, Aside = 1.75f; // metres; so far the circle that is missing lies aside
        const int Parts = 14;
        var crescent = pen.At(default, turn: new(0, 0, 97));
        // Here 7.83 / 3.5 = 2.24, so the tips are at x = 2.24 and y = ±2.15. Seen from its own
        // middle, each circle has them at another angle: about 44 degrees on the outer one and 77
        // on the inner.
        var tip = (Outside * Outside - Inside * Inside + Aside * Aside) / (2 * Aside); // there the circles meet
        var (start, end) = (MathF.Acos(tip / Outside), MathF.Acos((tip - Aside) / Inside));
        // Fifteen balls fill the space between the arcs, each halfway between two points with the
        // same share and half as wide as they are apart. The share runs from 0.03 to 0.97 only, as
        // at 0 and 1 the points meet and the radius would be nothing.
        crescent.In(Moon).Bolster(24, [.. from part in Enumerable.Range(0, Parts + 1)
            let share = 0.03f + 0.94f * part / Parts
            let outer = On(float.Lerp(start, MathF.Tau - start, share)) * Outside
            let inner = On(float.Lerp(end, MathF.Tau - end, share)) * Inside + new Vector3(Aside, 0, 0)
            select (Vector3.Lerp(outer, inner, 0.5f), Vector3.Distance(outer, inner) / 2)]);
        // The thickest place: the arcs pass x = -3.1 and -0.45 there, so the middle is -1.775 and
        // the ball's radius 1.325. Turning back by 94 of the 97 degrees leaves the face nearly
        // upright while the horns point up.
        var face = crescent.At(new((Aside - Inside - Outside) / 2, 0, 0), turn: new(0, 0, -94));
        face.OnBothSides(static side => side.In(Pink).Egg(new(1.35f, 0.1f, 1.08f), new(0.38f, 0.27f, 0.18f), segments: 14));
        foreach (var eye in new[] { -1, 1 }) // up to her
            face.Along(new(0.7f * eye, 0.62f, 0.95f), new(0.1f, 0.4f, 1)).Eye(0.56f, segments: 24);
        // A smile: the middle is at -0.35, and the ends, with i = ±4, rise by 0.32 to -0.03. Its z
        // of 1.27 fits the ball of 1.325 under the face.
        face.In(Ink).Tube(0.11f, [.. from i in Enumerable.Range(-4, 9) select new Vector3(0.14f * i, -0.35f + 0.02f * i * i, 1.27f)]);

        static Vector3 On(float angle) => new(MathF.Cos(angle), MathF.Sin(angle), 0);
    }
}
