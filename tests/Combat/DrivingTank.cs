using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Frames;
using Tests.Net;

namespace Tests.Combat;

/// <summary>A tank of the usual size and weight on a small map, driven step by step.</summary>
sealed class DrivingTank
{
    public const float Width = 1.34f, Length = 1.9f;

    /// <param name="picture">A map, or a row of one, which then is three cells wide.</param>
    /// <param name="cell">Where the tank stands in the middle row.</param>
    public DrivingTank(string picture, int cell = 0, float yaw = 90, string type = "E1")
        : this(new BattleMap(picture.Contains('\n') ? picture : $"{picture}\n{picture}\n{picture}"), cell, yaw, type)
    {
    }

    public DrivingTank(BattleMap map, int cell = 0, float yaw = 90, string type = "E1")
    {
        if (!Network.IsServer)
            _ = new TestBattle();
        Place(new SceneObject("clock") { new NetObject(), new NetFrame() });
        Map = Place(map.Build());
        Body = Add(cell, yaw, type);
        Frames(5);
    }

    public SceneObject Map { get; }
    public NetTankBody Body { get; }
    public SceneObject Object => Body.Object;

    /// <summary>Where it is, as the map counts.</summary>
    public Vector3 OnMap => Map.PointToLocal(Object.Position);

    public NetTankBody Add(int cell, float yaw = 90, string type = "E1")
    {
        var tank = Template.Make(type.Contains('/') ? type : $"0Tanks/{type}");
        (tank.LocalPosition, tank.LocalRotation) = (Map.PointToWorld(new((cell + 0.5f) * BattleMap.CellSize, 0, 1.5f * BattleMap.CellSize)), Space.Turn(0, yaw));
        Network.Spawn(tank);
        tank.Get<NetTankBody>().BuffSpeed.BaseV = 4;
        return tank.Get<NetTankBody>();
    }

    public static SceneObject Build(string name = "tank") => new(name, layer: Layer.Tank)
    {
        new NetObject(),
        new Body { Mass = 12 },
        new BoxCollider { Center = new(0, 0.46f, 0), Size = new(Width, 0.92f, Length), Friction = 0.8f },
        new TestTankBody { speed = 4 },
    };

    /// <summary>Steers it for so many steps; with no way, it is let alone.</summary>
    public void Drive(Vector2 way, int steps, Action? after = null)
    {
        for (var i = 0; i < steps; i++)
        {
            if (way != default)
                Body.ApplyMoveTowards(way, 1);
            Frames();
            after?.Invoke();
        }
    }
}

sealed class TestTankBody : NetTankBody;
