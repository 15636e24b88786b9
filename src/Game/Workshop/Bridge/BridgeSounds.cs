using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Workshop.Bridge;

/// <summary>What one hears between two maps.</summary>
static class BridgeSounds
{
    /// <summary>A board of the folding rule snaps into its hinge.</summary>
    public static readonly Sound Board = new SoundEffect("6AudioSource/Workshop/Board", SoundKind.Thing, 0.35f, variants: 3, make: static synth => synth
        .Strike(4200).Ring(synth.Vary(560, 0.12f), Bodies.Wood).Full()
        .Plus(synth.Thump(190, 95, 0.02f, 0.1f), 0.4f)
        .Plus(synth.Strike(7000).Ring(synth.Vary(1500), Bodies.Coin).Envelope(0, 0.15f).Full(), 0.7f, at: 0.05f));

    /// <summary>A heavy board of blocks rolls over a shelf.</summary>
    public static readonly Sound Rolling = new SoundEffect("6AudioSource/Workshop/Rolling", SoundKind.Thing, 2.2f, static synth => synth
        .PinkNoise().BandPass(Fall(520, 180, 1.6f), 0.9f).Shape(Of(static t => MathF.Exp(-t * 1.1f))).Envelope(0.06f, 2)
        .Plus(synth.Beat(14, static (_, joint) => joint.Strike(1800).Ring(joint.Vary(210), Bodies.Wood)).Envelope(0.02f, 1.7f), 0.6f)
        .Room(0.25f, 0.2f));

    /// <summary>Two brass hooks fall into their eyes.</summary>
    public static readonly Sound Hooks = new SoundEffect("6AudioSource/Workshop/Hooks", SoundKind.Thing, 1, static synth => synth
        .Thump(170, 60, 0.03f, 0.2f).Drive(1.6f)
        .Plus(synth.Strike(5000).Ring(260, Bodies.Wood).Full())
        .Plus(synth.Strike(8000).Ring(980, Bodies.Steel).Envelope(0, 0.2f).Full(), 0.7f, at: 0.09f)
        .Plus(synth.Strike(8000).Ring(1160, Bodies.Steel).Envelope(0, 0.25f).Full(), 0.7f, at: 0.2f)
        .Room(0.25f, 0.2f));

    /// <summary>A page of a pop-up book is turned, and what is on it stands up.</summary>
    public static readonly Sound PopUp = new SoundEffect("6AudioSource/Workshop/PopUp", SoundKind.Thing, 0.3f, variants: 3, make: static synth => synth
        .PinkNoise().BandPass(Fall(900, 3400, 0.12f), 0.9f).Envelope(0.03f, 0.22f)
        .Plus(synth.Crackle(90).HighPass(2200).Envelope(0.01f, 0.16f), 0.4f)
        .Plus(synth.Sine(Fall(260, 620, 0.07f)).Envelope(0.004f, 0.12f), 0.35f, at: 0.12f));

    /// <summary>All pages of the book come down on one another, and its cover on them.</summary>
    public static readonly Sound Shut = new SoundEffect("6AudioSource/Workshop/Shut", SoundKind.Thing, 0.8f, variants: 2, make: static synth => synth
        .PinkNoise().BandPass(Fall(3000, 500, 0.3f), 0.8f).Envelope(0.05f, 0.34f)
        .Plus(synth.Sine(Fall(synth.Vary(720), 240, 0.3f)).Envelope(0.03f, 0.32f), 0.3f)
        .Plus(synth.Thump(330, 140, 0.03f, 0.16f), 0.9f, at: 0.3f)
        .Plus(synth.Strike(2600).Ring(synth.Vary(310), Bodies.Wood).Full(), 0.8f, at: 0.3f));

    /// <summary>A flap or a bar moves.</summary>
    public static readonly Sound Barrier = new SoundEffect("6AudioSource/Workshop/Barrier", SoundKind.Thing, 0.7f, variants: 2, make: static synth => synth
        .Strike(5000).Ring(synth.Vary(390), Bodies.Spring).Envelope(0, 0.3f).Full()
        .Plus(synth.Strike(3000).Ring(synth.Vary(300), Bodies.Wood).Full(), 0.9f, at: 0.16f));

    /// <summary>Ding-dong.</summary>
    public static readonly Sound Bell = new SoundEffect("6AudioSource/Workshop/Doorbell", SoundKind.Thing, 1.6f, static synth => synth
        .Chimes(0.3f, 1319, 1047).Plus(synth.Clunk(700, 0.5f), 0.5f).Room(0.3f, 0.2f));

    /// <summary>A large rubber stamp comes down, and its spring lifts it again.</summary>
    public static readonly Sound Stamp = new SoundEffect("6AudioSource/Workshop/Stamp", SoundKind.Thing, 1, variants: 3, make: static synth => synth
        .Thump(190, 58, 0.02f, 0.26f).Drive(1.5f)
        .Plus(synth.Strike(3200).Ring(synth.Vary(240), Bodies.Wood).Full(), 1.2f)
        .Plus(synth.Clunk(760, 0.3f), 1.1f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(540), Bodies.Spring).Envelope(0, 0.3f).Full(), 0.6f, at: 0.16f)
        .Room(0.2f, 0.15f));
}
