using Game.Battle.Levels;

namespace Game.Workshop;

/// <summary>Where one plays alone on what players have built.</summary>
[Resource("ConstructGameScene")]
sealed class ConstructGameScene : BuiltScene
{
    protected override void Furnish(SceneObject scene)
    {
        scene.Add(new SceneObject("rules") { new ConstructSAMode() });
        scene.Add(new SceneObject("player") { new PlayerTankSetter() });
        scene.Add(new SceneObject("referee") { new GameOverDetector() });
    }
}
