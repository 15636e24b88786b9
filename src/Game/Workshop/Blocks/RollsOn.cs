namespace Game.Workshop.Blocks;

/// <summary>A small brick that does not stop where the others do: it rolls on over its edges, until it lies flat.</summary>
sealed class RollsOn : Component, IPassing
{
    /// <summary>Seconds that it rolls, and that it lies there.</summary>
    const float Rolling = 1.3f, Lying = 1.2f, Shrinking = 0.35f;

    /// <summary>Edges over which it rolls at most.</summary>
    const int Turns = 9;

    double start;
    Vector3 from, way;
    float length;

    /// <summary>Metres.</summary>
    public required float Thickness { get; init; }

    public bool IsOver => Time.Now > start + Rolling + Lying;

    protected override void OnStart()
    {
        start = Time.Now;
        from = Object.Position;
        if (World.Ray(from, -Vector3.UnitY, out var floor, Layer.Default, 30, triggers: false))
            from.Y = floor.Point.Y;
        way = Vector3.Transform(Vector3.UnitZ, Space.Turn(0, Chance.Between(0f, 360)));
        var far = Turns * Thickness;
        if (World.Ray(from + new Vector3(0, Thickness, 0), way, out var wall, Layer.Default, far, triggers: false))
            far = wall.Distance - Thickness;
        while (far > Thickness && !World.Ray(from + way * far + new Vector3(0, 0.5f, 0), -Vector3.UnitY, out _, Layer.Default, 1, triggers: false))
            far -= Thickness; // not over an edge
        length = Math.Max(0, MathF.Floor(far / Thickness)) * Thickness;
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.Now - start);
        var left = 1 - Math.Clamp(age / Rolling, 0, 1);
        var driven = length * (1 - left * left);
        var angle = driven / Thickness * MathF.PI / 2; // over an edge with each side
        var (sine, cosine) = MathF.SinCos(angle);
        Object.Position = from + way * driven + new Vector3(0, Thickness / 2 * (MathF.Abs(sine) + MathF.Abs(cosine)), 0);
        Object.Rotation = Quaternion.CreateFromAxisAngle(Vector3.Cross(Vector3.UnitY, way), angle) * Space.Look(Vector3.Cross(way, Vector3.UnitY)) * Space.Turn(0, 90);
        Object.LocalScale = new(Math.Clamp((Rolling + Lying - age) / Shrinking, 0.001f, 1));
    }
}
