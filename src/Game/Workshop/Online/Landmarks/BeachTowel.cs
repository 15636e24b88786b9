/*
 * Builds a towel that is only a flat model; the sunbather is a child of its own, and the Obstacle
 * of 3.6 by 3.6 belongs to it.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>On it a marshmallow bathes in the sun.</summary>
[Resource("Arenas/BeachTowel")]
sealed class BeachTowel : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("sunbather") { new Obstacle { Size = new(3.6f, 3, 3.6f) }, Lively.Stand<SunbatherModel>() },
        Model.Of<BeachTowelModel>().Stand(),
    };
}
