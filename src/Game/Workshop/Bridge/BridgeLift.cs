namespace Game.Workshop.Bridge;

/// <summary>Takes a bridge up or down, with all that stands on it: maps hang at one height, but their ways in do not.</summary>
sealed class BridgeLift : VComponent
{
    /// <summary>In metres and seconds: as fast as platforms go, and as gently.</summary>
    const float Speed = 4, Acceleration = 4;

    float goal, speed;
    Action? arrived;

    public bool IsMoving { get; private set; }

    Body Body => field ??= Object.Get<Body>();

    /// <summary>Where it is going, or is.</summary>
    public float Goal => IsMoving ? goal : Object.Position.Y;

    /// <param name="arrived">Called at once if it is there already.</param>
    public void GoTo(float height, Action? arrived)
    {
        (goal, speed, this.arrived, IsMoving) = (height, 0, arrived, true);
        if (height == Object.Position.Y)
            Arrive();
    }

    protected override void OnFixedUpdate()
    {
        if (!IsMoving)
            return;
        var rest = goal - Object.Position.Y;
        speed = Math.Min(Math.Min(speed + Acceleration * Time.Step, Speed), MathF.Sqrt(2 * Acceleration * Math.Abs(rest)) + Acceleration * Time.Step);
        var isThere = Math.Abs(rest) <= speed * Time.Step;
        Body.MoveTo(Object.Position with { Y = isThere ? goal : Object.Position.Y + Math.Sign(rest) * speed * Time.Step });
        if (isThere)
            Arrive();
    }

    void Arrive()
    {
        var tell = arrived;
        (arrived, IsMoving) = (null, false);
        tell?.Invoke();
    }
}
