using Game.Battle;
using Game.Battlefield.Scenery;
using Game.Combat.Frames;

namespace Tests.Combat;

/// <summary>A large floor with the clock of a battle.</summary>
[Resource("Tests/Plain")]
sealed class PlainGroundTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new("game") { new NetObject(), new NetGameController() },
        new("floor") { new BoxCollider { Center = new(0, -1, 0), Size = new(400, 2, 400) } },
    };
}

[Resource("Tests/DrivingTank")]
sealed class DrivingTankTemplate : Template
{
    protected override SceneObject Build(string name) => DrivingTank.Build(name);
}

/// <summary>The same with a wall across, and the edge of the map behind.</summary>
[Resource("Tests/Wall")]
sealed class WallTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new("floor") { new BoxCollider { Center = new(0, -1, 0), Size = new(400, 2, 400) } },
        new("wall") { new BoxCollider { Center = new(0, 1, 3), Size = new(40, 2, 1) } },
        new("edge", layer: Layer.Bound) { new BoxCollider { Center = new(0, 1, -3), Size = new(40, 2, 1) } },
    };
}

/// <summary>Two walls, with less room between them than a tank is long.</summary>
[Resource("Tests/Gap")]
sealed class GapTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new("floor") { new BoxCollider { Center = new(0, -1, 0), Size = new(400, 2, 400) } },
        new("walls") { new BoxCollider { Center = new(10, 2, -1.35f), Size = new(4, 4, 1) }, new BoxCollider { Center = new(10, 2, 1.35f), Size = new(4, 4, 1) } },
    };
}

/// <summary>A ramp, a ledge to fall off, and the clock of a battle.</summary>
[Resource("Tests/Ledge")]
sealed class LedgeTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new BattleMap("""
            ....................
            ....................
            ............>1......
            ....................
            ....................
            """).Build(),
    };
}

/// <summary>A wall across that is lower than a tank.</summary>
[Resource("Tests/LowWall")]
sealed class LowWallTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new("game") { new NetObject(), new NetGameController() },
        new("floor") { new BoxCollider { Center = new(0, -1, 0), Size = new(400, 2, 400) } },
        new("wall") { new BoxCollider { Center = new(0, 0.5f, 3), Size = new(400, 1, 1) } },
    };
}

/// <summary>All that a tank can drive over, into, under, through and down from.</summary>
[Resource("Tests/Rough")]
sealed class RoughTemplate : Template
{
    public static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        S..s..n..T..1<..oS
        S.>1=====1<.1...bS
        S..1~~~~~1..bb.n.S
        S.b.~~~~~..>11<..S
        S...__~__.n.11...S
        S.s.____...o^..b.S
        S..>2...*b.......S
        S.n.2<..b..>1..s.S
        SSSSSSSSSSSSSSSSSS
        """);

    protected override SceneObject Build(string name) => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new("game") { new NetObject(), new NetGameController() },
        Map.Build(),
    };
}
