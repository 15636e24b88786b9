using Game.Combat;
using Game.Combat.Driving;
using Game.Data.Scenes;

namespace Game.Ai;

/// <summary>Makes the tanks below it the player's enemies, and lets the computer drive them.</summary>
public sealed class EnemyTanksSetter : VComponent
{
    /// <summary>Whether they stand still, or somebody else drives them.</summary>
    public bool dontAddAIController { get; init; }

    /// <summary>A player who fights alone has none.</summary>
    public int Team { get; init; } = 1;

    protected override void OnCreate()
    {
        foreach (var life in Object.FindAllBelow<BaseLifeObject>(inactive: true))
        {
            (life.teamID, life.controledByPlayer, life.SerSetInvincible) = (Team, false, false);
            if (life is NetTankBody && !SceneFacts.Here.IsShow && !dontAddAIController && life.Object.Find<NPCTankController>() == null)
                life.Object.Add(new BTTankController());
        }
        VTool_Tank.HideDisableRoots(Object);
    }
}
