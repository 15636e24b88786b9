/*
 * Stands the drawn station together with one Obstacle, whose size is read from StationModel's
 * constants rather than repeated here.
 */
using Game.Battlefield.Props;

namespace Game.Battlefield.Railways;

/// <summary>Nobody waits there any more.</summary>
[Resource("Props/Station")]
sealed class Station : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(StationModel.Width, StationModel.Height, StationModel.Depth) },
        Model.Of<StationModel>().Stand(),
    };
}
