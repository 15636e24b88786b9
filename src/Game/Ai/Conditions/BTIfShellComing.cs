using Game.Ai.Trees;
using Game.Combat.Projectiles;

namespace Game.Ai.Conditions;

/// <summary>A shell will hit it if it stays where it is. It does not notice each of them.</summary>
public sealed class BTIfShellComing : BTCondition
{
    /// <summary>A shell is seen after so many seconds, and matters if it comes within so many, and so near, in metres.</summary>
    const float Reaction = 0.2f, Ahead = 1.2f, Near = 1.6f;

    /// <summary>The share that it notices.</summary>
    public float attention { get; init; } = 0.5f;

    /// <summary>Whether it notices none of them now.</summary>
    public Func<bool> IsDistracted { get; init; } = static () => false;

    protected override bool ConditionCheck()
    {
        if (IsDistracted())
            return false;
        var place = btTankController.Object.Position;
        foreach (var one in FlyerExplosionObject.IShellPool)
        {
            if (one is not FlyerExplosionObject { Exploded: false, MyRigidBody: { } body } shell || !shell.Object.IsActive
                || Time.Now - shell.initTime < Reaction)
                continue;
            var (way, speed) = ((place - shell.Object.Position) with { Y = 0 }, body.Velocity with { Y = 0 });
            var seconds = Vector3.Dot(way, speed) / Math.Max(speed.LengthSquared(), 1);
            if (seconds is <= 0 or > Ahead || (way - speed * seconds).LengthSquared() > Near * Near || !IsNoticed(shell) || !btTankController.IsThreat(shell))
                continue;
            btTankController.ThreatPos = shell.initPos;
            return true;
        }
        return false;
    }

    /// <summary>Whether the driver sees a shell come. That is decided once for all of its flight.</summary>
    bool IsNoticed(FlyerExplosionObject shell) => shell.initTime * 7.3 % 1 < attention;
}
