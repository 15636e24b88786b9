using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Somebody has played at knights here: a tower from a game of chess has fallen beside the way, where a wall would stand otherwise.</summary>
[Resource("Arenas/ChessTower")]
sealed class ChessTower : Template
{
    /// <summary>Of its model; and metres: so deep it has sunk into the lawn.</summary>
    const float Size = 0.8f, Sunk = 0.7f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<ChessTowerModel>().Stand();
        (look.LocalScale, look.LocalPosition, look.LocalRotation) = (new(Size), new(0, ChessTowerModel.Foot * Size - Sunk, -ChessTowerModel.Height * Size / 2), Space.Turn(92, 0));
        return new(name) { new Obstacle { Size = new(3.2f, 3, ChessTowerModel.Height * Size) }, look };
    }
}
