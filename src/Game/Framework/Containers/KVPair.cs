namespace Game.Framework.Containers;

/// <summary>Two things that belong together.</summary>
public struct KVPair<T1, T2>(T1 v1, T2 v2)
{
    public T1 v1 = v1;
    public T2 v2 = v2;

    public override readonly string ToString() => $"[{v1}], [{v2}]";
}
