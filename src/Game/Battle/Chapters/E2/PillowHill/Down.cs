/*
 * Throws a single burst of pale tufts that drag soon slows.
 */
namespace Game.Battle.Chapters.E2;

/// <summary>A cloud of down that takes its time to settle.</summary>
[Resource("Effects/Down")]
sealed class Down : Template
{
    static readonly ParticleRecipe Tufts = new()
    {
        Burst = 34, Life = new(1.4f, 3.2f), Room = new(0.9f, 0.2f, 0.9f), Spread = new(10, 85), Speed = new(3, 9), Drag = 4.5f, Rise = new(-0.5f, 0.1f),
        Colors = [Color.Hex(0xFFFFFF), Color.Hex(0xF6EEDD)], Size = new(0.07f, 0.17f), Growth = new(0.8f, 1), FadeOut = 0.3f, Wear = new(0.3f, 0.6f),
    };

    /// <summary>
    /// The particles sit on a child 0.4 above the root, so the burst starts over the spot where the
    /// effect is placed.
    /// </summary>
    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new("middle", at: new(0, 0.4f, 0)) { new Particles { Recipe = Tufts } } };
}
