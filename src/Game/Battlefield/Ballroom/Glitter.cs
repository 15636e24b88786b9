namespace Game.Battlefield.Ballroom;

/// <summary>Mirrors flash, one here and one there, as the ball turns.</summary>
sealed class Glitter : Component
{
    const int Count = 30;

    /// <summary>How often each flashes in a turn, and how large that is, in metres.</summary>
    const int Flashes = 9;
    const float Size = 0.65f;

    readonly Glow[] flashes = new Glow[Count];

    /// <summary>Of the ball around it, in metres.</summary>
    public required float Radius { get; init; }

    protected override void OnCreate()
    {
        for (var i = 0; i < Count; i++)
        {
            var (high, yaw) = (0.8f - 1.2f * i / Count, 137.5f * i);
            var way = Vector3.Transform(new(0, high, MathF.Sqrt(1 - high * high)), Space.Turn(0, yaw));
            Object.Add(new SceneObject("flash", at: way * Radius) { (flashes[i] = new Glow { Radius = 0 }) });
        }
    }

    protected override void OnUpdate()
    {
        var turn = MathF.Atan2(Object.Forward.X, Object.Forward.Z);
        for (var i = 0; i < Count; i++)
            flashes[i].Radius = Size * MathF.Pow(Math.Max(0, MathF.Sin(Flashes * turn + i * i)), 4);
    }
}
