namespace Engine.Net;

/// <summary>How a message on the wire begins.</summary>
enum MessageKind : byte
{
    /// <summary>Server to client: load this scene, then say <see cref="Ready"/>.</summary>
    Scene,

    /// <summary>Client to server: the scene stands, send its objects.</summary>
    Ready,
    Spawn, Despawn, Owner, State, Call,

    /// <summary>A <see cref="MessageAttribute"/> struct, either way.</summary>
    Message,
}
