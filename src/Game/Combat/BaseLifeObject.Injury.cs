namespace Game.Combat;

public abstract partial class BaseLifeObject
{
    readonly LinkedList<float> injuries = [];
    float passingInjury = 1, injuryFactorDuration;

    /// <summary>How many times the usual damage it takes, by all that weakens or protects it together: 0 for none; below 0, damage repairs it.</summary>
    public virtual float InjuryFactor
    {
        get
        {
            var product = passingInjury;
            foreach (var factor in injuries)
                product *= factor;
            return product;
        }
    }

    /// <summary>Multiplies the damage that it takes until the answer is disposed of. Others may do so too: <c>using var weak = tank.Injure(4);</c></summary>
    public IDisposable Injure(float factor)
    {
        var injury = injuries.AddLast(factor);
        return new Hold(() => injury.List?.Remove(injury));
    }

    /// <summary>Does the same for some seconds. Whatever else has been set in this way ends at once.</summary>
    public void SetInjuryFactor(float p, float duration) => (passingInjury, injuryFactorDuration) = (p, duration);

    /// <summary>Ends all that weakens or protects it.</summary>
    public void RecoverInjuryFactor()
    {
        SetInjuryFactor(1, 0);
        injuries.Clear();
    }

    void UpdateInjury()
    {
        if (injuryFactorDuration > 0 && (injuryFactorDuration -= Time.Delta) <= 0)
            SetInjuryFactor(1, 0);
    }
}
