namespace Engine.Net;

/// <summary>
/// A component that lives on the server and on every client. Derive a partial class and declare its <see cref="SyncAttribute"/>
/// properties and its calls (<see cref="CommandAttribute"/>, <see cref="ClientCallAttribute"/>, <see cref="TargetCallAttribute"/>);
/// the compiler part writes the rest. A <see cref="NetObject"/> must stand on its object or above.
/// </summary>
/// <remarks>
/// The order of a birth: <see cref="Component.OnCreate"/>; the state from the server is read, and then the hooks of its properties run;
/// <see cref="OnServerStart"/>, <see cref="OnClientStart"/>, <see cref="OnLocalPlayerStart"/>; and before the first update <see cref="Component.OnStart"/>.
/// </remarks>
public abstract partial class NetComponent : Component
{
    NetObject? home;

    /// <summary>The networked object that it is a part of.</summary>
    public NetObject Net => home ?? Object?.FindAbove<NetObject>()
        ?? throw new InvalidOperationException($"{this} needs a NetObject on its object or above.");

    /// <summary>Whether this process's client gives its commands. Nobody's object is the server's.</summary>
    public bool IsMine => home is { IsMine: true };

    /// <summary>Whether this process's player drives it.</summary>
    public bool IsLocalPlayer => home != null && home == Network.LocalPlayer;

    /// <summary>Its place among the components of <see cref="Net"/>.</summary>
    internal byte Index { get; private set; }

    /// <summary>The object has been spawned on the server, whether there is a client in the process or not.
    /// Set properties here; calls to clients reach nobody yet.</summary>
    protected virtual void OnServerStart() { }

    /// <summary>The object has been spawned on a client, and all of it has its state. Never runs in single player.</summary>
    protected virtual void OnClientStart() { }

    /// <summary>The object has become the one that this process's player drives.</summary>
    protected virtual void OnLocalPlayerStart() { }

    /// <summary>Adds to what a client gets on spawn, behind the properties.</summary>
    protected virtual void WriteInitial(PacketWriter writer) { }

    /// <summary>Reads exactly what <see cref="WriteInitial"/> wrote.</summary>
    protected virtual void ReadInitial(ref PacketReader reader) { }

    /// <summary>
    /// While it is set, <see cref="SyncAttribute"/> properties take values without telling anybody: they reach only the clients that come later.
    /// </summary>
    protected bool IsQuiet { get; set; }

    internal void Join(NetObject owner, byte index) => (home, Index) = (owner, index);

    internal void Start(NetHook hook)
    {
        try
        {
            switch (hook)
            {
                case NetHook.ServerStart: OnServerStart(); break;
                case NetHook.ClientStart: OnClientStart(); break;
                case NetHook.LocalPlayerStart: OnLocalPlayerStart(); break;
                case NetHook.News: NetTell(); break;
            }
        }
        catch (Exception error)
        {
            Log.Error($"{this}: {hook} failed.", error);
        }
    }
}

/// <summary>When the network calls a component.</summary>
enum NetHook { ServerStart, ClientStart, LocalPlayerStart, News }
