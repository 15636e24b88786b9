using Engine.Sounds.Making;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>What the night light plays as it rolls: a comb of steel and a drum with pins.</summary>
static class Lullaby
{
    /// <summary>Seconds from note to note.</summary>
    const float Beat = 0.4f;

    /// <summary>Hertz; 0 is a pause. Sixteen notes that lead back to the first.</summary>
    static readonly float[] Tune = [659, 0, 523, 587, 659, 0, 784, 0, 698, 0, 587, 523, 494, 0, 392, 0], Deep = [262, 0, 196, 0, 165, 0, 196, 0, 175, 0, 220, 0, 196, 0, 247, 0];

    public static readonly Sound Sound = new SoundEffect("6AudioSource/FX/Lullaby", SoundKind.Thing, Beat * 16, isLoop: true, make: static synth =>
    {
        var all = synth.Silence();
        for (var i = 0; i < Tune.Length; i++)
        {
            if (Tune[i] > 0)
                all.Plus(synth.Chime(Tune[i] * 2), 0.5f, i * Beat);
            if (Deep[i] > 0)
                all.Plus(synth.Chime(Deep[i] * 2), 0.3f, i * Beat);
        }
        return all.Room(0.2f, 0.2f);
    });
}
