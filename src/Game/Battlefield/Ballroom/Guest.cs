using Game.Combat;
using Game.Combat.Frames;

namespace Game.Battlefield.Ballroom;

/// <summary>Somebody who watches the player dance: he sways and hops to the waltz, and jumps for joy when the ball is over.</summary>
sealed class Guest : Component
{
    /// <summary>Metres that he jumps for joy.</summary>
    const float Jump = 1.1f;

    /// <summary>Seconds of a bar.</summary>
    const float Bar = 1;

    Spring start = new(60, 7);

    /// <summary>The part of him that moves.</summary>
    public required SceneObject Look { get; init; }

    /// <summary>1 or -1: to which side he sways first.</summary>
    public int Side { get; init; } = 1;

    /// <summary>Degrees that he sways, and metres that he hops.</summary>
    public float Sway { get; init; } = 5;

    /// <inheritdoc cref="Sway"/>
    public float Hop { get; init; } = 0.1f;

    /// <summary>Or he always looks to those who play here.</summary>
    public bool TurnsToPlayer { get; init; } = true;

    public bool IsCheering { get; set; }

    /// <summary>Something heavy has come down near him: up he goes.</summary>
    public void Startle() => start.Push(Chance.Between(5f, 9));

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched || BaseCampObject.localCampObject is not { } player)
            return;
        var bars = NetFrame.CurrentFrame % (int)(2 * Bar / Time.Step) * Time.Step / Bar;
        var swing = MathF.Sin(MathF.PI * bars);
        var way = Object.Position - player.Object.Position; // his eyes are at his back
        var yaw = (TurnsToPlayer ? float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)) : 0) + (IsCheering ? 360 * bars * Side : 0);
        Look.LocalRotation = Space.Turn(0, 0, Side * Sway * swing) * Space.Turn(0, yaw);
        start.Follow(0, Time.Delta);
        Look.LocalPosition = new(0, (IsCheering ? Jump : Hop) * MathF.Abs(swing) + Math.Max(0, start.Value), 0);
    }
}
