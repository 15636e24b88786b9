using Engine.Sounds.Making;
using Game.Showcase;

namespace Game.Garage.Days.Train;

/// <summary>Lets the train whistle and roll in, once all its pictures are taken: no wagon comes later than the others.</summary>
sealed class Arrival : UiComponent
{
    /// <summary>Seconds that it rolls, and those after which it comes as it is; and units that it rolls.</summary>
    const float Length = 1.1f, Patience = 4, Way = 930;

    /// <summary>Two tones of a steam whistle, and wheels that come to rest.</summary>
    static readonly Sound Whistle = new SoundEffect("6AudioSource/Garage/Whistle", SoundKind.Interface, 2, static synth => synth
        .Silence()
        .Plus(Blow(0.16f), 0.6f)
        .Plus(Blow(0.5f), 0.7f, at: 0.24f)
        .Plus(synth.Beat(5, static (i, wheel) => wheel.Strike(3000 - i * 300).Ring(260 - i * 12, Bodies.Wood).Full()), 0.3f, at: 0.15f)
        .Room(0.35f, 0.3f));

    float waited, rolled;

    protected override void OnEnable()
    {
        (waited, rolled) = (0, 0);
        Rect.Shift = new(Way, 0);
    }

    protected override void OnUpdate()
    {
        if (rolled >= Length)
            return;
        if (rolled == 0)
        {
            waited += Time.RealDelta;
            if (waited < Patience && !Object.FindAllBelow<PictureView>().All(static view => view.Picture == null || Photographer.Has(view.Picture)))
                return;
            Whistle.Play();
        }
        rolled += Time.RealDelta;
        Rect.Shift = new(Way * (1 - Ease.Out(Math.Min(1, rolled / Length))), 0);
    }

    static Wave Blow(float seconds)
    {
        var synth = new Synth(seconds + 0.2f);
        return synth.Sine(740).Plus(synth.Sine(932), 0.8f).Plus(synth.Sine(1109), 0.6f).Plus(synth.PinkNoise().BandPass(2200, 1), 0.5f).Envelope(0.03f, 0.12f, seconds).Full();
    }
}
