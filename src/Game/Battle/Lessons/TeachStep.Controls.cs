using Game.Combat.Cooldowns;
using Game.Combat.Skills;

namespace Game.Battle.Lessons;

// What the player may do from this step on. Of two switches, the one that allows it counts.
public sealed partial class TeachStep
{
    public bool canMove { get; init; }
    public bool stopMove { get; init; }
    public bool canFire { get; init; }
    public bool stopFire { get; init; }
    public bool activateFirstSkill { get; init; }
    public bool disableFirstSkill { get; init; }
    public bool activateSecondSkill { get; init; }
    public bool disableSecondSkill { get; init; }

    void SwitchControls()
    {
        if (playerTank is not { } tank)
            return;
        if (canMove || stopMove)
            tank.canMove = canMove;
        Switch(tank.turret?.fireCD, canFire, stopFire);
        Switch((tank as SingleSkillTankBody)?.firstSkillCD, activateFirstSkill, disableFirstSkill);
        Switch((tank as SkillTankBody)?.secondSkillCD, activateSecondSkill, disableSecondSkill);
    }

    static void Switch(TimeCD? cooldown, bool on, bool off)
    {
        if (on || off)
            cooldown?.Enable = on;
    }
}
