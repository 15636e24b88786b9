using Game.Combat.Skills;

namespace Game.Combat;

// What it can do besides firing.
public partial class NetTankBody
{
    /// <summary>As they lie beside the body: the first skill first. Most tanks have none.</summary>
    public IReadOnlyList<Skill> Skills => field ??= [.. Object.Components.ToArray().OfType<Skill>()];

    /// <summary>Null if it has none there. 0 is the first.</summary>
    public Skill? SkillAt(int place) => place < Skills.Count ? Skills[place] : null;
}
