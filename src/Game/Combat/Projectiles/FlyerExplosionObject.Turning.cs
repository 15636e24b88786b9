using Game.Combat.Frames;

namespace Game.Combat.Projectiles;

// Shields, portals and fists turn the copy of each peer at once, where he sees it. What the server has seen counts.
public abstract partial class FlyerExplosionObject
{
    /// <summary>Metres: what the server sees so much farther on has gone through a portal there.</summary>
    const float Leap = 2;

    (TurnedShell How, BaseLifeObject? Owner)? word;

    public virtual void ChangeDirction(Vector3 dir, float velocityMultiply)
    {
        ForgetLeaving(); // it may come back to who has fired it
        Object.Forward = dir;
        rigidBody?.Velocity = Object.Forward * (rigidBody.Velocity.Length() * velocityMultiply);
    }

    public void Transport(Vector3 newPos)
    {
        Object.Position = newPos;
        render?.Find<SmoothMotion>()?.Restart();
        trailFX?.ResetTrail();
    }

    public virtual void SerTellTurned()
    {
        if (Network.IsServer && rigidBody is { } body)
            RpcTurned(new(NetFrame.CurrentFrame, Life, Object.Position, body.Velocity, body.HasGravity), damageSource?.Find<BaseLifeObject>());
    }

    /// <summary>Server to all others.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcTurned(TurnedShell how, BaseLifeObject? owner);
    void OnRpcTurned(TurnedShell how, BaseLifeObject? owner) => word = (how, owner);

    /// <summary>Client: flies as the server has told, as soon as its own clock is there.</summary>
    void FollowWord()
    {
        if (word is not var (how, owner) || waitToActivate || NetFrame.CurrentFrame < how.frame)
            return;
        word = null;
        if (how.launch != Life || HasEnded)
            return;
        var place = how.place + how.velocity * ((NetFrame.CurrentFrame - how.frame) * Time.Step);
        if (Exploded) // here it has hit, but there it was turned before
        {
            ResetSelf();
            Transport(place);
            StartTrailFX();
        }
        else if (Vector3.Distance(Object.Position, place) > Leap)
            Transport(place);
        if (owner.Alive() is { } now)
            damageSource = now.Object;
        ChangeDirction(how.velocity, 1);
        (Object.Position, rigidBody!.Velocity, rigidBody.HasGravity) = (place, how.velocity, how.falls);
    }
}
