using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A puddle round a drain, so flat that nobody floats in it. While the plug is out it goes away.</summary>
sealed class Pool : Component
{
    /// <summary>Metres: how far it reaches at most, and how deep it looks in the middle.</summary>
    const float Radius = 9, Depth = 0.9f;

    /// <summary>Seconds in which it goes, and comes back.</summary>
    const float Going = 8, Coming = 9;

    float missing;

    public required PlugChain Chain { get; init; }
    public required Water Sheet { get; init; }

    public static SceneObject Build(Vector3 at, PlugChain chain) => new("pool", at: at + new Vector3(0, 0.05f, 0))
    {
        new("bed", at: new(0, -0.05f, 0)) { Model.Of<BedModel>().Stand() },
        new Water { Shape = Water.Sheet(new(2 * Radius), static place => DepthAt(place / Radius), grain: 1.5f), Shallow = Color.Hex(0x4CD0F8), Deep = Color.Hex(0x148CE8), Clearness = 0.3f, IsCalm = true }.As(out var sheet),
        new Pool { Chain = chain, Sheet = sheet },
    };

    protected override void OnUpdate()
    {
        missing = Math.Clamp(missing + (Chain.IsOut ? Time.Delta / Going : -Time.Delta / Coming), 0, 1);
        Sheet.Rise = -missing * Depth / Water.Murky;
    }

    static float DepthAt(Vector2 place) => Depth * (Outline(MathF.Atan2(place.Y, place.X)) - place.Length());

    /// <summary>How far it reaches that way, as a share of its radius.</summary>
    static float Outline(float angle) => 0.82f + 0.025f * MathF.Sin(5 * angle);

    /// <summary>Light blue with a white rim: so the water is blue on any floor, however little is left of it.</summary>
    sealed class BedModel : Model
    {
        const float Rim = 0.25f;

        static readonly Paint White = new(0xFFFFFF, 0, glow: 0.25f), Blue = new(0x5CD0F8, 0.1f, glow: 0.15f);

        protected override Baking Baking => Baking.Mat;
        protected override bool CastsShadow => false;

        protected override void Draw(Pen pen)
        {
            pen.At(0, 0.016f, 0).In(White).Patch(static angle => Radius * Outline(angle) + Rim, square: 3, around: 96);
            pen.At(0, 0.028f, 0).In(Blue).Patch(static angle => Radius * Outline(angle), square: 3, around: 96);
        }
    }
}
