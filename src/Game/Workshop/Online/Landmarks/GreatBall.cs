using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>The largest wrecking ball of all. It has come down on the rim of the map, beside those who begin there.</summary>
[Resource("Arenas/GreatBall")]
sealed class GreatBall : Template
{
    const float Size = 2.9f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<WreckingBallModel>().Stand();
        (look.LocalScale, look.LocalPosition, look.LocalRotation) = (new(Size), new(0, WreckingBallModel.Radius * Size * 0.9f, 0), Space.Turn(16, 0)); // it looks ahead, as they do
        return new(name) { new Obstacle { Size = new(4.2f, 6, 3.6f) }, look };
    }
}
