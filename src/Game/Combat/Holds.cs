namespace Game.Combat;

/// <summary>Lets several keep something as it is, each for as long as he needs. It is free again when the last has let go.</summary>
sealed class Holds
{
    public int Count { get; private set; }

    /// <summary>Holds it until the answer is disposed of.</summary>
    public IDisposable Take()
    {
        Count++;
        return new Hold(() => Count--);
    }
}
