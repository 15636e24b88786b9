using Game.Framework.Sounds;

namespace Game.Social;

/// <summary>What the player has won flies into his purse piece by piece, and its icon there jumps: <c>Windfall.Fly(place, task.Bonuses)</c>.</summary>
sealed class Windfall : UiComponent
{
    /// <summary>However much it is, so many pieces of a kind are seen.</summary>
    const int Most = 9;

    /// <summary>Seconds that a piece flies, and those between two; and how long it swells in its place, in parts of its flight.</summary>
    const float Flight = 0.75f, Step = 0.05f, Joy = 0.25f;

    /// <summary>How far they burst apart at first, in parts of the screen's height; and how large they are, in units.</summary>
    const float Burst = 0.28f, Size = 42;

    /// <summary>Seconds until the last piece is in its place.</summary>
    public const float Length = Flight + Most * Step + Joy * Flight;

    readonly record struct Piece(UiObject Icon, Cheer Goal, Vector2 Bend, float Start);

    readonly List<Piece> pieces = [];
    float age;

    public required Vector2 From { get; init; }

    /// <param name="from">Pixels from the lower left corner.</param>
    /// <param name="won">Names of currencies, and how much of each. What has no place on the screen is left out.</param>
    public static void Fly(Vector2 from, IEnumerable<(string Currency, int Count)> won)
    {
        var windfall = new Windfall { From = from };
        Scene.Active.Add(new UiObject("windfall") { new Canvas { Order = SceneDialogs.Order + 1 }, new UiGroup { IsInteractive = false }, windfall });
        var purse = Scene.FindAll<Cheer>();
        foreach (var (currency, count) in won)
            if (purse.Find(cheer => cheer.Currency == currency) is { } goal)
                windfall.Add(currency, Math.Min(Most, count), goal);
    }

    void Add(string currency, int count, Cheer goal)
    {
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(Chance.Between(0, MathF.Tau));
            var icon = Rect.Add(new UiObject(currency, size: new(Size)) { new Icon(goal.Object.Get<Icon>().Name) });
            pieces.Add(new(icon, goal, From + new Vector2(cosine, sine) * (Screen.Size.Y * Burst), pieces.Count * Step));
            icon.LocalScale = default;
        }
    }

    protected override void OnUpdate()
    {
        age += Time.RealDelta;
        for (var i = pieces.Count - 1; i >= 0; i--)
            if (pieces[i] is var piece && Follow(piece, (age - piece.Start) / Flight))
                pieces.RemoveAt(i);
        if (pieces.Count == 0)
            Object.Destroy();
    }

    /// <summary>True once it has gone.</summary>
    bool Follow(Piece piece, float part)
    {
        if (part <= 0 || piece.Goal.IsDestroyed || ScreenPlace.Of(piece.Goal.Object) is not { } goal)
            return piece.Goal.IsDestroyed;
        var way = Ease.In(Math.Min(1, part));
        piece.Icon.Position = new(Vector2.Lerp(Vector2.Lerp(From, piece.Bend, way), Vector2.Lerp(piece.Bend, goal, way), way), 0);
        piece.Icon.LocalScale = new(part < 1 ? Math.Min(1, part * 8) : 1 + 0.7f * MathF.Sin((part - 1) / Joy * MathF.PI));
        if (part < 1 + Joy)
            return false;
        piece.Icon.Destroy();
        piece.Goal.Jump();
        InterfaceSounds.Tick.Play(pitch: 1.4f);
        return true;
    }
}
