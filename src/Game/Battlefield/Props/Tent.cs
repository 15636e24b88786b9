/*
 * Places the tent turned by 160 degrees, with an obstacle that takes its size from the model.
 */
namespace Game.Battlefield.Props;

/// <summary>Where the others sleep.</summary>
[Resource("Props/Tent")]
sealed class Tent : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, 160, 0))
    {
        new Obstacle { Size = TentModel.Size },
        Model.Of<TentModel>().Stand(),
    };
}
