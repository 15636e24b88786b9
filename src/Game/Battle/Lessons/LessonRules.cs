using Game.Combat;
using Game.Combat.Cooldowns;

namespace Game.Battle.Lessons;

/// <summary>What a lesson forbids its player, from step to step. It lies on his tank.</summary>
sealed class LessonRules : Component
{
    IDisposable? still, silent, noFirst, noSecond;

    /// <summary>Takes over what a step says. Where it allows and forbids the same, it is allowed.</summary>
    public void Follow(TeachStep step)
    {
        var tank = Object.Get<NetTankBody>();
        Switch(ref still, step.canMove, step.stopMove, tank.HoldStill);
        Switch(ref silent, step.canFire, step.stopFire, tank.turret?.fireCD);
        Switch(ref noFirst, step.activateFirstSkill, step.disableFirstSkill, tank.SkillAt(0)?.Cooldown);
        Switch(ref noSecond, step.activateSecondSkill, step.disableSecondSkill, tank.SkillAt(1)?.Cooldown);
    }

    static void Switch(ref IDisposable? hold, bool on, bool off, TimeCD? cooldown)
    {
        if (cooldown != null)
            Switch(ref hold, on, off, cooldown.Hold);
    }

    static void Switch(ref IDisposable? hold, bool on, bool off, Func<IDisposable> forbid)
    {
        if (!on && !off)
            return;
        hold?.Dispose();
        hold = on ? null : forbid();
    }
}
