using Engine.Sounds.Making;

namespace Game.Battle.Chapters.E7;

/// <summary>What is heard on the cheese moon.</summary>
static class MoonSounds
{
    /// <summary>Somebody has become a coin: it rings, wobbles faster and faster, and lies.</summary>
    public static readonly Sound Coin = new SoundEffect("6AudioSource/Moon/Coin", SoundKind.Thing, 1.5f, variants: 2, make: synth =>
    {
        var all = synth.Thump(240, 70, 0.02f, 0.2f).Plus(synth.Strike(9000).Ring(synth.Vary(1450), Bodies.Coin).Full(), 0.9f);
        for (var (i, at) = (0, 0.2f); i < 16; i++, at += 0.13f * MathF.Pow(0.86f, i))
            all.Plus(synth.Strike(8000).Ring(synth.Vary(i % 2 == 0 ? 1250 : 1420), Bodies.Coin).Full(), 0.55f * MathF.Pow(0.93f, i), at);
        return all.Room(0.2f, 0.2f);
    });
}
