namespace Game.Tanks.FireTank;

/// <summary>What is left of the fire in the throat of the Dragon: a ring of smoke.</summary>
[Resource(Path)]
sealed class Hiccup : Template
{
    public const string Path = "Effects/Hiccup";

    static readonly ParticleRecipe Ring = new()
    {
        Burst = 12, Life = new(0.7f, 1), Direction = Vector3.UnitZ, Spread = new(64, 72), Speed = new(1.6f, 1.8f), Drag = 2.5f, Rise = new(0.5f, 0.7f),
        Colors = [Color.Hex(0xB8B4AE), Color.Hex(0x9C9892)], Size = new(0.13f, 0.17f), Growth = new(0.6f, 1.3f), Opacity = 0.9f, Heat = new(0.04f, 0.1f), Wear = new(0.05f, 0.9f),
    };

    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Ring } };
}
