/*
 * Describes interface sounds as recipes: each field pairs a path and a sound kind with a function
 * that layers tones, noise and struck bodies from a synth. A recipe starts with one shaped source,
 * mixes further layers in with Plus, where "at" delays a layer, and, except in Click, ends with
 * Room over the whole mix. Open and Close mirror each other, one sweeping from 330 to 880 and the
 * other back. Timings within a recipe depend on each other: in Gift the noise swells until 0.35,
 * just where the thump enters, with the chimes at 0.36, so move them together. Coins and Tick ask
 * for several variants and draw varied values.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Framework.Sounds;

/// <summary>What buttons, views and rewards answer.</summary>
public static class InterfaceSounds
{
    /// <summary>A wooden tick for every button.</summary>
    public static readonly Sound Click = new SoundEffect("6AudioSource/UI/Click", SoundKind.Interface, 0.15f, synth => synth
        .Strike(7000).Ring(1250, Bodies.Wood).Full()
        .Plus(synth.Thump(420, 240, 0.01f, 0.05f), 0.5f));

    /// <summary>A view comes up.</summary>
    public static readonly Sound Open = new SoundEffect("6AudioSource/UI/Open", SoundKind.Interface, 0.5f, synth => synth
        .Sine(Fall(330, 880, 0.05f)).Envelope(0.004f, 0.16f)
        .Plus(synth.Chime(1319), 0.5f, at: 0.05f)
        .Plus(synth.PinkNoise().BandPass(Line(900, 3200, 0.12f)).Envelope(0.04f, 0.12f), 0.25f)
        .Room(0.2f, 0.2f));

    /// <summary>A view goes, or the way leads back.</summary>
    public static readonly Sound Close = new SoundEffect("6AudioSource/UI/Close", SoundKind.Interface, 0.4f, synth => synth
        .Sine(Fall(880, 330, 0.05f)).Envelope(0.004f, 0.16f)
        .Plus(synth.Strike(4000).Ring(620, Bodies.Wood).Full(), 0.5f, at: 0.07f)
        .Plus(synth.PinkNoise().BandPass(Line(3000, 800, 0.12f)).Envelope(0.03f, 0.12f), 0.25f)
        .Room(0.2f, 0.15f));

    /// <summary>A handful of coins falls into a box.</summary>
    public static readonly Sound Coins = new SoundEffect("6AudioSource/UI/Coins", SoundKind.Interface, 1.6f, variants: 2, make: synth =>
    {
        // The knock of the box, at half gain, is the base that the loop mixes the coins into.
        var all = synth.Strike(3000).Ring(520, Bodies.Wood).Full().Gain(0.5f);
        // The result of Plus is dropped, so this relies on Plus changing the mix in place. The
        // variation multiplies i: the first coin starts at exactly 0, the last around 0.05 * 11 =
        // 0.55, and later coins stray further from the even beat.
        for (var i = 0; i < 12; i++)
            all.Plus(synth.Strike(9000).Ring(synth.Vary(2100, 0.25f), Bodies.Coin), synth.Vary(0.7f, 0.4f), at: 0.05f * i * synth.Vary(1, 0.2f));
        // Comes after the loop so that knock and coins share one room; inside it, the early coins
        // would go through it repeatedly.
        return all.Room(0.2f, 0.15f);
    });

    /// <summary>Something rushes up, the lid springs open, and it glitters.</summary>
    public static readonly Sound Gift = new SoundEffect("6AudioSource/UI/Gift", SoundKind.Interface, 1.9f, synth => synth
        .PinkNoise().BandPass(Line(700, 5000, 0.35f), 1.2f).Shape(Of(t => t < 0.35f ? t / 0.35f : MathF.Exp(-30 * (t - 0.35f)))).Gain(0.8f)
        .Plus(synth.Clunk(500, 0.6f))
        .Plus(synth.Thump(260, 90, 0.03f, 0.25f), 1.2f, at: 0.35f)
        .Plus(synth.Chimes(0.055f, 1047, 1319, 1568, 2093, 2637), 0.8f, at: 0.36f)
        .Room(0.4f, 0.3f));

    /// <summary>A second of a countdown.</summary>
    public static readonly Sound Tick = new SoundEffect("6AudioSource/UI/Tick", SoundKind.Interface, 0.3f, variants: 3, make: synth => synth
        .Strike(5000).Ring(synth.Vary(880), Bodies.Wood).Full()
        .Plus(synth.Sine(880).Envelope(0.001f, 0.14f), 0.5f)
        .Room(0.15f, 0.15f));

    /// <summary>A star falls into its place.</summary>
    public static readonly Sound Star = new SoundEffect("6AudioSource/UI/Star", SoundKind.Interface, 1.1f, synth => synth
        .Chimes(0.045f, 1175, 1760, 2349)
        .Plus(synth.Thump(340, 120, 0.02f, 0.16f), 0.9f)
        .Plus(synth.Strike(12000).Ring(3100, Bodies.Coin), 0.35f, at: 0.05f)
        .Room(0.35f, 0.3f));

    /// <summary>The end of a countdown: off we go.</summary>
    public static readonly Sound Go = new SoundEffect("6AudioSource/UI/Go", SoundKind.Interface, 0.9f, synth => synth
        .Saw(880).Plus(synth.Saw(1109)).Plus(synth.Saw(1319)).LowPass(Fall(7000, 1500, 0.2f)).Envelope(0.004f, 0.5f, 0.12f).Gain(0.4f)
        .Plus(synth.Chime(1760), 0.6f)
        .Plus(synth.Thump(300, 110, 0.03f, 0.2f))
        .Room(0.35f, 0.25f));
}
