/*
 * Opens its beams for the level part of a ballistic flight and closes them as soon as another part
 * begins, be it the turn down or an early fall.
 */
using Game.Combat.Lasers;
using static Game.Combat.Missiles.BallisticMissileState;

namespace Game.Combat.Missiles;

/// <summary>Rains light on all that is below its way.</summary>
public sealed class LaserBallisticMissile : BallisticMissile
{
    readonly List<LaserShell> lasers = [];
    bool laserOpend;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        base.InitMissile(originP, velo, targetP);
        laserOpend = false;
        lasers.Arm(this);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.FindAllBelow(inactive: true, into: lasers);
    }

    protected override void OnMissileAtState(BallisticMissileState state)
    {
        // The flag already fits the new state, as when State2_GoUp begins with closed beams.
        // Otherwise it must flip, so Open and Close run once per change.
        if (laserOpend == (state == State4_GoHorizontal))
            return;
        laserOpend = !laserOpend;
        if (laserOpend)
            lasers.Open();
        else
            lasers.Close();
    }
}
