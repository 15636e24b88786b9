namespace Game.Workshop.Blocks;

/// <summary>A heavy block that has lost its hold: it tips over, comes down with a thud, and is gone. Where nothing is below, it falls out of sight.</summary>
sealed class Drops : Component, IPassing
{
    /// <summary>Metres a second, each second.</summary>
    const float Fall = 22;

    /// <summary>Seconds until it is gone, after it has landed.</summary>
    const float Shrinking = 0.5f;

    double start;
    Vector3 from, axis;
    float depth, time;
    bool hasLanded;

    /// <summary>Metres from its middle to its foot.</summary>
    public required float Height { get; init; }

    public bool IsOver => Time.Now > start + time + Shrinking;

    protected override void OnStart()
    {
        start = Time.Now;
        from = Object.Position;
        axis = Vector3.Transform(Vector3.UnitX, Space.Turn(0, Chance.Between(0f, 360)));
        depth = World.Ray(from, -Vector3.UnitY, out var floor, Layer.Default, 40, triggers: false) ? Math.Max(0, floor.Distance - Height) : 40;
        time = MathF.Sqrt(2 * depth / Fall);
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.Now - start);
        var falling = Math.Min(age, time);
        Object.Position = from - new Vector3(0, Fall / 2 * falling * falling, 0);
        Object.Rotation = Quaternion.CreateFromAxisAngle(axis, 0.25f * falling);
        Object.LocalScale = new(Math.Clamp(1 - (age - time) / Shrinking, 0.001f, 1));
        if (hasLanded || age < time)
            return;
        hasLanded = true;
        Template.Make("Effects/Dust", at: Object.Position - new Vector3(0, Height, 0));
        BlockSounds.WoodLands.PlayAt(Object.Position);
    }
}
