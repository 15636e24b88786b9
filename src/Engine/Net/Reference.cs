using System.ComponentModel;

namespace Engine.Net;

/// <summary>A networked component as it travels. It is looked up on use, for it may be spawned later than its referrer.</summary>
[EditorBrowsable(EditorBrowsableState.Never)]
public struct Reference<T> : IWire<Reference<T>> where T : NetComponent
{
    T? target;
    uint id;
    byte index;

    public static implicit operator Reference<T>(T? target) => new() { target = target };

    /// <summary>The component, or null if it is not here: not yet, or not any more.</summary>
    public T? Find()
    {
        if (target.Alive() == null)
            target = id == 0 ? null : Network.Find(id)?.Part(index) as T;
        return target;
    }

    void IWire<Reference<T>>.Write(PacketWriter writer) => writer.Write(Find());

    static void IWire<Reference<T>>.Read(ref PacketReader reader, out Reference<T> value)
    {
        value = default;
        reader.Read(out value.id);
        if (value.id != 0)
            reader.Read(out value.index);
    }
}
