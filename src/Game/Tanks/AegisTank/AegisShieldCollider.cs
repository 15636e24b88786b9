using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Tanks.AegisTank;

/// <summary>A round shield, as good as a wall that shells bounce off: all fly back the way that it looks. Those of friends too.</summary>
public sealed class AegisShieldCollider : BaseShieldCollider
{
    /// <summary>How far it reaches, in metres.</summary>
    public Vector3 shieldSize { get; init; } = new(4.28f, 1.82f, 1);

    /// <summary>How far before its middle that begins.</summary>
    public float zOffset { get; init; } = 0.2f;

    protected override bool IsOutward(Vector3 place, Vector3 way) => Vector3.Dot(way, Object.Forward) > 0;

    protected override bool Holds(Vector3 point, Vector3 way)
    {
        var (from, along) = (Object.PointToLocal(point), Object.PointToLocal(point + way) - Object.PointToLocal(point));
        from.Z += zOffset;
        var nearest = from + along * (along.Z == 0 ? 0 : Math.Clamp(-from.Z / along.Z, 0, 1));
        return Vector3.Abs(nearest) is var off && off.X <= shieldSize.X / 2 && off.Y <= shieldSize.Y / 2 && off.Z <= shieldSize.Z / 2;
    }

    protected override bool Stop(IShell shell, Vector3 tip)
    {
        TakeOver(shell);
        Turn(shell, Object.Forward, velocityMultiply: 1);
        return true;
    }

    protected override void ShowStop(Vector3 place)
    {
        base.ShowStop(place);
        if (Config.activateFX)
            Template.Make(Glint.Path, at: place, turn: Object.Degrees);
    }
}
