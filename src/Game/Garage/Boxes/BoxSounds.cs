using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Garage.Boxes;

/// <summary>What is heard while a box opens, from the first click to the last glitter. Each keeps time with the movement of its box.</summary>
public static class BoxSounds
{
    /// <summary>Cardboard hops, string breaks, something creaks; and then Jack jumps out.</summary>
    public static readonly Sound Jack = new SoundEffect("6AudioSource/Garage/JackInTheBox", SoundKind.Interface, 3.8f, static synth => synth
        .Silence()
        .Plus(Paper(0.5f), 0.7f, at: 0.06f)
        .Plus(Knock(150), 1.2f, at: CardboardBox.FirstHop)
        .Plus(Knock(130), 1.7f, at: CardboardBox.SecondHop)
        .Plus(Twang(392), 1.5f, at: CardboardBox.Snap)
        .Plus(Twang(523), 0.9f, at: CardboardBox.Snap + 0.06f)
        .Plus(Creak(), 0.8f, at: CardboardBox.Peep)
        .Plus(Bang(), 1.5f, at: CardboardBox.Pop)
        .Plus(Boing(), 1.4f, at: CardboardBox.Pop + 0.02f)
        .Plus(new Synth(1.6f).Chimes(0.06f, 1047, 1319, 1568, 2093, 2637), 0.55f, at: CardboardBox.Pop + 0.12f)
        .Room(0.3f, 0.25f));

    /// <summary>Two clasps, a roll on the drum, the lid, and three salutes.</summary>
    public static readonly Sound Salute = new SoundEffect("6AudioSource/Garage/Salute", SoundKind.Interface, 4, static synth => synth
        .Silence()
        .Plus(Clasp(640), 2.2f, at: AmmunitionCase.LeftClasp)
        .Plus(Clasp(760), 2.6f, at: AmmunitionCase.RightClasp)
        .Plus(Roll(AmmunitionCase.Open - AmmunitionCase.RollStart), 2.2f, at: AmmunitionCase.RollStart)
        .Plus(Bang(), 1.4f, at: AmmunitionCase.Open)
        .Plus(new Synth(1.2f).Clunk(310, 0.9f), 0.8f, at: AmmunitionCase.Open)
        .Plus(new Synth(1.6f).Chimes(0.05f, 784, 1047, 1319, 1568, 2093), 0.5f, at: AmmunitionCase.Open + 0.1f)
        .Plus(Mortar(1), 1.5f, at: AmmunitionCase.LeftShot)
        .Plus(Mortar(1.12f), 1.5f, at: AmmunitionCase.RightShot)
        .Room(0.4f, 0.3f));

    /// <summary>The key is wound up; a tune plays, ever more slowly, and stops one note before its end. That one comes with the lid.</summary>
    public static readonly Sound Music = new SoundEffect("6AudioSource/Garage/MusicBox", SoundKind.Interface, 6.2f, static synth =>
    {
        var all = synth.Silence();
        for (var i = 0; i < 9; i++) // the ratchet of the spring
            all.Plus(Tooth(1500 + i % 3 * 90), 0.22f, at: 0.06f + i / 3 * 0.18f + i % 3 * 0.035f);
        for (var i = 0; i < MusicBox.Tune.Length; i++)
            all.Plus(Tine(MusicBox.Tune[i]), 0.62f, at: MusicBox.TimeOf(i));
        all.Plus(Tooth(900), 0.5f, at: MusicBox.Open - 0.08f);
        float[] chord = [523.25f, 659.26f, 783.99f, 1046.5f, 1318.5f, 1568, 2093, 2637];
        for (var i = 0; i < chord.Length; i++)
            all.Plus(Tine(chord[i]), 0.75f, at: MusicBox.Open + i * 0.07f);
        all.Plus(new Synth(1.8f).Sine(261.63f).Plus(new Synth(1.8f).Sine(392), 0.7f).Envelope(0.5f, 1.2f), 0.3f, at: MusicBox.Open);
        all.Plus(new Synth(1.4f).PinkNoise().BandPass(Line(2500, 8000, 0.9f), 1.2f).Envelope(0.5f, 0.8f), 0.12f, at: MusicBox.Open);
        return all.Room(0.5f, 0.35f);
    });

