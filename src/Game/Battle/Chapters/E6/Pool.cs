namespace Game.Battle.Chapters.E6;

/// <summary>A puddle round a drain, so flat that nobody floats in it. While the plug is out it goes away.</summary>
sealed class Pool : Component
{
    /// <summary>Metres, in the middle as it looks.</summary>
    const float Depth = 0.9f;

    /// <summary>Seconds in which it goes, and comes back.</summary>
    const float Going = 3, Coming = 9;

    float missing;

    public required PlugChain Chain { get; init; }
    public required Water Sheet { get; init; }

    /// <param name="radius">Metres.</param>
    public static SceneObject Build(Vector3 at, float radius, PlugChain chain) => new("pool", at: at + new Vector3(0, 0.05f, 0))
    {
        new Water { Shape = Water.Sheet(new(2 * radius), place => DepthAt(place / radius), grain: 1.5f), Shallow = Color.Hex(0x7CD6EC), Deep = Color.Hex(0x1C7FC4), Clearness = 0.6f }.As(out var sheet),
        new Pool { Chain = chain, Sheet = sheet },
    };

    protected override void OnUpdate()
    {
        missing = Math.Clamp(missing + (Chain.IsOut ? Time.Delta / Going : -Time.Delta / Coming), 0, 1);
        Sheet.Rise = -missing * Depth / Water.Murky;
    }

    static float DepthAt(Vector2 place) => Depth * (0.86f + 0.09f * MathF.Sin(3 * MathF.Atan2(place.Y, place.X)) - place.Length());
}
