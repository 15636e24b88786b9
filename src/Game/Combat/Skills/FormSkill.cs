namespace Game.Combat.Skills;

/// <summary>Changes the shape of its tank, and back: see <see cref="FormSkill{TOrder}"/>. Most need to be told no more than that.</summary>
public abstract class FormSkill : FormSkill<Change>
{
    protected sealed override Change Aim(Vector2 touch) => new(!IsOn);
}
