using Game.Battlefield.Scenery;
using Game.Battlefield.Trial;
using Game.Tanks.E1;
using Game.Tanks.E10;
using Game.Tanks.E2;
using Game.Tanks.E5;

namespace Game.Battlefield;

/// <summary>Where new tanks, shells and props are tried out: a range, a fort, a pool with a ramp to jump over it, and a yard full of barrels.</summary>
[Resource("ProvingGround")]
public sealed class ProvingGround : Template
{
    /// <summary>As one sees it from the battle camera.</summary>
    public static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222111111112222222222
        221.t..t..t.1122111122
        21*.........1..SS*.o12
        2T...ss.ss..P...S.cc12
        2.BBB...n.......S....2
        2.B.x:..n..T~~~~~..T.2
        2.Bc.::.n.*.~~~~~.*..2
        2*....:...c...>~..x..2
        2..T..:..cc.~~~~~~.BB2
        21....::....~~~~.*..B2
        21xc...:.BB...O.>11..2
        21xx.*.:..B..*..>11*12
        211....:........T...12
        bbbbbbbbbbbbbbbbbbbbbb
        """)
    {
        Things = new Dictionary<char, string>
        {
            ['c'] = "Props/Crate",
            ['x'] = "Props/Barrel",
            ['t'] = "Props/Board",
            ['O'] = "Props/Ball",
        },
    };

    static readonly Equipment Foes = new() { TopSpeed = 6, ReloadTime = 2.6f, Damage = 9 };

    /// <summary>Before the ramp.</summary>
    static readonly (int X, int Z) Start = (12, 6);

    protected override SceneObject Build(string name)
    {
        var player = new Player();
        var tank = TrialTank.Build("player", Model.Of<E1Model>(), TrialTank.Red, new() { Healing = 8 }, player);
        (tank.LocalPosition, tank.LocalRotation) = (PlaceOf(Start.X, Start.Z), Space.Turn(0, 90));
        return new(name)
        {
            new BaseSceneController(),
            Map.Build(),
            tank,
            Foe(Model.Of<E2Model>(), 18, 9, 180, player),
            Foe(Model.Of<E5Model>(), 10, 2, 20, player),
            Foe(Model.Of<E10Model>(), 4, 7, 90, player),
            new("camera") { new Camera { FieldOfView = 40, Miniature = 0.2f }, new FollowCamera { Player = player, MapSize = Map.Size } },
            TrialHud.Build("E1", player, tank.Get<Health>(), tank.Get<Turret>()),
        };
    }

    /// <param name="x">The cell where it lives, as <paramref name="z"/>.</param>
    static SceneObject Foe(Tanks.Kit.TankModel model, int x, int z, float yaw, Player player)
    {
        var tank = TrialTank.Build(model.Pieces[0].Name, model, TrialTank.Blue, Foes, new Sparring { Player = player });
        (tank.LocalPosition, tank.LocalRotation) = (PlaceOf(x, z), Space.Turn(0, yaw));
        tank.Add(HealthSign.Build(tank.Get<Health>()));
        return tank;
    }

    /// <summary>The middle of a cell, in the scene.</summary>
    static Vector3 PlaceOf(int x, int z) => Map.PlaceOn(x, z) - new Vector3(Map.Size.X, 0, Map.Size.Y) / 2;
}
