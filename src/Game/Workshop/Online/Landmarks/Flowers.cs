/*
 * Stands the drawn model alone, without an Obstacle such as Coins has.
 */
namespace Game.Workshop.Online.Landmarks;

/// <summary>One drives over them.</summary>
[Resource("Arenas/Flowers")]
sealed class Flowers : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<FlowersModel>().Stand() };
}
