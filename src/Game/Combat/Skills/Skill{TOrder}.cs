namespace Game.Combat.Skills;

/// <summary>
/// A skill, in three words: what its driver aims at, what the server allows, and what everybody sees. An order is a small record, such as
/// <see cref="Nothing"/>, <see cref="Place"/> or <see cref="Aimed"/>; one that is damaged or not finite is refused before anybody asks.
/// </summary>
public abstract class Skill<TOrder> : Skill<TOrder, TOrder> where TOrder : struct, IWire<TOrder>
{
    protected sealed override TOrder Answer(in TOrder order) => order;
}
