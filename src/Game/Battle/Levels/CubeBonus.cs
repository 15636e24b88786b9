using Game.Combat;
using Game.Combat.Driving;
using Game.Data.Scenes;
using Game.Devices.Detectors;

namespace Game.Battle.Levels;

/// <summary>The cube that is hidden in each level. It is there until the player has once won with it; after the victory it is too late to take it.</summary>
public sealed class CubeBonus : TankEnterDetector
{
    [ThreadStatic] static SceneObject? foundIn;

    /// <summary>Whether the player has it, in this level.</summary>
    public static bool gotCubeBonus { get => foundIn == Scene.Active; private set => foundIn = value ? Scene.Active : null; }

    /// <summary>Whether he has won this level with it before: then it is not there any more.</summary>
    public static bool WasWonBefore =>
        Campaign.StateOf(TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex()) >= LevelSign.WonWithCube;

    /// <summary>That of this level as long as it is there to be found; null if the player has it, from this battle or an earlier one.</summary>
    public static CubeBonus? Missed => gotCubeBonus ? null : Scene.Active.FindBelow<CubeBonus>();

    /// <summary>What is seen of it.</summary>
    public required SceneObject meshObject { get; init; }

    public Sound? Sound { get; init; }

    protected override void OnStart()
    {
        gotCubeBonus = false;
        if (WasWonBefore)
            Object.SetActive(false);
    }

    protected override void OnTankEnter(BaseTankBody tank)
    {
        if (!gotCubeBonus && GameOverDetector.Instance is not { EnemiesLeft: 0 } && (tank.controledByPlayer || tank.Object.Find<JoyStickController>() != null))
            Take();
    }

    /// <summary>The player has it.</summary>
    public void Take()
    {
        gotCubeBonus = true;
        meshObject.SetActive(false);
        Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(Object.Position));
        Sound?.PlayAt(Object.Position);
    }
}
