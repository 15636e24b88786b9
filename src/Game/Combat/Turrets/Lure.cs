namespace Game.Combat.Turrets;

/// <summary>Shows a player who can steal turrets how near he has to come to one.</summary>
[Resource(Path)]
sealed class Lure : Template
{
    public const string Path = "Effects/Lure";

    static readonly ParticleRecipe Ring = new()
    {
        Look = ParticleLook.Ring, Rate = 1.5f, Life = 1.1f, Colors = [Color.Hex(0xFFC93A)], Size = TurretThief.Reach, Growth = new(1, 0.3f), FadeIn = 0.2f,
        FadeOut = 0.3f, Wear = new(0.88f, 0.72f), Shine = 0.5f,
    };

    protected override SceneObject Build(string name) => new(name, at: new(0, 0.05f, 0)) { new Particles { Recipe = Ring } };
}
