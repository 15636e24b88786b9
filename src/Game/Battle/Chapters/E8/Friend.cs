namespace Game.Battle.Chapters.E8;

/// <summary>Somebody from an earlier chapter who comes to the party. It hops along from the side of the table, and jumps for joy as long as nobody looks.</summary>
sealed class Friend : VComponent
{
    /// <summary>Metres from where it comes, seconds that it takes, and how high it hops on its way and for joy.</summary>
    const float Far = 16, Journey = 2.4f, Hop = 0.35f, Jump = 0.9f;

    /// <summary>Jumps in a second.</summary>
    const float Beat = 2;

    float time, delay;

    /// <summary>Where it wants to be.</summary>
    public required Vector3 Place { get; init; }

    protected override void OnStart()
    {
        delay = Chance.Between(0, 0.7f);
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
        var start = Place + new Vector3(Math.Sign(Place.X) * Far, 0, 0);
        var hop = MathF.Abs(MathF.Sin((time - delay) * Beat * MathF.PI));
        Object.Position = Vector3.Lerp(start, Place, Ease.Out(share)) + new Vector3(0, hop * (share < 1 ? Hop : Jump), 0);
        Object.LocalRotation = Space.Turn(0, share < 1 ? Math.Sign(Place.X) * -90 : 180);
    }
}
