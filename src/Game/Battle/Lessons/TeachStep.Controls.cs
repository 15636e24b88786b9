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
        if (playerTank is { } tank)
            VTool_Tank.ForceGetComponent<LessonRules>(tank.Object).Follow(this);
    }
}
