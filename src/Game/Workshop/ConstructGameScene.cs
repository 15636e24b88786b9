/*
 * Sets up solo play on a built map by adding rules, player, trail arrow, referee and report sheet
 * to what the base scene brings.
 */
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Data.Scenes;
using Game.Workshop.Review;

namespace Game.Workshop;

/// <summary>Where one plays alone on what players have built.</summary>
[Resource(SceneFacts.BuiltScene)]
sealed class ConstructGameScene : BuiltScene
{
    /// <summary>
    /// The review part hangs on a GameViewController that must be in the scene before the search
    /// for it; if none is found, it is left out without an error.
    /// </summary>
    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("rules") { new ConstructSAMode() });
        scene.Add(new SceneObject("player") { new PlayerTankSetter() });
        scene.Add(Draft("Workshop/Bridge"));
        scene.Add(new SceneObject("trail") { new TrailArrow { FindGoal = CMapGameSceneModule.FindWay, Meeting = 0.8f, Patience = 6 } });
        scene.Add(new SceneObject("referee") { new GameOverDetector() });
        scene.FindBelow<GameViewController>()?.Object.Add(CMapReviewHelper.Build());
        scene.Add(ReportSheet.Build());
    }
}
