namespace Game.Combat;

// What weakens and what protects it.
public abstract partial class BaseLifeObject
{
    readonly List<Injury> injuries = [];

    /// <summary>How many times the usual damage it takes, by all that weakens or protects it together: 0 for none; below 0, damage repairs it.</summary>
    public virtual float InjuryFactor
    {
        get
        {
            var product = 1f;
            foreach (var injury in injuries)
                product *= injury.Factor;
            return product;
        }
    }

    /// <summary>Multiplies the damage that it takes until the answer is disposed of or the time is up. Others may do so too:
    /// <c>using var weak = tank.Injure(4);</c></summary>
    /// <param name="seconds">In game time; for good, unless given.</param>
    /// <param name="cause">Who does it, if he may do it again before it is over: it then begins anew, and does not add up.</param>
    public IDisposable Injure(float factor, float seconds = float.PositiveInfinity, object? cause = null)
    {
        if (cause != null)
            injuries.RemoveAll(injury => injury.Cause == cause);
        var own = new Injury { Factor = factor, SecondsLeft = seconds, Cause = cause };
        injuries.Add(own);
        return new Hold(() => injuries.Remove(own));
    }

    /// <summary>What its own skills make of the damage that it takes: the last counts.</summary>
    /// <param name="duration">In seconds; 0 until the next.</param>
    public void SetInjuryFactor(float p, float duration) => Injure(p, duration > 0 ? duration : float.PositiveInfinity, cause: this);

    /// <summary>Ends all that weakens or protects it.</summary>
    public void RecoverInjuryFactor() => injuries.Clear();

    void UpdateInjury() => injuries.RemoveAll(static injury => (injury.SecondsLeft -= Time.Delta) <= 0);

    sealed class Injury
    {
        public required float Factor { get; init; }
        public required float SecondsLeft { get; set; }
        public required object? Cause { get; init; }
    }
}
