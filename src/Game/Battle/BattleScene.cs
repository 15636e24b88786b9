using Game.Ai.Navigation;
using Game.Battle.Hud;
using Game.Battle.Reports;
using Game.Battle.Screens;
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
    /// <summary>What one fights on. A <see cref="NavGround"/> lies on it.</summary>
    protected abstract SceneObject BuildGround();

    protected virtual SceneObject BuildCamera() => Draft("System/CameraRig");

    protected virtual BattleSceneType Place => BattleSceneType.Normal;

    /// <summary>What the pause key opens, if the battle cannot stop.</summary>
    protected virtual UiObject? Menu => null;

    /// <summary>Adds what is this scene's own: a <see cref="Modes.BaseGamePlayMode"/> at least.</summary>
    protected abstract void Furnish(SceneObject scene);

    protected sealed override SceneObject Build(string name)
    {
        var scene = new SceneObject(name)
        {
            new GameSceneController { battleSceneType = Place },
            new("battle")
            {
                new NetObject(),
                new NetGameController(),
                new Attendance(),
                new NetFrame(),
                new NetTankShellManager(),
                new TimeCDController(),
                new RCMissileTriggerManager(),
                new SkidMarkPool(),
            },
            BuildGround(),
            BuildCamera(),
        };
        if (Config.activateFX)
        {
            scene.Add(Draft("System/HealthStrips"));
            scene.Add(KillMoment.Build());
            scene.Add(new QualityChoice());
            scene.Add(BattleHud.Build(SceneFacts.Of(name), Menu));
        }
        Furnish(scene);
        return scene;
    }
}
