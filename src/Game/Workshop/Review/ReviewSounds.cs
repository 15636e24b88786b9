using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Workshop.Review;

/// <summary>What is heard while somebody fills in a report.</summary>
static class ReviewSounds
{
    /// <summary>A sheet of paper is laid on the table.</summary>
    public static readonly Sound Paper = new SoundEffect("6AudioSource/Workshop/Report", SoundKind.Interface, 0.7f, static synth => synth
        .PinkNoise().BandPass(Line(1400, 5200, 0.22f), 0.9f).Envelope(0.07f, 0.12f).Full()
        .Plus(synth.Thump(240, 120, 0.02f, 0.09f), 0.5f, at: 0.2f)
        .Room(0.15f, 0.12f));

    /// <summary>It comes off its sheet, and a thumb presses it on.</summary>
    public static readonly Sound Sticker = new SoundEffect("6AudioSource/Workshop/Sticker", SoundKind.Interface, 0.5f, static synth => synth
        .PinkNoise().BandPass(Line(2600, 6200, 0.08f), 1.4f).Envelope(0.03f, 0.04f).Full().Gain(0.6f)
        .Plus(synth.Thump(420, 180, 0.01f, 0.07f), 1, at: 0.08f)
        .Plus(synth.Chime(1568), 0.25f, at: 0.1f)
        .Room(0.15f, 0.12f));

    /// <summary>Boing.</summary>
    public static readonly Sound Spring = new SoundEffect("6AudioSource/Workshop/Boing", SoundKind.Interface, 0.8f, static synth => synth
        .Sine(Of(static t => 340 + 190 * MathF.Exp(-3 * t) * MathF.Sin(t * 75))).Envelope(0.004f, 0.3f)
        .Plus(synth.Strike(5200).Ring(980, Bodies.Coin).Full(), 0.3f)
        .Room(0.15f, 0.15f));
}
