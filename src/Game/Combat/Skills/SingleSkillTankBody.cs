using Game.Combat.Cooldowns;

namespace Game.Combat.Skills;

/// <summary>A tank with a skill. All that concerns it is in the <see cref="Skill"/>; these are other names for that.</summary>
public abstract class SingleSkillTankBody : NetTankBody
{
    public TimeCD firstSkillCD => Skills[0].Cooldown;

    /// <inheritdoc cref="Skill.Use"/>
    public void ActivateFirstSkill(Vector2 touchPos) => Skills[0].Use(touchPos);

    /// <inheritdoc cref="Skill.SetLevel"/>
    public void SetSkill1Property(int level) => Skills[0].SetLevel(level);
}
