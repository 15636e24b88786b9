namespace Game.Workshop.Blocks;

/// <summary>A lid that has been thrown up, comes down on its rim, and turns round and round, ever flatter and faster, until it lies still.</summary>
sealed class SpinsDown : Component, IPassing
{
    /// <summary>Seconds on the rim, and at rest.</summary>
    const float Spinning = 1.5f, Lying = 0.9f, Shrinking = 0.35f;

    /// <summary>How far it leans when it lands, in degrees.</summary>
    const float Lean = 48;

    /// <summary>Seconds in the air: the higher, the longer.</summary>
    float Flying => 0.43f * MathF.Sqrt(Height);

    double start;
    Vector3 from, to;

    /// <summary>Metres that it is thrown up.</summary>
    public float Height { get; init; } = 1.6f;

    /// <summary>The same to any side.</summary>
    public float Aside { get; init; } = 1.1f;

    /// <summary>Metres from its middle to its rim.</summary>
    public required float Radius { get; init; }

    public bool IsOver => Time.Now > start + Flying + Spinning + Lying;

    protected override void OnStart()
    {
        start = Time.Now;
        from = Object.Position;
        to = from + Vector3.Transform(Vector3.UnitZ * Aside, Space.Turn(0, Chance.Between(0f, 360)));
        if (World.Ray(to + new Vector3(0, 1, 0), -Vector3.UnitY, out var floor, Layer.Default, 30, triggers: false))
            to.Y = floor.Point.Y;
        else
            to.Y -= 30;
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.Now - start);
        var (flown, left) = (Math.Clamp(age / Flying, 0, 1), 1 - Math.Clamp((age - Flying) / Spinning, 0, 1));
        var lean = float.DegreesToRadians(Lean) * (flown < 1 ? flown : MathF.Pow(left, 0.7f));
        var round = 14 * (flown < 1 ? 0.2f * flown : 0.2f + 2.2f * (1 - MathF.Sqrt(left)));
        var (sine, cosine) = MathF.SinCos(round);
        Object.Position = Vector3.Lerp(from, to, flown) + new Vector3(0, 4 * Height * flown * (1 - flown) + Radius * MathF.Sin(lean) * flown, 0);
        Object.Rotation = Quaternion.CreateFromAxisAngle(new(cosine, 0, sine), lean + (flown < 1 ? MathF.Tau * flown : 0));
        Object.LocalScale = new(Math.Clamp((Flying + Spinning + Lying - age) / Shrinking, 0.001f, 1));
    }
}