    static Wave Paper(float seconds) => new Synth(seconds).Crackle(900).BandPass(2400, 0.7f).Envelope(0.04f, seconds * 0.8f).Full();

    /// <summary>An empty cardboard box lands.</summary>
    static Wave Knock(float hertz)
    {
        var synth = new Synth(0.4f);
        return synth.Thump(hertz, hertz * 0.55f, 0.03f, 0.16f).Plus(synth.Strike(1800).Ring(hertz * 2.6f, Bodies.Rubber).Full(), 0.5f).Plus(Paper(0.16f), 0.35f);
    }

    static Wave Twang(float hertz)
    {
        var synth = new Synth(0.8f);
        return synth.Strike(7000).Ring(hertz, Bodies.Spring).Full().Plus(synth.Crack(3000), 0.5f);
    }

    static Wave Creak() => new Synth(0.4f).Saw(Of(static t => 130 + 90 * t + 14 * MathF.Sin(60 * t))).BandPass(1100, 3).Envelope(0.08f, 0.3f).Full();

    /// <summary>What is shut flies open.</summary>
    static Wave Bang()
    {
        var synth = new Synth(0.7f);
        return synth.Thump(240, 62, 0.03f, 0.34f).Plus(synth.Blast(5200, 700, 0.05f, 0.24f), 0.7f).Plus(synth.Crack(2200), 0.7f).Punch(0.6f);
    }

    /// <summary>A long spring sways to and fro.</summary>
    static Wave Boing()
    {
        var synth = new Synth(1.4f);
        var way = Of(static t => 250 * (1 + 0.42f * MathF.Exp(-2.4f * t) * MathF.Cos(MathF.Tau * 6.5f * t)));
        return synth.Saw(way).LowPass(1700, 1.5f).Plus(synth.Sine(way), 0.8f).Envelope(0.004f, 1.2f).Full();
    }

    /// <summary>A lever snaps over, and strikes tin.</summary>
    static Wave Clasp(float hertz)
    {
        var synth = new Synth(0.5f);
        return synth.Strike(11000).Ring(hertz * 3.1f, Bodies.Coin).Full().Gain(0.5f).Plus(synth.Clunk(hertz, 0.7f), 1, at: 0.035f);
    }

    /// <summary>On a small drum, ever louder.</summary>
    static Wave Roll(float seconds)
    {
        var all = new Synth(seconds).Silence();
        for (var time = 0f; time < seconds - 0.06f; time += 0.042f)
        {
            var synth = new Synth(0.12f, (int)(time * 1000));
            all.Plus(synth.WhiteNoise().BandPass(3600, 0.5f).Envelope(0, 0.08f).Plus(synth.Sine(Fall(340, 200, 0.01f)).Envelope(0, 0.07f), 0.8f), 0.12f + 0.5f * time / seconds, time);
        }
        return all;
    }

    static Wave Mortar(float pitch)
    {
        var synth = new Synth(0.8f);
        return synth.Thump(330 * pitch, 100 * pitch, 0.025f, 0.2f).Plus(synth.Blast(4200, 900, 0.04f, 0.16f), 0.6f).Plus(synth.Debris(260, 3200, 0.6f), 0.22f, at: 0.08f);
    }

    static Wave Tooth(float hertz) => new Synth(0.15f).Strike(8000).Ring(hertz, Bodies.Wood).Full();

    /// <summary>A steel tongue is plucked by a pin of the drum.</summary>
    static Wave Tine(float hertz)
    {
        var synth = new Synth(1.9f);
        return synth.Strike(8000).Ring(hertz, new(1, 1, 1.5f), new(2.01f, 0.18f, 0.6f), new(6.27f, 0.14f, 0.12f)).Full().Plus(synth.Crack(5000), 0.06f);
    }
}
