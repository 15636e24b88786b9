/*
 * Builds a scene object whose obstacle is sized apart from the running model, so moving or scaling
 * the look leaves the obstacle as it is.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>It has waited long enough.</summary>
[Resource("Props/RunawayEgg")]
sealed class RunawayEgg : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(3, 4, 3) },
        new("look", at: new(0.3f, 0, 1.3f), scale: new(0.97f)) { Lively.Stand<RunawayEggModel>(RunawayEggModel.Running, foot: new(3.4f, 3)) },
        BlindSpot.Build(at: new(-1.1f, 5.1f), size: new(4.6f, 6.7f)),
    };
}
