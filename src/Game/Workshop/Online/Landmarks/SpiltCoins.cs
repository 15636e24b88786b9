/*
 * Puts the coins' model alone into a named object, without an Obstacle.
 */
namespace Game.Workshop.Online.Landmarks;

/// <summary>One drives over them.</summary>
[Resource("Arenas/SpiltCoins")]
sealed class SpiltCoins : Template
{
    /// <summary>
    /// The model's own Stand switches its shadow off.
    /// </summary>
    protected override SceneObject Build(string name) => new(name) { Model.Of<SpiltCoinsModel>().Stand() };
}
