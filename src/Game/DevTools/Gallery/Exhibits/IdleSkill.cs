using Game.Combat.Skills;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A skill that is only there to be seen.</summary>
sealed class IdleSkill : Skill<Nothing>
{
    protected override Nothing Aim(Vector2 touch) => default;
    protected override void Do(in Nothing order) { }
}
