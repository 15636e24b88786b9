using Engine.Sounds.Making;

namespace Game.Garage.Home.House;

/// <summary>What the doll's house sounds like.</summary>
static class HouseSounds
{
    /// <summary>A brass switch, and the hum of a bulb that wakes.</summary>
    public static readonly Sound Lamp = new SoundEffect("6AudioSource/Garage/Lamp", SoundKind.Interface, 0.5f, variants: 3, make: static synth => synth
        .Strike(8000).Ring(synth.Vary(1900, 0.08f), Bodies.Steel).Envelope(0, 0.03f).Full().Gain(0.35f)
        .Plus(synth.Sine(synth.Vary(523, 0.12f)).Envelope(0.05f, 0.3f), 0.18f, at: 0.04f)
        .Room(0.15f, 0.15f));

    /// <summary>A room comes out on its wooden runners, and stops with a knock.</summary>
    public static readonly Sound Drawer = new SoundEffect("6AudioSource/Garage/DollsRoom", SoundKind.Interface, 0.6f, variants: 2, make: static synth => synth
        .PinkNoise().BandPass(Curve.Line(500, 1300, 0.16f), 1.4f).Envelope(0.05f, 0.1f).Gain(0.5f)
        .Plus(synth.Strike(2600).Ring(synth.Vary(240, 0.06f), Bodies.Wood).Full(), 0.7f, at: 0.15f)
        .Room(0.15f, 0.15f));
}
