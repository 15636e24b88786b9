using Game.Combat.Clusters;
using Game.Combat.Projectiles;

namespace Game.Tanks.T80;

/// <summary>One of nine marbles out of a horn. Each flies to its own place behind what the horn has hit.</summary>
public sealed class T80SubExplosionObject : SubExplosionObject
{
    /// <summary>How steeply they are thrown: they rise by so much more for each metre of the straight way.</summary>
    const float Steepness = 1.5f;

    /// <summary>To the right and ahead, in metres.</summary>
    public static IReadOnlyList<Vector2> FerdinandeTargetPoses { get; } =
    [
        new(-2.4f, 2.2f), new(0.02f, 2.8f), new(2.4f, 2.2f),
        new(-2.2f, 0.1179f), new(0.0485f, 0.1179f), new(2.2f, 0.1179f),
        new(-1.261f, -1.242f), new(0.0985f, -1.862f), new(1.538f, -1.242f),
    ];

    /// <summary>How far behind the hit the middle of all places is, in metres.</summary>
    public float forwardOffset { get; init; } = 6;

    /// <summary>On the height of the hit.</summary>
    Vector3 ferdinandeTargetPostion
    {
        get
        {
            var (place, ahead) = (FerdinandeTargetPoses[index], (parentShellTrans.Forward with { Y = 0 }).Normalised());
            return parentShellTrans.Position + new Vector3(ahead.Z, 0, -ahead.X) * place.X + ahead * (place.Y + forwardOffset);
        }
    }

    /// <summary>If no speed takes it there, it just falls.</summary>
    protected override Vector3 FirstVelocity(float shellSpeed)
    {
        var way = ferdinandeTargetPostion - Object.Position;
        var direction = (way.Normalised() + new Vector3(0, Steepness, 0)).Normalised();
        return direction * MathF.Sqrt(MathF.Max(0, VTool_Tank.GetSqrSpeedOfParabolaTrajectory(way, direction, CommonValue.TankShellGravity)));
    }
}
