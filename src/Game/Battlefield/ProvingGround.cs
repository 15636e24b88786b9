using Game.Battlefield.Scenery;
using Game.Battlefield.Trial;
using Game.Tanks.E1;

namespace Game.Battlefield;

/// <summary>Where new tanks, shells and props are tried out.</summary>
[Resource("ProvingGround")]
public sealed class ProvingGround : Template
{
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2211122222221111222222
        221...SS..1......11122
        22..BB....1..T.....122
        11..BT..........BB.111
        1......n....~~~..B...1
        1.P.........~~~......1
        1.SS..>1..:......T...1
        1.S...>1..::..s......1
        1....*.1...:..b..>>2.1
        11.............nn..2.1
        11111...1111....111111
        """);

    protected override SceneObject Build(string name) => new(name)
    {
        new BaseSceneController(),
        Map.Build(),
        TrialTank.Build("player", Model.Of<E1Model>(), TrialTank.Red, health: 100, topSpeed: 7.5f, reloadTime: 0.85f, damage: 34, new Player().As(out var player)),
        new("camera") { new Camera { FieldOfView = 40, Miniature = 0.25f }, new FollowCamera { Player = player, Room = Map.Size / 2 - new Vector2(10, 7) } },
    };
}
