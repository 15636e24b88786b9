using Game.Ai.Navigation;
using Game.Battle.Hud;
using Game.Battle.Screens;
using Game.Battlefield.Scenery;
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Marks;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Data.Scenes;

namespace Game.Battle;

/// <summary>What every battle scene has. One of them adds its map, its rules, and who fights there.</summary>
public abstract class BattleScene : Template
{
    protected abstract BattleMap Ground { get; }

    protected virtual BattleSceneType Place => BattleSceneType.Normal;

    /// <summary>What the pause key opens, if the battle cannot stop.</summary>
    protected virtual UiObject? Menu => null;

    /// <summary>Adds what is this scene's own: a <see cref="Modes.BaseGamePlayMode"/> at least.</summary>
    protected abstract void Furnish(SceneObject scene);

    protected sealed override SceneObject Build(string name)
    {
        var ground = Ground.Build();
        ground.Add(new NavGround { Map = Ground });
        var scene = new SceneObject(name)
        {
            new GameSceneController { battleSceneType = Place },
            new("battle")
            {
                new NetObject(),
                new NetGameController(),
                new NetFrame(),
                new NetTankShellManager(),
                new TimeCDController(),
                new RCMissileTriggerManager(),
                new SkidMarkPool(),
            },
            ground,
            Draft("System/CameraRig"),
        };
        if (Config.activateFX)
        {
            scene.Add(Draft("System/HealthStrips"));
            scene.Add(KillMoment.Build());
            scene.Add(new QualityChoice());
            scene.Add(BattleHud.Build(SceneFacts.Of(name).IsOnline, Menu));
        }
        Furnish(scene);
        return scene;
    }

    /// <summary>The middle of a cell of the map, on whatever one can stand on there, in the scene.</summary>
    protected Vector3 PlaceOf(int x, int z) => Ground.PlaceOn(x, z) with { Y = Ground[x, z].Floor } - new Vector3(Ground.Size.X, 0, Ground.Size.Y) / 2;

    /// <summary>A tank that stands there from the start.</summary>
    /// <param name="yaw">Where it looks: 0 is up on the map, 90 to the right.</param>
    /// <param name="setUp">Sets what the template leaves open.</param>
    protected SceneObject Tank(TankType type, int x, int z, float yaw, Action<SceneObject>? setUp = null)
    {
        var tank = Draft(ResourcePath.TankRoot + type);
        (tank.LocalPosition, tank.LocalRotation) = (PlaceOf(x, z), Space.Turn(0, yaw));
        setUp?.Invoke(tank);
        return tank;
    }
}
