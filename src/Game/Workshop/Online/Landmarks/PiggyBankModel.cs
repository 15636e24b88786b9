using Game.Battlefield.Belongings;
using Game.Workshop.Online.Savings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>It looks ahead, and up to those who look down on it. They see all of it: its feet stand wide apart, and its tail curls up behind its back.</summary>
class PiggyBankModel : Model
{
    /// <summary>Degrees by which it looks up.</summary>
    const float LookUp = 48;

    /// <summary>From the middle of its head to its surface.</summary>
    static readonly Vector3 Head = new(3, 2.65f, 2.3f);

    static readonly Paint Dark = new(0x3A1C2C, 0.5f);

    /// <summary>Its cracks come in so many steps, and gold shines through them.</summary>
    public const int Cracks = 3;

    /// <summary>Degrees from its face, to where the cracks of each step run down from its slot.</summary>
    static readonly int[][] Ways = [[75, 210], [130, 285], [45, 105, 170, 245, 320]];

    static readonly Paint Gap = new(0x5A1F36, 0.1f), Gleam = new(0xFFD34A, 0.3f, glow: 0.9f);
    static readonly (Vector3 Middle, Vector3 Radius) Belly = (new(0, 3.5f, -1.1f), new(3.2f, 3, 4.9f));

    /// <summary>The piece with the cracks of a step, from 0 on.</summary>
    public static string Crack(int step) => $"crack {step}";

    protected virtual Paint Skin { get; } = new(0xFF9DB8, 0.5f, glow: 0.1f);
    protected virtual Paint Snout { get; } = new(0xF06A90, 0.5f);

    /// <summary>Whether it can get cracks.</summary>
    protected virtual bool IsChina => true;

    protected override Baking Baking => Baking.Toy with { Reach = 2.4f, Zenith = 0.14f };

    protected override void Draw(Pen pen)
    {
        pen.In(Skin).Egg(Belly.Middle, Belly.Radius, segments: 40);
        DrawHead(pen.At(new(0, 4.7f, 3.7f), turn: new(-LookUp, 0, 0), scale: 0.88f));
        pen.OnBothSides(side =>
        {
            foreach (var z in new[] { 1.8f, -3.5f })
            {
                side.In(Skin).Taper(1.3f, 0.9f, 20, new(1.6f, 3.1f, z), new(2.7f, 2.2f, z), new(3.4f, 0.8f, z));
                var hoof = side.At(3.7f, 0, z + 0.15f);
                hoof.In(Snout).Lathe(24, (1.12f, 0), (1, 0.85f), (0.85f, 1), (0, 1));
                hoof.In(Dark).Box(0.2f, 0.62f, 0.7f, 0.16f, 0.84f, 0.8f);
            }
        });
        pen.In(Dark).Tube(0.36f, [.. Enumerable.Range(-4, 9).Select(static i => OnBack(0.38f * i) - new Vector3(0, 0.14f, 0))]);
        var coin = pen.Piece("coin").At(OnBack(0) + new Vector3(0, 0.4f, 0), turn: new(60, 0, 0), scale: 0.8f); // it has got stuck
        StarCoinModel.DrawCoin(coin);
        pen.Piece("tail").At(new(0, 5.5f, -6.3f), turn: new(-LookUp, 0, 0)).In(Snout).Taper(0.38f, 0.2f, 10, [.. Enumerable.Range(0, 20).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(i * 0.55f);
            return new Vector3(sine, -cosine, 0) * (1.15f - 0.04f * i) + new Vector3(0, 0, 0.07f * i);
        })]);
        if (!IsChina)
            return;
        foreach (var (step, ways) in Ways.Index())
        {
            var cracks = pen.Piece(Crack(step), baking: Baking with { Darkens = false });
            foreach (var way in ways)
            {
                cracks.In(Gap).Taper(0.2f, 0.07f, 4, CrackAlong(way, lift: 0));
                cracks.In(Gleam).Taper(0.12f, 0.03f, 4, CrackAlong(way, lift: 0.12f));
            }
        }
    }

    /// <param name="pen">In its middle; it looks along z.</param>
    void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Head, segments: 40);
        var snout = pen.At(new(0, -0.35f, 2), turn: new(90, 0, 0)).At(Matrix4x4.CreateScale(1.15f, 1, 0.9f));
        snout.In(Snout).Lathe(32, (1.08f, -0.6f), (1.17f, 0.3f), (1.06f, 0.58f), (0, 0.62f));
        pen.In(Dark).Tube(0.09f, [.. Enumerable.Range(-6, 13).Select(static i => Head.Front(0.26f * i, 0.026f * i * i - 2.12f))]);
        pen.OnBothSides(side =>
        {
            side.At(new(0.45f, -0.35f, 2), turn: new(90, 0, 0)).In(Dark).Lathe(16, (0.27f, 0.6f), (0.25f, 0.7f), (0, 0.7f));
            side.Along(new(1.12f, 0.95f, 1.8f), new(-0.06f, 0.28f, 1)).Eye(0.84f);
            side.In(Dark).Ball(Head.Front(1.56f, -1.184f), 0.12f, segments: 10); // where its smile ends
            side.In(Snout).Ball(0.9f * Head.Front(2.1f, -0.7f), 0.42f, segments: 18);
            var ear = side.At(new(1.75f, 1.75f, 0), turn: new(14, 0, -34)).At(Matrix4x4.CreateScale(1, 1, 0.5f));
            ear.In(Skin).Lathe(28, (1.15f, 0), (1.2f, 0.6f), (0.95f, 1.4f), (0.5f, 2.1f), (0.12f, 2.45f), (0, 2.5f));
            ear.At(0, 0.2f, 0.5f).In(Snout).Lathe(24, (0.8f, 0), (0.84f, 0.5f), (0.62f, 1.15f), (0.3f, 1.65f), (0, 1.85f));
        });
    }

    /// <summary>Where its slot is.</summary>
    /// <param name="x">To the right of its middle.</param>
    static Vector3 OnBack(float x) => Belly.Middle + new Vector3(x, Belly.Radius.Y * MathF.Sqrt(1 - x * x / (Belly.Radius.X * Belly.Radius.X)), 0);

    /// <summary>From the slot down, to and fro.</summary>
    /// <param name="lift">Metres above the skin.</param>
    static Vector3[] CrackAlong(int way, float lift) => [.. Enumerable.Range(0, 8).Select(i =>
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(way + (i % 2 == 0 ? 9 : -9) * (0.5f + Noise.Pick(i, way))));
        var (far, high) = MathF.SinCos(0.16f + 0.19f * i);
        return Belly.Middle + (Belly.Radius + new Vector3(lift)) * new Vector3(far * sine, high, far * cosine);
    })];
}
