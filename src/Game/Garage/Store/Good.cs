namespace Game.Garage.Store;

/// <summary>
/// A thing on a shelf. It has weight: it drops there when the shelf appears, hops when the pointer comes, and its feet give when it lands. A click means the
/// same as on its price.
/// </summary>
sealed class Good : UiComponent, IClickable, IHoverable
{
    /// <summary>Units a second, and in its square.</summary>
    const float Leap = 230, Gravity = 1500;

    /// <summary>Units above the shelf from which they drop, each from another height.</summary>
    const float Lowest = 40, Highest = 190;

    /// <summary>How much of its speed it keeps when it bounces, and what is too slow for that.</summary>
    const float Bounce = 0.34f, Slowest = 60;

    /// <summary>How far a second of falling presses it together.</summary>
    const float Softness = 0.011f;

    Spring squash = new(620, 17);
    float height, speed;

    public required Action Clicked { get; init; }

    /// <param name="strength">1 for a small joy.</param>
    public void Hop(float strength = 1) => speed = Math.Max(speed, Leap * strength);

    void IClickable.OnClick(PointerEvent pointer) => Clicked();

    void IHoverable.OnEnter(PointerEvent pointer) => Hop();

    void IHoverable.OnExit(PointerEvent pointer) { }

    protected override void OnEnable()
    {
        (height, speed) = (Chance.Between(Lowest, Highest), 0);
        squash.Jump(0);
        Show();
    }

    protected override void OnUpdate()
    {
        var seconds = MathF.Min(Time.RealDelta, 0.05f);
        if (height > 0 || speed > 0)
        {
            speed -= Gravity * seconds;
            height += speed * seconds;
            if (height <= 0)
                Land();
        }
        squash.Follow(0, seconds);
        Show();
    }

    void Land()
    {
        squash.Push(-speed * Softness);
        (height, speed) = (0, -speed > Slowest ? -speed * Bounce : 0);
    }

    void Show()
    {
        Rect.Shift = new(0, height);
        Object.LocalScale = new(1 + squash.Value * 0.7f, 1 - squash.Value, 1);
    }
}
