namespace Game.Battle.Chapters.E3.Cats;

/// <summary>What a huge paw leaves on the floor, with the dust that it stirs up.</summary>
[Resource("Effects/PawPrint")]
sealed class PawPrint : Template
{
    const float Seconds = 18;

    static readonly ParticleRecipe Puffs = new()
    {
        Burst = 46, Life = new(0.5f, 1.3f), Room = new(1.6f, 0, 1.6f), Spread = new(72, 90), Speed = new(6, 13), Drag = 5, Rise = 0.4f,
        Colors = [Color.Hex(0xFFF6E4), Color.Hex(0xE4D3B8)], Size = new(0.3f, 0.6f), Growth = new(0.5f, 1.5f), Opacity = 0.8f, FadeOut = 0.5f, Wear = new(0.1f, 0.9f),
    };

    static readonly ParticleRecipe Wave = new()
    {
        Burst = 1, Life = 0.45f, Look = ParticleLook.Ring, Colors = [Color.White], Size = 5.5f, Growth = new(0.3f, 1), Opacity = 0.55f, FadeOut = 0.8f, Wear = new(0.7f, 0.96f),
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        Pads(Seconds),
        new("dust", at: new(0, 0.3f, 0)) { new Particles { Recipe = Puffs }, new Particles { Recipe = Wave } },
    };

    /// <summary>A ball and four toes that look ahead. All of it is as large as the paw hurts.</summary>
    /// <param name="seconds">For how long it stays; until it is switched off, unless given.</param>
    public static IEnumerable<SceneObject> Pads(float? seconds)
    {
        const float Height = 0.04f;
        yield return Pad(0, -0.55f, 3, 2.5f);
        foreach (var (x, z) in new[] { (-1.75f, 0.75f), (-0.65f, 1.65f), (0.65f, 1.65f), (1.75f, 0.75f) })
            yield return Pad(x, z, 1.15f, 1.4f);

        SceneObject Pad(float x, float z, float width, float length) => new("pad", at: new(x, Height, z))
        {
            new Decal { Color = Color.Hex(0x4A3428, 0.5f), Size = new(width * 1.12f, length * 1.12f), Softness = 0.65f, Seconds = seconds },
        };
    }
}
