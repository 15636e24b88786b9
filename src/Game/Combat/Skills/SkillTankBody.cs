using Game.Combat.Cooldowns;

namespace Game.Combat.Skills;

/// <summary>A tank with two skills.</summary>
public abstract class SkillTankBody : SingleSkillTankBody
{
    public TimeCD secondSkillCD => Skills[1].Cooldown;

    /// <inheritdoc cref="Skill.Use"/>
    public void ActivateSecondSkill(Vector2 touchPos) => Skills[1].Use(touchPos);

    /// <inheritdoc cref="Skill.SetLevel"/>
    public void SetSkill2Property(int level) => Skills[1].SetLevel(level);
}
