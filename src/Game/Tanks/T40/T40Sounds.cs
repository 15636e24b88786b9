using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T40;

/// <summary>An ear that can speak, too.</summary>
public static class T40Sounds
{
    /// <summary>Three notes that every missile knows.</summary>
    public static readonly Sound Call = new SoundEffect("6AudioSource/FX/T40/Call", SoundKind.Thing, 0.9f, make: synth => synth
        .Square(1046, 0.3f).LowPass(3500).Envelope(0.004f, 0.09f)
        .Plus(synth.Square(1318, 0.3f).LowPass(3500).Envelope(0.004f, 0.09f), at: 0.12f)
        .Plus(synth.Square(1760, 0.3f).LowPass(4200).Envelope(0.004f, 0.3f), at: 0.24f)
        .Plus(synth.Sine(Wave(1760, 30, 9)).Envelope(0.01f, 0.4f), 0.5f, at: 0.24f)
        .Echo(0.11f, 0.3f).Room(0.2f, 0.2f));
}
