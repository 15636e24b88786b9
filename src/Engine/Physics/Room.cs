using System.Runtime.CompilerServices;
using Jitter2.Collision;
using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>The solver's lists of who touches a body grow in the middle of a fight. With room for a crowd from the start, they need no more.</summary>
static class Room
{
    const int Crowd = 16;

    public static void Make(RigidBody body)
    {
        Contacts(body).EnsureCapacity(Crowd);
        Connections(body).EnsureCapacity(Crowd);
        Bodies(body.Island).EnsureCapacity(Crowd);
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalContacts")]
    static extern ref HashSet<Arbiter> Contacts(RigidBody body);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalConnections")]
    static extern ref List<RigidBody> Connections(RigidBody body);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "InternalBodies")]
    static extern ref HashSet<RigidBody> Bodies(Island island);
}
