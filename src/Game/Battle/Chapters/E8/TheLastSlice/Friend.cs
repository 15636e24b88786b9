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

    /// <summary>Seconds from one cheer to the next, and how loud one is beside the music.</summary>
    const float Breath = 1.5f, Loudness = 0.55f;

    readonly float delay = Chance.Between(0, 0.7f);
    float time, joy = 1, nextCall = Journey / 2;
    Vector3 ground;

    /// <summary>Where it wants to be, seen from the player.</summary>
    public required Vector3 Place { get; init; }

    /// <summary>How it cheers.</summary>
    public required Sound Voice { get; init; }

    /// <inheritdoc cref="Voice"/>
    public required float Pitch { get; init; }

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
        if (GoodNight.IsHushed)
            joy = Math.Max(0, joy - 3 * Time.Delta);
        else if (time > delay + nextCall)
        {
            nextCall += Breath * Chance.Between(0.8f, 1.2f);
            Voice.PlayAt(Object.Position, Loudness, Pitch * Chance.Between(0.95f, 1.05f));
        }
        Show();
    }

    /// <summary>One more little jump, though it ought to sleep.</summary>
    public void Peep()
    {
        Voice.PlayAt(Object.Position, Loudness, Pitch * 0.9f);
        Run(JumpOnce());
    }

    IEnumerator<Wait> JumpOnce()
    {
        const float Half = 0.5f;
        for (var age = 0f; age < 1 / Beat; age += Time.Delta)
        {
            Object.Position = ground + new Vector3(0, Half * Jump * MathF.Sin(age * Beat * MathF.PI), 0);
            yield return Wait.Frame;
        }
        Object.Position = ground;
    }

    void Show()
    {
        var share = Math.Clamp((time - delay) / Journey, 0, 1);
        ground = Space.Lerp(ground, Goal(share), Affection * Time.Delta);
        var hop = MathF.Abs(MathF.Sin((time - delay) * Beat * MathF.PI));
        Object.Position = ground + new Vector3(0, joy * hop * (share < 1 ? Hop : Jump), 0);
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
