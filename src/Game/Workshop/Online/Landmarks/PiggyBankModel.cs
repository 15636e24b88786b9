using Game.Battlefield.Belongings;
using Game.Workshop.Online.Savings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>As round as a ball, it sits with its feet in front of it, throws up its arms, and laughs up to those who look down on it. One more coin is about to
/// drop into its slot. If it is of china, it has seen the mallet.</summary>
class PiggyBankModel : Model
{
    /// <summary>It comes out of its slot.</summary>
    public const string Coin = "coin";

    /// <summary>Its cracks come in so many steps, and gold shines through them.</summary>
    public const int Cracks = 3;

    /// <summary>Degrees by which its face looks up, and by which its slot is behind its top.</summary>
    const float LookUp = 54, Back = 17;

    /// <summary>How much whiter its belly is than the rest of it.</summary>
    const float Fair = 0.42f;

    /// <summary>The middle of its body, and how far that reaches from there: it is as round from the side as a wheel, so that its face and its slot may sit anywhere.</summary>
    static readonly Vector3 Middle = new(0, 3.9f, 0), Body = new(4.2f, 3.9f, 3.9f);

    /// <summary>From there towards its belly.</summary>
    static readonly Vector3 Belly = new Vector3(0, -0.25f, 1).Normalised();

    /// <summary>Degrees from its face, to where the cracks of each step run down from its slot: between its eyes, and past them.</summary>
    static readonly int[][] Ways = [[0, 200], [75, 285], [62, 115, 165, 240, 298]];

    static readonly Paint Dark = new(0x4A1A34, 0.4f), Gap = new(0x5A1F36, 0.1f), Gleam = new(0xFFD34A, 0.3f, glow: 0.9f), Sweat = new(0x6FD8FF, 0.5f, glow: 0.35f);

    /// <summary>The piece with the cracks of a step, from 0 on.</summary>
    public static string Crack(int step) => $"crack {step}";

    protected virtual Paint Skin { get; } = new(0xFF86AC, 0.3f, glow: 0.12f);
    protected virtual Paint Snout { get; } = new(0xF2507F, 0.3f, glow: 0.1f);

    /// <summary>Whether it can get cracks.</summary>
    protected virtual bool IsChina => true;

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Skin).Shaded(OnBelly).Egg(Middle, Body, segments: 52);
        DrawFace(pen.At(Middle, turn: new(-LookUp, 0, 0)));
        pen.OnBothSides(side =>
        {
            DrawLeg(side, new(1.9f, 1.6f, 2), new(2.5f, 1.1f, 4.2f));
            DrawLeg(side, new(3.1f, 4.3f, 1.5f), new(4, 5, 2.4f));
        });
        pen.In(Snout).Taper(0.34f, 0.2f, 10, [.. Enumerable.Range(0, 20).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(i * 0.6f);
            return Middle + new Vector3(0.7f * sine, 0.7f * cosine - 0.9f, -3.6f - 0.08f * i);
        })]);
        var slot = pen.At(Middle, turn: new(-Back, 0, 0));
        slot.In(Dark).Tube(0.34f, [.. Enumerable.Range(-4, 9).Select(static i => new Vector3(0.45f * i, Body.Y * MathF.Sqrt(1 - MathF.Pow(0.45f * i / Body.X, 2)) - 0.14f, 0))]);
        StarCoinModel.DrawCoin(slot.Piece(Coin).At(new(0, Body.Y + 0.3f, 0), turn: new(72, 0, 0), scale: 0.95f));
        if (!IsChina)
            return;
        foreach (var (step, ways) in Ways.Index())
        {
            var cracks = slot.Piece(Crack(step), baking: Baking with { Darkens = false });
            foreach (var way in ways)
            {
                cracks.In(Gap).Taper(0.2f, 0.07f, 4, CrackAlong(way, lift: 0));
                cracks.In(Gleam).Taper(0.12f, 0.03f, 4, CrackAlong(way, lift: 0.12f));
            }
        }
    }

    static Color OnBelly(Vector3 place, Color skin) => Color.Lerp(skin, Color.White, Fair * Math.Clamp((Vector3.Dot((place - Middle).Normalised(), Belly) - 0.8f) / 0.08f, 0, 1));

    /// <param name="pen">In the middle of its body; it looks along z.</param>
    void DrawFace(Pen pen)
    {
        pen.Laugh(Body, half: 2.2f, height: -1, deep: 1.5f);
        var snout = pen.At(new(0, -0.15f, 3.65f), turn: new(90, 0, 0)).At(Matrix4x4.CreateScale(1.3f, 1, 0.95f));
        snout.In(Snout).Lathe(36, (1, -0.6f), (1.1f, 0.3f), (1.02f, 0.56f), (0.85f, 0.66f), (0, 0.68f));
        pen.OnBothSides(side =>
        {
            side.In(Dark).Bump(new(0.5f, -0.12f, 4.3f), new(0.25f, 0.38f, 0.1f));
            side.OnFront(Body, 2.85f, -0.5f).In(Snout).Dome(default, 0.8f, squash: 0.2f, segments: 26);
            var ear = side.At(new(2.3f, 2.7f, 0.7f), turn: new(10, 0, -36)).At(Matrix4x4.CreateScale(1.15f, 1.1f, 0.5f));
            ear.In(Skin).Lathe(28, (1.15f, 0), (1.2f, 0.6f), (0.95f, 1.4f), (0.5f, 2.1f), (0.12f, 2.45f), (0, 2.5f));
            ear.At(0, 0.2f, 0.5f).In(Snout).Lathe(24, (0.8f, 0), (0.84f, 0.5f), (0.62f, 1.15f), (0.3f, 1.65f), (0, 1.85f));
        });
        foreach (var eye in new[] { -1.6f, 1.6f })
            pen.Along(new(eye, 1.2f, 2.85f), new(-0.04f * eye, 0.24f, 1)).Eye(1.12f);
        if (IsChina)
            foreach (var side in new[] { -1, 1 })
                pen.At(Body.Front(3.15f * side, 1.2f)).In(Sweat).Bolster(18, (default, 0.5f), (new(-0.1f * side, 0.5f, -0.1f), 0.34f), (new(-0.25f * side, 1.25f, -0.4f), 0.06f));
    }

    /// <summary>A short one, with a cloven hoof.</summary>
    void DrawLeg(Pen pen, Vector3 root, Vector3 end)
    {
        pen.In(Skin).Bolster(20, (root, 1.15f), (end, 0.88f));
        var hoof = pen.Along(end, end - root);
        foreach (var toe in new[] { -0.42f, 0.42f })
            hoof.In(Snout).Egg(new(toe, 0.5f, 0), new(0.52f, 0.6f, 0.76f), segments: 18);
    }

    /// <summary>From the slot down, to and fro, as that measures. The one between its eyes ends at its snout.</summary>
    /// <param name="lift">Metres above the skin.</param>
    static Vector3[] CrackAlong(int way, float lift) => [.. Enumerable.Range(0, way == 0 ? 5 : 8).Select(i =>
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(way + (i % 2 == 0 ? 9 : -9) * (0.5f + Noise.Pick(i, way))));
        var (far, high) = MathF.SinCos(0.16f + 0.17f * i);
        return (Body + new Vector3(lift)) * new Vector3(far * sine, high, far * cosine);
    })];
}
