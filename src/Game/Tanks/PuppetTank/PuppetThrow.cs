/*
 * Turns the place pointed at into a direction, lets the throw through only while the puppet is at
 * home, and keeps the cooldown held until the puppet is idle again.
 */
using Game.Combat.Skills;

namespace Game.Tanks.PuppetTank;

/// <summary>The Puppeteer throws its puppet to where its driver points. Until that is back, there is nothing to throw.</summary>
public sealed class PuppetThrow : Skill<Toss>
{
    public required PuppetTankPuppetController Puppet { get; init; }

    protected override bool GoesOn => IsAtWork && Puppet.CtrlState != PuppetTankPuppetController.State.FlyBack;

    protected override Toss Aim(Vector2 touch) => new(Tank.PlaceAt(touch).at - Tank.Object.Position);

    protected override bool Allows(ref Toss order)
    {
        order.way = order.way.Normalised();
        // Pointing at the tank's own place leaves no direction, so the throw goes straight ahead.
        if (order.way == default)
            order.way = Tank.Object.Forward;
        return Puppet.IsAtHome;
    }

    protected override void Do(in Toss order) => Run(Throw(order.way));

    IEnumerator<Wait> Throw(Vector3 way)
    {
        using var busy = Cooldown.Hold();
        Puppet.SetFlyOutState(way);
        // Also true once the puppet is no longer alive; otherwise the cooldown would stay held.
        yield return Wait.Until(() => Puppet.Alive() is not { CtrlState: not PuppetTankPuppetController.State.Idle });
    }
}
