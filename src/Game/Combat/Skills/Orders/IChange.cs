namespace Game.Combat.Skills;

/// <summary>What the order of a <see cref="FormSkill{TOrder}"/> says, whatever else it carries.</summary>
public interface IChange
{
    bool isOn { get; }
}
