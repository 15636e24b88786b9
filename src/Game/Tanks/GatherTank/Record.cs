using Game.Combat.Deaths;

namespace Game.Tanks.GatherTank;

/// <summary>Turns the record of the Gramophone, faster when that drives. While all listen it runs down. It lies on the record.</summary>
public sealed class Record : VComponent, IEndsWithTank
{
    /// <summary>Degrees per second at rest, and degrees for each metre.</summary>
    const float Idle = 70, PerMetre = 110;

    /// <summary>How quickly it gets used to another speed: the share of the difference that it loses in a second, when it begins.</summary>
    const float Inertia = 4;

    float speed = Idle, angle;

    public required KineticGather Gather { get; init; }

    protected override void OnUpdate()
    {
        if (!Config.activateFX)
            return;
        var goal = Gather.IsSilent ? 0 : Idle + PerMetre * Gather.Tank.Motion.Length();
        speed += (goal - speed) * Math.Min(1, Inertia * Time.Delta);
        angle = (angle + speed * Time.Delta) % 360;
        Object.LocalRotation = Space.Turn(0, angle);
    }
}
