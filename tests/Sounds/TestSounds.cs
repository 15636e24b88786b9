/*
 * Gives tests a fixed set of sounds made by synth callbacks. The pure tones lie at 441, 882, 1764
 * and 3528, each twice the one before, so no two share a pitch.
 */
namespace Tests.Sounds;

/// <summary>Plain tones, so that a test can tell them by their pitch.</summary>
public static class TestSounds
{
    public static readonly Sound Hum = new SoundEffect("Test/Hum", SoundKind.Motor, 0.3f, synth => synth.Sine(441), isLoop: true);
    public static readonly Sound Beep = new SoundEffect("Test/Beep", SoundKind.Weapon, 0.3f, synth => synth.Sine(1764).Envelope(0.001f, 0.5f));
    public static readonly Sound Click = new SoundEffect("Test/Click", SoundKind.Interface, 0.3f, synth => synth.Sine(3528));
    public static readonly Sound Tune = new SoundEffect("Test/Tune", SoundKind.Music, 0.3f, synth => synth.Sine(882), isLoop: true);
    public static readonly Sound March = new SoundEffect("Test/March", SoundKind.Music, 0.3f, synth => synth.Silence().Plus(synth.Click()));
    /// <summary>
    /// The callback throws whenever it is run, which gives tests a sound that cannot be made.
    /// </summary>
    public static readonly Sound Broken = new SoundEffect("Test/Broken", SoundKind.Thing, 0.3f, _ => throw new InvalidOperationException("no such string"));
}
