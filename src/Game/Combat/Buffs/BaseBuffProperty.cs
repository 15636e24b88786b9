using Game.Combat.Cooldowns;

namespace Game.Combat.Buffs;

/// <summary>A property of a tank that buffs can change for a time: a value of its own, and what the buffs make of it.</summary>
public abstract class BaseBuffProperty<T> : Timed where T : struct
{
    readonly Action<T>? onValueSetted;
    readonly IBuffHolder buffHolder;
    readonly List<BaseBuff<T>> buffs = [];

    /// <param name="baseV">The value without buffs.</param>
    /// <param name="onValueSetted">Takes each new end value, the first one at once.</param>
    /// <param name="buffHolder">Shows the buffs.</param>
    protected BaseBuffProperty(T baseV, Action<T>? onValueSetted, IBuffHolder buffHolder)
    {
        (this.onValueSetted, this.buffHolder) = (onValueSetted, buffHolder);
        BaseV = baseV;
    }

    /// <summary>The value without buffs.</summary>
    public T BaseV
    {
        get;
        set
        {
            field = value;
            UpdateEndValue();
        }
    }

    /// <summary>The value that counts.</summary>
    public T EndV { get; private set; }

    /// <summary>Which buffs it takes.</summary>
    public BuffLimitType BuffAddLimit { get; set; }

    /// <summary>Adds a buff, and lets its holder show it, unless the property does not take it.</summary>
    public void AddBuff(BaseBuff<T> b)
    {
        if (!BuffAddLimit.Allows(b.positive))
            return;
        buffHolder.SendAddBuff(b.GetBuffInfo(buffHolder.RequestBuffID()));
        buffs.Add(b);
        UpdateEndValue();
    }

    /// <summary>Lets the buffs run out. Their holder counts for itself.</summary>
    public override void UpdateTime(float dt)
    {
        var count = buffs.Count;
        for (var i = count - 1; i >= 0; i--)
            if (!buffs[i].OnUpdate(dt))
                buffs.RemoveAt(i);
        if (buffs.Count != count)
            UpdateEndValue();
    }

    /// <summary>What these buffs make of the value.</summary>
    protected abstract T Sum(List<BaseBuff<T>> buffs);

    void UpdateEndValue()
    {
        EndV = Sum(buffs);
        onValueSetted?.Invoke(EndV);
    }
}
