namespace Game.Combat.Buffs;

/// <summary>Changes one property of a tank for a time.</summary>
/// <param name="percentV">The relative change: 0.3 for 30 percent more.</param>
/// <param name="fixedV">The absolute change.</param>
/// <param name="duration">In seconds.</param>
/// <param name="positive">Whether it is good for who has it.</param>
/// <param name="positiveSign">False to turn a number into its opposite, such as forwards into backwards.</param>
public abstract class BaseBuff<T>(T percentV, T fixedV, float duration, bool positive, bool positiveSign = true) where T : struct
{
    public T percentV { get; } = percentV;
    public T fixedV { get; } = fixedV;
    public bool positive { get; } = positive;
    public bool positiveSign { get; } = positiveSign;

    /// <summary>Seconds that are left.</summary>
    public float duration { get; private set; } = duration;

    /// <summary>What its holder calls it.</summary>
    public int id { get; private set; }

    public abstract BuffName name { get; }

    /// <summary>Answers whether the buff goes on.</summary>
    public bool OnUpdate(float dt) => (duration -= dt) >= 0;

    /// <summary>Takes its number, and says what players are to see.</summary>
    public BuffInfo GetBuffInfo(int id)
    {
        this.id = id;
        return new(id, name, duration, positive);
    }
}
