using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Makes heard that something bumps against others.</summary>
public sealed class Knocks : Component, IContactListener
{
    /// <summary>Metres per second: the softest bump that is heard, and the one that is heard in full.</summary>
    const float Softest = 1.8f, Hardest = 9;

    /// <summary>Seconds between two of them.</summary>
    const float Pause = 0.12f;

    double silentUntil;

    public Sound Sound { get; init; } = BattlefieldSounds.Knock;

    void IContactListener.OnContactBegin(in Contact contact)
    {
        var speed = Math.Abs(Vector3.Dot(contact.RelativeVelocity, contact.Normal));
        if (speed < Softest || Time.Now < silentUntil)
            return;
        silentUntil = Time.Now + Pause;
        Sound.PlayAt(contact.Point, volume: 0.7f * Math.Min(1, speed / Hardest));
    }
}
