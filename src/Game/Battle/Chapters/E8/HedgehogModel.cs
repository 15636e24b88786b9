using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A hedgehog among balloons, with a paper hat: one has burst on its spines already, and it would like it to have been somebody else. It leans back, for one looks down on it.</summary>
sealed class HedgehogModel : Model
{
    /// <summary>Without its arms, in metres.</summary>
    public static readonly Vector3 Size = new(7.5f, 4.5f, 8.5f);

    /// <summary>Where balloons burst on it, and what it holds the string of the last one with.</summary>
    public static readonly Vector3 Sharp = new(-4, 3, 1.6f), Hand = new(3.3f, 3.9f, -1.3f);

    const float Lean = 40;

    static readonly Paint Spine = new(0x84482C, 0.05f, glow: 0.05f), Tip = new(0xFFD694, 0.05f, glow: 0.12f), Fur = new(0xF0B070, 0.02f, glow: 0.12f), Light = new(0xFFE2B8, 0.02f, glow: 0.18f),
        Dark = new(0x2C1A20, 0.5f), White = new(0xFFFFFF, 0.4f, glow: 0.35f), Pink = new(0xF57C90, 0.1f, glow: 0.12f), Rubber = new(0xFF3F8E, 0.5f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var hedgehog = pen.At(new(0, 0, -2.1f), turn: new(0, 180, 0), scale: 1.1f);
        hedgehog.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.85f, 0.6f, 0.2f), 0.66f), (new(1.35f, 0.6f, 1.3f), 0.56f));
            side.At(new(1.45f, 0.9f, 1.75f), turn: new(34, 12, 0)).Paw(0.82f, Fur, Pink);
        });
        DrawBody(hedgehog.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        DrawSpines(pen.At(0, 1, -0.2f), new(1.6f, 1.6f, 1.2f), count: 18, ahead: 0, from: 40, to: 320);
        pen.In(Spine).Egg(new(0, 1, -0.1f), new(1.7f, 1.7f, 1.25f), segments: 24);
        pen.In(Light).Egg(new(0, 0.85f, 0.35f), new(1.3f, 1.35f, 1.1f));
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(1, 1.7f, 0.4f), 0.42f), (new(2.2f, 1.25f, 1.2f), 0.42f), (new(2.85f, 2, 1.5f), 0.38f));
            side.At(new(3.05f, 2.5f, 1.6f), turn: new(84, 0, 14)).Paw(0.72f, Fur, Pink);
        });
        DrawHead(pen.At(new(0, 2.35f, 0.1f), turn: new(0, 8, -7)));
    }

    static void DrawHead(Pen pen)
    {
        var back = pen.At(0, 1.25f, -0.3f);
        DrawSpines(back, new(1.85f, 1.7f, 1.2f), count: 20, ahead: -0.1f, from: -125, to: 125);
        DrawSpines(back, new(1.75f, 1.6f, 1.3f), count: 15, ahead: 0.55f, from: -100, to: 100);
        pen.In(Spine).Egg(new(0, 1.25f, -0.2f), new(1.9f, 1.7f, 1.2f));
        pen.In(Light).Egg(new(0, 0.95f, 0.35f), new(1.65f, 1.35f, 1.2f));
        pen.In(Light).Egg(new(0, 1.12f, 1.4f), new(0.56f, 0.4f, 0.56f), segments: 24);
        pen.In(Dark).Egg(new(0, 1.32f, 1.9f), new(0.34f, 0.27f, 0.26f), segments: 20);
        DrawGrin(pen);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(1.42f, 1.95f, 0.62f), new(0.44f, 0.46f, 0.24f), segments: 20);
            side.In(Pink).Egg(new(1.42f, 1.93f, 0.8f), new(0.26f, 0.28f, 0.12f), segments: 16);
            side.In(Pink).Egg(new(1.2f, 0.72f, 1.02f), new(0.3f, 0.2f, 0.16f), segments: 16);
            side.In(White).Egg(new(0.62f, 1.6f, 1.1f), new(0.46f, 0.54f, 0.34f), segments: 24);
            side.In(Dark).Bolster(8, (new(0.36f, 2.55f, 1.15f), 0.1f), (new(1.15f, 2.12f, 1.12f), 0.1f)); // it worries
        });
        foreach (var eye in new[] { -0.62f, 0.62f }) // both look at the player
        {
            pen.In(Dark).Egg(new(eye + 0.16f, 1.52f, 1.32f), new(0.26f, 0.32f, 0.2f), segments: 20);
            pen.In(White).Ball(new(eye + 0.24f, 1.66f, 1.48f), 0.09f, segments: 10);
        }
        PaperHatModel.DrawOn(pen.At(new(-0.25f, 2.45f, 0.85f), turn: new(-8, 0, 10), scale: 1.9f), 1);
        DrawRag(pen.At(2.05f, 3.1f, 0.5f));
    }

    /// <summary>From ear to ear, with all its teeth.</summary>
    static void DrawGrin(Pen pen)
    {
        pen.In(Dark).Bolster(14, (On(-0.95f), 0.22f), (On(-0.45f), 0.34f), (On(0.45f), 0.34f), (On(0.95f), 0.22f));
        var teeth = pen.At(0, 0.1f, 0.2f);
        teeth.In(White).Bolster(12, (On(-0.88f), 0.12f), (On(-0.45f), 0.21f), (On(0.45f), 0.21f), (On(0.88f), 0.12f));
        for (var gap = -2; gap <= 2; gap++)
            teeth.In(Dark).Rod(On(gap * 0.28f) + new Vector3(0, -0.12f, 0.2f), On(gap * 0.28f) + new Vector3(0, 0.3f, 0.14f), 0.035f, segments: 6);

        static Vector3 On(float aside) => new(aside, 0.42f + 0.3f * aside * aside, 1.42f - 0.3f * aside * aside);
    }

    /// <summary>A row of them round a body, from one side over its top to the other.</summary>
    /// <param name="pen">In the middle of the body.</param>
    /// <param name="ahead">How much they point to the front.</param>
    /// <param name="from">In degrees from its top.</param>
    /// <param name="to">See <paramref name="from"/>.</param>
    static void DrawSpines(Pen pen, Vector3 body, int count, float ahead, float from, float to)
    {
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, i / (count - 1f))));
            var way = new Vector3(sine, cosine, ahead + (i % 2 == 0 ? 0.12f : -0.12f)).Normalised();
            var spine = pen.Along(way * body * 0.86f, way);
            spine.In(Spine).Lathe(7, (0.36f, 0), (0.15f, 0.85f));
            spine.In(Tip).Lathe(7, (0.15f, 0.85f), (0, 1.35f));
        }
    }

    /// <summary>What is left of a balloon: shreds, and its neck with a string.</summary>
    /// <param name="pen">Where the spine has gone through.</param>
    static void DrawRag(Pen pen)
    {
        foreach (var (turn, length) in new[] { (25f, 1.1f), (68f, 0.8f), (108f, 1.25f), (150f, 0.85f), (192f, 1.1f) })
            pen.At(default, turn: new(0, 0, turn)).In(Rubber).Convex(0.03f, new(-0.1f, -0.32f, 0.3f), new(-0.1f, 0.32f, 0.3f), new(length * 0.6f, 0.25f, 0.5f), new(length, 0, 0.3f), new(length * 0.6f, -0.2f, 0.4f), new(0, 0, 0.1f));
        pen.In(Rubber).Bolster(12, (new(0, 0, 0.35f), 0.36f), (new(0.05f, -0.6f, 0.5f), 0.22f), (new(0.1f, -0.95f, 0.55f), 0.1f));
        pen.In(Rubber).Ball(new(0.1f, -1.1f, 0.55f), 0.17f);
        pen.In(White).Tube(0.05f, new(0.1f, -1.15f, 0.55f), new(-0.25f, -1.6f, 0.7f), new(0.15f, -2.1f, 0.7f), new(-0.15f, -2.6f, 0.6f));
    }
}
