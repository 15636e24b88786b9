namespace Engine.Net;

/// <summary>What can travel by itself. <see cref="MessageAttribute"/> makes a struct one.</summary>
public interface IMessage<T> : IWire<T> where T : struct, IMessage<T>
{
    static abstract uint MessageId { get; }
}
