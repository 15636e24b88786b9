using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>The largest wrecking ball of all has gone through the wall of a house, and halfway through the floor: it looks up from its hole, and hides hardly more than the wall did.</summary>
[Resource("Arenas/GreatBall")]
sealed class GreatBall : Template
{
    /// <summary>Metres. So deep in the floor, it is no higher than a wall.</summary>
    const float Radius = 3.2f, Middle = -0.8f, Solid = 2.8f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<WreckingBallModel>().Stand();
        (look.LocalScale, look.LocalPosition, look.LocalRotation) = (new(Radius / WreckingBallModel.Radius), new(0, Middle, 0), Space.Turn(16, 0));
        look.Part(WreckingBallModel.Chain).SetActive(false); // it has torn off: see the rubble
        return new(name) { new Obstacle { Size = new(5.6f, Solid, 5.6f) }, look, Model.Of<RubbleModel>().Stand() };
    }
}
