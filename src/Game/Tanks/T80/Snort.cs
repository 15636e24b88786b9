/*
 * Builds a jet of steam that plays once, found by its resource path; T80Clips names that path in
 * its folding cues, once for each nostril.
 */
namespace Game.Tanks.T80;

/// <summary>Steam out of a nostril, along the object's forward.</summary>
[Resource(Path)]
sealed class Snort : Template
{
    public const string Path = "Effects/Snort";

    /// <summary>
    /// Z is the object's forward, so the nostril's turn decides where the steam goes.
    /// </summary>
    static readonly ParticleRecipe Jet = new()
    {
        Rate = 70, Duration = 0.28f, Life = new(0.35f, 0.8f), Direction = Vector3.UnitZ, Spread = new(0, 13), Speed = new(3.5f, 6.5f), Drag = 4.5f, Rise = 0.7f,
        Colors = [Color.White, Color.Hex(0xF1F4F6)], Size = new(0.1f, 0.17f), Growth = new(0.5f, 2.2f), Opacity = 0.9f, FadeOut = 0.7f, Wear = new(0.05f, 0.9f),
    };

    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Jet } };
}
