namespace Engine.Net;

/// <summary>What can be written and read. <see cref="WireAttribute"/> makes a struct one.</summary>
public interface IWire<T> where T : struct, IWire<T>
{
    void Write(PacketWriter writer);
    static abstract void Read(ref PacketReader reader, out T value);
}
