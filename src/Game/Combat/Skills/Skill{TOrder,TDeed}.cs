namespace Game.Combat.Skills;

/// <summary>
/// A skill whose server answers an order with another record, because it alone can tell, or is to decide, what comes of it. Most need only a
/// <see cref="Skill{TOrder}"/>.
/// </summary>
public abstract class Skill<TOrder, TDeed> : Skill
    where TOrder : struct, IWire<TOrder>
    where TDeed : struct, IWire<TDeed>
{
    /// <summary>What its driver orders when he presses the key.</summary>
    /// <param name="touch">Where he points, in pixels.</param>
    protected abstract TOrder Aim(Vector2 touch);

    /// <summary>
    /// Refuses an order, or mends it. Asked of the driver, and again of the server, which believes nobody. What is refused costs nothing. Whatever does not
    /// lie in the order is for <see cref="Skill.IsPossible"/>.
    /// </summary>
    protected virtual bool Allows(ref TOrder order) => true;

    /// <summary>Server: what all peers are told to do.</summary>
    protected abstract TDeed Answer(in TOrder order);

    /// <summary>Does it, on every peer. Damage and projectiles are the server's.</summary>
    protected abstract void Do(in TDeed deed);

    private protected sealed override Payload Pack(Vector2 touch) => Payload.Of(Aim(touch));

    private protected sealed override bool Check(ref Payload order)
    {
        if (!IsPossible || !order.TryRead(out TOrder read) || !Allows(ref read))
            return false;
        order = Payload.Of(read);
        return true;
    }

    private protected sealed override Payload Decide(Payload order) => order.TryRead(out TOrder read) ? Payload.Of(Answer(read)) : default;

    private protected sealed override void Execute(Payload deed)
    {
        if (deed.TryRead(out TDeed read))
            Do(read);
    }
}
