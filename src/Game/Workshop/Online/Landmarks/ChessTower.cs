using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Somebody has played at knights here: a tower from a game of chess lies beside those who begin, and points to where they are to go.</summary>
[Resource("Arenas/ChessTower")]
sealed class ChessTower : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Model.Of<ChessTowerModel>().Stand();
        (look.LocalPosition, look.LocalRotation) = (new(0, ChessTowerModel.Foot - 0.2f, -ChessTowerModel.Height / 2), Space.Turn(92, 0));
        return new(name) { new Obstacle { Size = new(4, 5, ChessTowerModel.Height) }, look };
    }
}
