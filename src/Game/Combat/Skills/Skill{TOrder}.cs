namespace Game.Combat.Skills;

/// <summary>
/// A skill, in three words: what its driver aims at, what the server allows, and what everybody sees. An order is a small record, such as
/// <see cref="Nothing"/>, <see cref="Place"/> or <see cref="Aimed"/>; one that is damaged or not finite is refused before anybody asks.
/// </summary>
public abstract class Skill<TOrder> : Skill where TOrder : struct, IWire<TOrder>
{
    /// <summary>Its driver wants it.</summary>
    /// <param name="touch">Where he points, in pixels.</param>
    protected abstract TOrder Aim(Vector2 touch);

    /// <summary>Refuses an order, or mends it. Asked of the driver, and again of the server, which believes nobody. What is refused costs nothing.</summary>
    protected virtual bool Allows(ref TOrder order) => true;

    /// <summary>Does it, on every peer. Damage and projectiles are the server's.</summary>
    protected abstract void Do(in TOrder order);

    private protected sealed override Payload Pack(Vector2 touch) => Payload.Of(Aim(touch));

    private protected sealed override bool Check(ref Payload order)
    {
        if (!order.TryRead(out TOrder read) || !Allows(ref read))
            return false;
        order = Payload.Of(read);
        return true;
    }

    private protected sealed override void Execute(Payload order)
    {
        if (order.TryRead(out TOrder read))
            Do(read);
    }
}
