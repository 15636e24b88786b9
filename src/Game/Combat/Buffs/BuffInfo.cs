namespace Game.Combat.Buffs;

/// <summary>A buff as players see it: an icon above the tank, for as long as it lasts.</summary>
/// <param name="buffID">From <see cref="IBuffHolder.RequestBuffID"/>.</param>
/// <param name="duration">Seconds that are left.</param>
/// <param name="positive">Whether it is good for who has it.</param>
[Wire]
public partial record struct BuffInfo(int buffID, BuffName buffName, float duration, bool positive);
