using Game.Combat.Frames;

namespace Game.Combat.Surroundings;

/// <summary>Slows down what rolls or slides; in the air it may be as fast as it likes.</summary>
public sealed class LimitRigidbodySpeed : VComponent, IContactListener
{
    int lastFrame = -1;
    Body rb = null!;

    /// <summary>Metres per second.</summary>
    public float maxSpeed { get; init; } = 2.5f;

    protected override void OnCreate() => rb = Object.Get<Body>();

    void IContactListener.OnContactStay(in Contact contact)
    {
        if (lastFrame == NetFrame.CurrentFrame || rb.Velocity.Length() <= maxSpeed)
            return;
        lastFrame = NetFrame.CurrentFrame;
        rb.Velocity = rb.Velocity.Normalised() * maxSpeed;
    }
}
