namespace Engine.Input;

/// <summary>Makes a smooth stick of four keys.</summary>
sealed class KeyStick
{
    /// <summary>Seconds from rest to full speed, and from there to rest.</summary>
    const float Attack = 0.08f, Release = 0.05f;

    /// <summary>Seconds for which a slant is kept after one of its two keys has come up. No hand leaves two keys at once,
    /// and without this each stop would end in a turn.</summary>
    const float SlantMemory = 0.08f;

    static readonly Key[] Keys = [Key.W, Key.A, Key.S, Key.D, Key.Up, Key.Left, Key.Down, Key.Right];

    /// <summary>Those that steer no more until they have come up.</summary>
    readonly HashSet<Key> spent = [];

    Vector2 wanted, lastAlone;
    double slantEnd;

    public Vector2 Value { get; private set; }

    /// <summary>What is held down now steers no more until it is pressed anew.</summary>
    public void LetGo()
    {
        spent.UnionWith(Keys.Where(GameKeys.IsHeld));
        (Value, wanted, slantEnd) = (default, default, 0);
    }

    public void Follow()
    {
        if (spent.Count > 0)
            spent.RemoveWhere(static key => !InputDevices.IsHeld(key));
        var pressed = new Vector2(Axis(Key.D, Key.Right, Key.A, Key.Left, ref lastAlone.X), Axis(Key.W, Key.Up, Key.S, Key.Down, ref lastAlone.Y));
        var isSlant = pressed.X != 0 && pressed.Y != 0;
        if (isSlant)
            slantEnd = Time.RealNow + SlantMemory;
        var isRestOfSlant = !isSlant && Time.RealNow < slantEnd && Vector2.Dot(pressed, wanted) > 0;
        if (!isRestOfSlant)
            wanted = pressed.Normalised();
        var way = wanted - Value;
        var step = Time.RealDelta / (wanted == default ? Release : Attack);
        Value = way.Length() <= step ? wanted : Value + way.Normalised() * step;
    }

    /// <summary>Of two opposite keys, the newer one counts.</summary>
    float Axis(Key plus, Key plusToo, Key minus, Key minusToo, ref float lastAlone)
    {
        var (isPlus, isMinus) = (Steers(plus) || Steers(plusToo), Steers(minus) || Steers(minusToo));
        if (isPlus && isMinus)
            return -lastAlone;
        if (!isPlus && !isMinus)
            return 0;
        return lastAlone = isPlus ? 1 : -1;
    }

    bool Steers(Key key) => GameKeys.IsHeld(key) && !spent.Contains(key);
}
