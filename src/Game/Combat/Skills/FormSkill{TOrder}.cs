namespace Game.Combat.Skills;

/// <summary>
/// Changes the shape of its tank, and back. A form is a <see cref="TankForm"/>; the <see cref="Folding"/> shows how the tank gets there. Meanwhile its gun
/// is silent. Who joins later finds the tank as it is.
/// </summary>
public abstract class FormSkill<TOrder> : Skill<TOrder> where TOrder : struct, IWire<TOrder>, IChange
{
    Routine? change;

    public required Folding Folding { get; init; }

    /// <summary>Whether the tank is in its other form, or on its way there. It is what the server says, however often its player presses the key.</summary>
    public bool IsOn => HasChanged;

    /// <summary>The last order that it has followed, with all else that it says.</summary>
    protected TOrder Order { get; private set; }

    /// <summary>What the tank becomes.</summary>
    protected abstract TankForm Other { get; }

    protected override bool GoesOn => IsAtWork;

    protected override bool Allows(ref TOrder order) => order.isOn != IsOn;

    /// <summary>The change, step by step, on every peer. What it takes with <c>using</c> is given back at its end, and if the tank dies.</summary>
    protected virtual IEnumerator<Wait> Change(bool on)
    {
        yield return Wait.Seconds(Folding.Play(on));
        Stand(on);
    }

    /// <summary>From now on it is in that form: after the change, or at once for who joins later.</summary>
    protected virtual void Stand(bool on) => Tank.Form = on ? Other : TankForm.Usual;

    protected sealed override void Do(in TOrder order)
    {
        (Order, HasChanged) = (order, order.isOn);
        change?.Stop();
        change = Run(Silently(Change(IsOn)));
    }

    protected override void OnStart()
    {
        if (!IsOn || IsBehind)
            return;
        Folding.Set(true);
        Stand(true);
    }

    IEnumerator<Wait> Silently(IEnumerator<Wait> steps)
    {
        using var silent = Tank.turret?.fireCD.Hold();
        using var busy = Cooldown.Hold();
        using (steps)
            while (steps.MoveNext())
                yield return steps.Current;
    }
}
