using Game.Battlefield.Ballroom;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>A guest for whom no ball is too dangerous: she dances on.</summary>
[Resource("Levels/DancingPig")]
sealed class DancingPig : Template
{
    /// <summary>As long as two bars of the waltz.</summary>
    static readonly Clip Dance = new Clip("dance") { IsEndless = true }
        .Turn("left", [(0, new(0, 0, -14)), (1, new(0, 0, 24)), (2, new(0, 0, -14))])
        .Turn("right", [(0, new(0, 0, 16)), (1, new(0, 0, -10)), (2, new(0, 0, 16))])
        .Turn("leg", [(0, new(0, 0, -8)), (0.5f, new(0, 0, 16)), (1, new(0, 0, -8)), (1.5f, new(0, 0, 16)), (2, new(0, 0, -8))]);

    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(4, 4, 3) },
        new("look", out var look) { Model.Of<DancingPigModel>().Stand(), new ToyShade() },
        new Guest { Look = look, TurnsToPlayer = false, Sway = 5, Hop = 0.5f },
        new ClipPlayer { Clips = [Dance], PlaysAtOnce = true },
    };
}
