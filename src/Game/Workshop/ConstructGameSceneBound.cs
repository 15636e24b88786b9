using Game.Combat;
using Game.Combat.Clusters;
using Game.Combat.Damages;
using Game.Combat.Projectiles;

namespace Game.Workshop;

/// <summary>Lies on what surrounds a built map. A tank that falls onto it is lost, and so is all else but what explodes by itself.</summary>
public sealed class ConstructGameSceneBound : Component, IContactListener
{
    /// <summary>The server decides, and all see the same.</summary>
    void IContactListener.OnContactBegin(in Contact contact)
    {
        if (!Network.IsServer || contact.Other.Object is not { IsDestroyed: false } fallen)
            return;
        if (fallen.FindAbove<NetTankBody>() is { } tank)
            tank.SerAPI_ApplyDamage(DamageFactory.FatalDamage, Object);
        else if (contact.Other.Body is { IsKinematic: false } body && body.Object.Find<IShell>() == null && body.Object.Find<SubExplosionObject>() == null)
            body.Object.Destroy();
    }
}
