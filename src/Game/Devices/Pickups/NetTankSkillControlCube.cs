using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Devices.Detectors;

namespace Game.Devices.Pickups;

/// <summary>Forbids tanks without a team a gun or a skill, allows it again, or ends its pause.</summary>
public sealed class NetTankSkillControlCube : NetTankEnterDetector
{
    public SkillType type { get; init; }

    /// <summary>Whether it takes off all that forbids it.</summary>
    public bool activate { get; init; }

    /// <summary>Whether it ends the pause, and does nothing else.</summary>
    public bool finishCD { get; init; }

    protected override void OnTankEnter(NetTankBody tank)
    {
        if (tank.teamID != 0 || PauseOf(tank) is not { } pause)
            return;
        if (finishCD)
            pause.FinishCDImmediately();
        else if (activate)
            pause.RemoveAllBuffer();
        else
            pause.AddBuffer(new NegativeCDBuffer());
    }

    TimeCD? PauseOf(NetTankBody tank) => type switch
    {
        SkillType.Skill1 => tank.SkillAt(0)?.Cooldown,
        SkillType.Skill2 => tank.SkillAt(1)?.Cooldown,
        _ => tank.turret?.fireCD,
    };
}
