namespace Game.Battle.Chapters.E8;

/// <summary>Somebody from an earlier chapter who comes to the party. It hops along from the side of the table, and jumps for joy as long as nobody looks.</summary>
sealed class Friend : VComponent
{
    /// <summary>Metres from where it comes, seconds that it takes, and how high it hops on its way and for joy.</summary>
    const float Far = 16, Journey = 2.4f, Hop = 0.35f, Jump = 0.9f;

    /// <summary>Jumps in a second.</summary>
    const float Beat = 2;

    /// <summary>Metres above all on which it can stand.</summary>
    const float Sky = 12;

    /// <summary>How eagerly it stays near the player, for each second, and how far from the edge of the table, in metres.</summary>
    const float Affection = 6, Margin = 1.5f;

    readonly float delay = Chance.Between(0, 0.7f);
    float time;
    Vector3 ground;

    /// <summary>Where it wants to be, seen from the player.</summary>
    public required Vector3 Place { get; init; }

    /// <summary>Of the table, in metres.</summary>
    public required Vector2 Table { get; init; }

    protected override void OnStart()
    {
        ground = Goal(0);
        Show();
    }

    protected override void OnUpdate()
    {
        if (GoodNight.IsWatched)
            return;
        time += Time.Delta;
        Show();
    }

    void Show()
    {
        var share = Math.Clamp((time - delay) / Journey, 0, 1);
        ground = Space.Lerp(ground, Goal(share), Affection * Time.Delta);
        var hop = MathF.Abs(MathF.Sin((time - delay) * Beat * MathF.PI));
        Object.Position = ground + new Vector3(0, hop * (share < 1 ? Hop : Jump), 0);
        Object.LocalRotation = Space.Turn(0, share < 1 ? Math.Sign(Place.X) * -90 : 180);
    }

    /// <summary>On whatever lies there: it comes over the blocks at the edge.</summary>
    Vector3 Goal(float share)
    {
        var rim = Table / 2 - new Vector2(Margin);
        var goal = GoodNight.Player + Place + new Vector3(Math.Sign(Place.X) * Far * (1 - Ease.Out(share)), 0, 0);
        goal = new(Math.Clamp(goal.X, -rim.X, rim.X), 0, Math.Clamp(goal.Z, -rim.Y, rim.Y));
        return World.Ray(goal with { Y = Sky }, -Vector3.UnitY, out var hit, Layer.Default, Sky, triggers: false) ? hit.Point : goal;
    }
}
