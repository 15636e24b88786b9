using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A puddle round a drain, so flat that nobody floats in it, with a bay for somebody who swims. While the plug is out it goes away.</summary>
sealed class Pool : Component
{
    /// <summary>From the drain to the middle of the bay, and half as wide as that is, in metres.</summary>
    public static readonly Vector3 Bay = new(-8.1f, 0, -10.7f);
    const float Shore = 4;

    /// <summary>Metres: how far it reaches round the drain, how far in the bay, and how deep it looks for each metre to its rim.</summary>
    const float Radius = 7.4f, Farthest = 18, Slope = 0.1f;

    /// <summary>Seconds in which it goes, and comes back.</summary>
    const float Going = 8, Coming = 9;

    float missing;

    public required PlugChain Chain { get; init; }
    public required Water Sheet { get; init; }

    public static SceneObject Build(Vector3 at, PlugChain chain) => new("pool", at: at + new Vector3(0, 0.05f, 0))
    {
        new("bed", at: new(0, -0.05f, 0)) { Model.Of<BedModel>().Stand() },
        new Water { Shape = Water.Sheet(new(2 * Farthest), DepthAt, grain: 1.5f), Shallow = Color.Hex(0x4CD0F8), Deep = Color.Hex(0x148CE8), Clearness = 0.3f, IsCalm = true }.As(out var sheet),
        new Pool { Chain = chain, Sheet = sheet },
    };

    protected override void OnUpdate()
    {
        missing = Math.Clamp(missing + (Chain.IsOut ? Time.Delta / Going : -Time.Delta / Coming), 0, 1);
        Sheet.Rise = -missing * Slope * Radius / Water.Murky;
    }

    static float DepthAt(Vector2 place) => Slope * MathF.Min(Outline(MathF.Atan2(place.Y, place.X)) - place.Length(), Radius - 0.4f * place.Length());

    /// <summary>How far it reaches that way, in metres: a little farther to the end of the chain, and much farther round the bay.</summary>
    static float Outline(float angle)
    {
        const float Chain = -0.75f; // radians, as all that follow
        var far = Bay.Length();
        var (aside, edge) = (Between(MathF.Atan2(Bay.Z, Bay.X), angle), MathF.Asin(Shore / far));
        if (MathF.Abs(aside) < edge)
            return far * MathF.Cos(aside) + MathF.Sqrt(Shore * Shore - far * far * MathF.Sin(aside) * MathF.Sin(aside));
        var neck = aside < 0 ? 0.75f : 0.45f; // in which the bay becomes the pool: it is narrower where a tank begins
        var pool = Radius + 0.22f * MathF.Sin(5 * angle) + 2.6f * MathF.Exp(-MathF.Pow(Between(Chain, angle) / 0.36f, 2));
        return float.Lerp(far * MathF.Cos(edge), pool, MathF.Pow(Ease.Between(edge, edge + neck, MathF.Abs(aside)), 0.6f));

        static float Between(float from, float to) => MathF.IEEERemainder(to - from, MathF.Tau);
    }

    /// <summary>Light blue with a white rim: so the water is blue on any floor, however little is left of it.</summary>
    sealed class BedModel : Model
    {
        const float Rim = 0.25f;

        static readonly Paint White = new(0xFFFFFF, 0, glow: 0.25f), Blue = new(0x5CD0F8, 0.1f, glow: 0.15f);

        protected override Baking Baking => Baking.Mat;
        protected override bool CastsShadow => false;

        protected override void Draw(Pen pen)
        {
            pen.At(0, 0.016f, 0).In(White).Patch(static angle => Outline(angle) + Rim, square: 3, around: 144);
            pen.At(0, 0.028f, 0).In(Blue).Patch(static angle => Outline(angle), square: 3, around: 144);
        }
    }
}
