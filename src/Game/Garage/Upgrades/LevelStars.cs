namespace Game.Garage.Upgrades;

/// <summary>The stars of a tank, one for each level that it has been brought, or of a shell. A new one comes down large and is riveted on.</summary>
sealed class LevelStars : Graphic
{
    const float Size = 40, Gap = 10, Drop = 46;

    static readonly Color Socket = Color.Hex(0x0C1128, 0.55f);

    Spring drop = new(300, 15);

    /// <summary>How many there can be.</summary>
    public int Most { get; init; } = Config.MaxTankLevel;

    public int Count { get; private set; }

    /// <param name="isNew">Whether the player sees the last one come.</param>
    public void Show(int count, bool isNew)
    {
        Count = count;
        if (isNew)
            drop.Jump(1);
    }

    protected override void OnUpdate() => drop.Follow(0, Time.RealDelta);

    protected override void Paint(Brush brush)
    {
        for (var i = 0; i < Most; i++)
        {
            var place = Area.Around(Rect.Area.Centre + new Vector2((i - (Most - 1) / 2f) * (Size + Gap), 0), new(Size));
            brush.Icon("star", place, Socket, Portion.All);
            if (i < Count)
                brush.Icon("star", place.Grow(i == Count - 1 ? MathF.Max(drop.Value * Drop, -3) : 0));
        }
    }
}
