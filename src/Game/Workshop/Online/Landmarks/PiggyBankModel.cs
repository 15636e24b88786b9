using Game.Workshop.Online.Savings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>It looks ahead, and up to those who look down on it.</summary>
class PiggyBankModel : Model
{
    static readonly Paint Dark = new(0x4A2638, 0.5f), White = new(0xFFF8F0, 0.5f);

    /// <summary>Its cracks come in so many steps, and gold shines through them.</summary>
    public const int Cracks = 3;

    /// <summary>Degrees from its face, to where the cracks of each step run down from its slot.</summary>
    static readonly int[][] Ways = [[75, 210], [130, 285], [45, 105, 170, 245, 320]];

    static readonly Paint Gap = new(0x5A1F36, 0.1f), Gleam = new(0xFFD34A, 0.3f, glow: 0.9f);
    static readonly (Vector3 Middle, Vector3 Radius) Belly = (new(0, 4, -0.4f), new(3.5f, 3.3f, 4.4f));

    /// <summary>The piece with the cracks of a step, from 0 on.</summary>
    public static string Crack(int step) => $"crack {step}";

    protected virtual Paint Skin { get; } = new(0xF7A3B8, 0.65f);
    protected virtual Paint Snout { get; } = new(0xE8718F, 0.6f);

    /// <summary>Whether it can get cracks.</summary>
    protected virtual bool IsChina => true;

    protected override Baking Baking => Baking.Toy with { Reach = 2.4f };

    protected override void Draw(Pen pen)
    {
        Egg(pen.In(Skin), Belly.Middle, Belly.Radius);
        Egg(pen.In(Skin), new(0, 4.5f, 3), new(2.5f, 2.4f, 2.2f));
        var snout = pen.At(new(0, 4.3f, 4.9f), turn: new(66, 0, 0));
        snout.In(Snout).Lathe(32, (1.1f, -0.4f), (1.22f, 0.3f), (1.1f, 0.62f), (0, 0.66f));
        pen.OnBothSides(side =>
        {
            side.At(new(0, 4.3f, 4.9f), turn: new(66, 0, 0)).At(0.42f, 0, 0).In(Dark).Lathe(14, (0.26f, 0.6f), (0.24f, 0.7f), (0, 0.7f));
            side.In(White).Dome(new(1.15f, 5.9f, 4.1f), 0.62f, latitude: -40, segments: 24); // from below nobody sees them
            side.In(Dark).Dome(new(1.17f, 6.15f, 4.42f), 0.36f, latitude: -40, segments: 18);
            side.At(new(1.4f, 6, 2.5f), turn: new(-12, 0, -30)).In(Snout).Lathe(20, (0.98f, 0), (0.86f, 0.9f), (0.5f, 1.6f), (0.1f, 1.95f));
            foreach (var z in new[] { 2.2f, -2.6f })
            {
                side.At(2, 0, z).In(Skin).Lathe(20, (1, 0.7f), (1.06f, 1.5f), (1.05f, 2.3f), (0.8f, 2.9f), (0, 3.3f));
                side.At(2, 0, z).In(Snout).Lathe(20, (1.02f, 0), (1, 0.7f), (0, 0.72f));
            }
        });
        pen.In(Dark).Box(0, 7.2f, -0.6f, 3.7f, 0.3f, 0.7f, 0.05f);
        var coin = pen.Piece("coin").At(new(0, 7.9f, -0.6f), turn: new(78, 0, 0)); // it has got stuck
        StarCoinModel.DrawCoin(coin);
        pen.Piece("tail").In(Snout).Taper(0.24f, 0.16f, 10, [.. Enumerable.Range(0, 16).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(i * 0.8f);
            return new Vector3(0.6f * sine, 5.2f + 0.6f * cosine, -4.4f - i * 0.1f);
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

    /// <summary>From the slot down, to and fro.</summary>
    /// <param name="lift">Metres above the skin.</param>
    static Vector3[] CrackAlong(int way, float lift) => [.. Enumerable.Range(0, 8).Select(i =>
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(way + (i % 2 == 0 ? 9 : -9) * (0.5f + Noise.Pick(i, way))));
        var (far, high) = MathF.SinCos(0.16f + 0.19f * i);
        return Belly.Middle + (Belly.Radius + new Vector3(lift)) * new Vector3(far * sine, high, far * cosine);
    })];

    static void Egg(Pen pen, Vector3 middle, Vector3 radius) => pen.At(Matrix4x4.CreateScale(radius) * Matrix4x4.CreateTranslation(middle)).Ball(default, 1, segments: 40);
}
