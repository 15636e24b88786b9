using Game.Combat.Frames;

namespace Game.Battlefield.Ballroom;

/// <summary>A pawn who watches the dancers: he sways and hops to the waltz, and jumps for joy when it is over.</summary>
sealed class Guest : Component
{
    /// <summary>Degrees that he sways, and metres that he hops: usually, and for joy.</summary>
    const float Sway = 4, Hop = 0.08f, Jump = 0.9f;

    /// <summary>Seconds of a bar.</summary>
    const float Bar = 1;

    /// <summary>The part of him that moves.</summary>
    public required SceneObject Look { get; init; }

    /// <summary>1 or -1: to which side he sways first.</summary>
    public int Side { get; init; } = 1;

    public bool IsCheering { get; set; }

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        var bars = NetFrame.CurrentFrame % (int)(2 * Bar / Time.Step) * Time.Step / Bar;
        var swing = MathF.Sin(MathF.PI * bars);
        Look.LocalRotation = Space.Turn(0, IsCheering ? 180 * bars * Side : 0, Side * Sway * swing);
        Look.LocalPosition = new(0, (IsCheering ? Jump : Hop) * MathF.Abs(swing), 0);
    }
}
