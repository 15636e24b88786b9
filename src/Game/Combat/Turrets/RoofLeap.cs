using Game.Combat.RunningGear;
using Game.Combat.Sounds;

namespace Game.Combat.Turrets;

/// <summary>How a turret jumps onto the roof of who has stolen it. It fires from the moment on in which it sits there. Added to the turret.</summary>
/// <param name="from">Where it lay.</param>
sealed class RoofLeap(Vector3 from, Quaternion turn) : Component
{
    const float Seconds = 0.45f;

    /// <summary>Metres that it jumps above the straight way.</summary>
    const float Height = 1.3f;

    /// <summary>How hard the hull feels it.</summary>
    const float Thud = 1.8f;

    float time;

    /// <summary>Its place on the pile, in metres.</summary>
    public Vector3 Seat { get; set; }

    BaseTurret Turret => field ??= Object.Get<BaseTurret>();

    protected override void OnCreate()
    {
        (Seat, Turret.IsEnabled) = (Object.LocalPosition, false);
        TurretSounds.Pull.PlayAt(from);
        Move();
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        Move();
        if (time < Seconds)
            return;
        Turret.IsEnabled = Turret.TankBody is { hp: > 0 };
        TurretSounds.Clank.PlayAt(Object.Position);
        Object.FindAbove<DamperBody>()?.Bump(Thud);
        if (Config.activateFX)
            Template.Make("Effects/Dust", at: Object.Position);
        Object.Remove(this);
    }

    void Move()
    {
        var share = Math.Min(1, time / Seconds);
        var seat = Object.Parent!.PointToWorld(Seat);
        Object.Position = Vector3.Lerp(from, seat, share) + Vector3.UnitY * (4 * Height * share * (1 - share));
        Object.Rotation = Quaternion.Slerp(turn, Object.Parent.Rotation, share);
    }
}
