using Engine.Sounds.Making;
using Game.Combat;

namespace Game.Battle.Chapters.E8;

/// <summary>A little bell: who cannot see a thing hears where it is.</summary>
sealed class Jingle : VComponent
{
    /// <summary>Seconds from one time to the next, and metres from which it is heard.</summary>
    const float Pause = 2.2f, Far = 24;

    public static readonly Sound Bell = new SoundEffect("6AudioSource/Levels/Jingle", SoundKind.Thing, 0.4f, variants: 2, make: static synth => synth
        .Strike(3200).Ring(synth.Vary(1480, 0.03f), Bodies.Steel).Envelope(0, 0.25f).Full()
        .Plus(synth.Strike(3200).Ring(synth.Vary(1760, 0.03f), Bodies.Steel).Envelope(0, 0.3f).Full(), 0.8f, at: 0.09f)
        .Room(0.25f, 0.25f));

    float wait;

    protected override void OnUpdate()
    {
        if ((wait += Time.Delta) < Pause)
            return;
        wait = 0;
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < Far)
            Bell.PlayAt(Object.Position);
    }
}
