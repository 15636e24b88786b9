using Game.Combat.Skills;

namespace Game.Tanks.KongFuTank;

/// <summary>Each further move of a chain. No key shows it: it is a click on the card that glows.</summary>
public sealed class Combo : Skill<Blow>
{
    /// <summary>Seconds between two orders.</summary>
    const float Pause = 0.02f;

    BaseKongFu Fighter => ((KongFuTank)Tank).Fighter;

    public override void SetLevel(int level) => Cooldown.SetTotalCDTime(Pause);

    /// <summary>Its player points there. Answers whether his order is on its way.</summary>
    public bool Use(Vector3 at)
    {
        var order = OrderTo(at);
        if (!Cooldown.Enable || !Allows(ref order))
            return false;
        Ask(Payload.Of(order), DueFrame);
        return true;
    }

    protected override Blow Aim(Vector2 touch) => OrderTo(Tank.PlaceAt(touch).at);

    protected override bool Allows(ref Blow order)
    {
        order = order.AimedBy(Fighter);
        return order.move < Fighter.Moves.Length && Fighter.Takes(Fighter.Moves[order.move]);
    }

    /// <summary>No blow begins before the last one is over.</summary>
    protected override IDisposable Claim() => Cooldown.Hold();

    protected override void Do(in Blow order) => Fighter.Follow(Fighter.Moves[order.move], order.at, order.Enemy);

    Blow OrderTo(Vector3 at) => new((byte)Array.IndexOf(Fighter.Moves, Object.Get<ComboTyping>().Glowing), at, 0);
}
