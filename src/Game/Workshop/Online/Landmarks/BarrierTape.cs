/*
 * Stands the tape's model in the scene by itself, with no Obstacle beside it.
 */
namespace Game.Workshop.Online.Landmarks;

/// <summary>Nobody has heeded it.</summary>
[Resource("Arenas/BarrierTape")]
sealed class BarrierTape : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<BarrierTapeModel>().Stand() };
}
