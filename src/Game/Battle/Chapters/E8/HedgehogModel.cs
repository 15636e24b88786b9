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
            side.In(Fur).Bolster(12, (new(0.85f, 0.6f, 0.2f), 0.66f), (new(1.35f, 0.6f, 1.3f), 0.56f));
            side.At(new(1.45f, 0.9f, 1.75f), turn: new(34, 12, 0)).Paw(0.82f, Fur, Pink);
        });
        DrawBody(hedgehog.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        DrawSpines(pen.At(0, 1, -0.2f), new(1.65f, 1.65f, 1.2f), count: 8, ahead: 0, from: 60, to: 300);
        pen.In(Spine).Egg(new(0, 1, -0.1f), new(1.7f, 1.7f, 1.25f), segments: 18);
        pen.In(Light).Bump(new(0, 0.85f, 0.35f), new(1.3f, 1.35f, 1.1f), segments: 24);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(12, (new(1, 1.7f, 0.4f), 0.42f), (new(2.2f, 1.25f, 1.2f), 0.42f), (new(2.85f, 2, 1.5f), 0.38f));
            side.At(new(3.05f, 2.5f, 1.6f), turn: new(84, 0, 14)).Paw(0.72f, Fur, Pink);
        });
        DrawHead(pen.At(new(0, 2.35f, 0.1f), turn: new(0, 8, -7)));
    }

    static void DrawHead(Pen pen)
    {
        var back = pen.At(0, 1.25f, -0.3f);
        DrawSpines(back, new(2, 1.85f, 1.2f), count: 13, ahead: -0.1f, from: -125, to: 125);
        DrawSpines(back, new(1.85f, 1.7f, 1.35f), count: 4, ahead: 0.6f, from: -105, to: -45); // between these and those stands its hat
        DrawSpines(back, new(1.85f, 1.7f, 1.35f), count: 5, ahead: 0.6f, from: 25, to: 105);
        pen.In(Spine).Egg(new(0, 1.25f, -0.2f), new(1.95f, 1.75f, 1.2f), segments: 18);
        pen.In(Light).Bump(new(0, 1.08f, 0.35f), new(1.72f, 1.48f, 1.2f), segments: 28);
        pen.In(Light).Bump(new(0, 0.88f, 1.4f), new(0.44f, 0.32f, 0.5f));
        pen.In(Dark).Bump(new(0, 1.04f, 1.8f), new(0.3f, 0.24f, 0.24f));
        pen.In(Dark).Tube(0.065f, On(-0.5f), On(-0.4f), On(-0.22f), On(0), On(0.22f), On(0.4f), On(0.5f));
        pen.OnBothSides(static side =>
        {
            side.In(Pink).Bump(new(1.12f, 0.74f, 1.14f), new(0.38f, 0.26f, 0.18f)); // it blushes
            side.In(Spine).Tube(0.07f, new(0.42f, 2.36f, 1.12f), new(0.64f, 2.32f, 1.16f), new(0.86f, 2.2f, 1.16f)); // and worries
        });
        foreach (var eye in new[] { -0.62f, 0.62f }) // both look at the player
        {
            pen.In(White).Bump(new(eye, 1.47f, 1.16f), new(0.56f, 0.62f, 0.4f), segments: 26);
            pen.In(Dark).Bump(new(eye + 0.07f, 1.42f, 1.3f), new(0.44f, 0.5f, 0.32f), segments: 24);
            pen.In(White).Bump(new(eye + 0.2f, 1.64f, 1.54f), new(0.16f));
            pen.In(White).Bump(new(eye - 0.08f, 1.22f, 1.57f), new(0.085f), segments: 12);
        }
        PaperHatModel.DrawOn(pen.At(new(-0.3f, 2.55f, 0.75f), turn: new(-4, 0, 10), scale: 1.8f), 1);
        DrawRag(pen.At(2.1f, 3, 0.6f));

        static Vector3 On(float aside) => new(aside, 0.36f + 0.9f * aside * aside, 1.52f - 0.4f * aside * aside); // a small smile
    }

    /// <summary>A row of them round a body, from one side over its top to the other. They are soft.</summary>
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
            spine.In(Spine).Lathe(14, (0.46f, 0), (0.34f, 0.62f));
            spine.In(Tip).Lathe(14, (0.34f, 0.62f), (0.21f, 0.95f), (0, 1.08f));
        }
    }

    /// <summary>What is left of a balloon: it hangs limp on the spine that has gone through it.</summary>
    /// <param name="pen">Where that comes out.</param>
    static void DrawRag(Pen pen)
    {
        pen.In(Rubber).Bolster(18, (new(-0.2f, 0.3f, 0), 0.42f), (new(0.05f, -0.3f, 0.1f), 0.56f), (new(0.15f, -1.05f, 0.25f), 0.15f));
        pen.In(Rubber).Blob(new(0.16f, -1.3f, 0.28f), new(0.18f), fineness: 1, dents: 0);
        pen.In(White).Tube(0.05f, new(0.16f, -1.4f, 0.3f), new(-0.2f, -1.8f, 0.5f), new(0.2f, -2.2f, 0.5f), new(-0.1f, -2.7f, 0.5f));
        pen.Along(new(-0.05f, 0, 0.3f), new(0.1f, 0.5f, 1)).In(Tip).Lathe(14, (0.26f, 0), (0.2f, 0.5f), (0, 0.75f));
    }
}
