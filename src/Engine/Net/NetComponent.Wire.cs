using System.ComponentModel;
using static System.ComponentModel.EditorBrowsableState;

namespace Engine.Net;

// How the state and the calls of a component travel. The compiler part overrides and uses the members named Net….
public abstract partial class NetComponent
{
    bool hasChanged;

    /// <summary>The first call of the next class: each class numbers its own.</summary>
    [EditorBrowsable(Never)] protected const int NetCallEnd = 0;

    /// <summary>Writes the properties that changed, or all: the base class's first.</summary>
    [EditorBrowsable(Never)] protected virtual void NetWrite(PacketWriter writer, bool all) { }
    [EditorBrowsable(Never)] protected virtual void NetRead(ref PacketReader reader, bool all) { }

    /// <summary>Runs the hooks of the properties that <see cref="NetRead"/> has changed.</summary>
    [EditorBrowsable(Never)] protected virtual void NetTell() { }
    [EditorBrowsable(Never)] protected virtual void NetReceive(int call, Connection from, ref PacketReader reader) => reader.Require(false);

    internal void WriteChanges(PacketWriter writer)
    {
        hasChanged = false;
        NetWrite(writer, false);
    }

    internal void ReadChanges(ref PacketReader reader) => Read(ref reader, false);

    internal void WriteAll(PacketWriter writer)
    {
        var start = writer.BeginBlock();
        NetWrite(writer, true);
        WriteInitial(writer);
        writer.EndBlock(start);
    }

    internal void ReadAll(ref PacketReader reader)
    {
        reader.Read(out int length);
        var own = reader.Part(length);
        Read(ref own, true);
        ReadInitial(ref own);
        if (!own.Complete && !reader.Failed)
            Log.Error($"{this} did not read its initial state as it was written: {own.Remaining} of {length} bytes are left.");
    }

    internal void ReadCall(Connection from, ref PacketReader reader)
    {
        reader.Read(out byte call);
        NetReceive(call, from, ref reader);
    }

    void Read(ref PacketReader reader, bool all)
    {
        IsQuiet = true;
        NetRead(ref reader, all);
        IsQuiet = false;
    }

    [EditorBrowsable(Never)]
    protected static bool NetDiffer<T>(T old, T now) => !EqualityComparer<T>.Default.Equals(old, now);

    /// <summary>Writes which properties of a class have changed, and answers which are to be written.</summary>
    [EditorBrowsable(Never)]
    protected static ulong NetWriteChanges(PacketWriter writer, ref ulong changes, bool all)
    {
        if (all)
            return ulong.MaxValue;
        var mask = changes;
        changes = 0;
        writer.Compact(mask);
        return mask;
    }

    [EditorBrowsable(Never)]
    protected static ulong NetReadChanges(ref PacketReader reader, bool all)
    {
        var mask = ulong.MaxValue;
        if (!all)
            reader.Compact(out mask);
        return mask;
    }

    /// <summary>Whether a property may be set here, and whether its hook is to run.</summary>
    [EditorBrowsable(Never)]
    protected NetChange NetSet(ref ulong changes, ulong bit, string name)
    {
        if (IsQuiet || home is not { IsAnnounced: true })
            return NetChange.Quiet;
        var session = Application.Current.Session;
        if (!session.IsServer)
            return session.Refuse($"{this}: only the server sets {name}.", NetChange.Refused);
        if (session.HasRemoteClients)
        {
            changes |= bit;
            if (!hasChanged)
                session.Objects.AddChanged(this);
            hasChanged = true;
        }
        return session.IsClient ? NetChange.Told : NetChange.Quiet;
    }

    [EditorBrowsable(Never)]
    protected NetRoute NetCommand(string name)
    {
        var session = Application.Current.Session;
        return session.IsServer ? NetRoute.Here : IsMine ? NetRoute.Wire
            : session.Refuse($"{this}: {name} is for the owner or the server to call.", NetRoute.Nowhere);
    }

    [EditorBrowsable(Never)]
    protected NetRoute NetClientCall(string name, bool skipOwner, bool skipHost)
    {
        var session = Application.Current.Session;
        if (!session.IsServer)
            return session.Refuse($"{this}: {name} is for the server to call.", NetRoute.Nowhere);
        if (home is not { IsAnnounced: true })
            return NetRoute.Nowhere;
        return (session.HasRemoteClients ? NetRoute.Wire : 0) | (session.IsClient && !skipHost && !(skipOwner && IsMine) ? NetRoute.Here : 0);
    }

    [EditorBrowsable(Never)]
    protected NetRoute NetTargetCall(string name, Connection? to)
    {
        var session = Application.Current.Session;
        if (!session.IsServer)
            return session.Refuse($"{this}: {name} is for the server to call.", NetRoute.Nowhere);
        return to == null || home is not { IsAnnounced: true } ? NetRoute.Nowhere : to.IsLocal ? NetRoute.Here : NetRoute.Wire;
    }

    [EditorBrowsable(Never)]
    protected PacketWriter NetBegin(int call)
    {
        var writer = Application.Current.Session.Objects.Begin(MessageKind.Call, Net);
        writer.Write(Index);
        writer.Write((byte)call);
        return writer;
    }

    /// <summary>Sends a command to the server, or a call to one client or, with no target, to all.</summary>
    [EditorBrowsable(Never)]
    protected void NetSend(PacketWriter writer, Channel channel, Connection? to = null, bool skipOwner = false)
    {
        if (to != null)
            to.Send(writer.Bytes, channel);
        else
            Application.Current.Session.SendToOthers(writer.Bytes, channel, skipOwner ? Net.Owner : null);
        writer.Dispose();
    }

    /// <summary>Whether a command comes from the owner. If not, it is left out.</summary>
    [EditorBrowsable(Never)]
    protected bool NetTakesCommand(Connection from, ref PacketReader reader)
    {
        if (Network.IsServer && from == home?.Owner)
            return true;
        from.Suspect("a command for an object of others", Connection.Oddity); // who has just lost it may not know yet
        reader.Skip();
        return false;
    }

    /// <summary>Whether a call comes from the server.</summary>
    [EditorBrowsable(Never)]
    protected bool NetTakesCall(ref PacketReader reader)
    {
        reader.Require(!Network.IsServer);
        return !reader.Failed;
    }
}
