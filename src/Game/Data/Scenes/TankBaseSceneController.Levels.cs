namespace Game.Data.Scenes;

// Levels are named Game_SA_, their chapter, and their place in it.
public abstract partial class TankBaseSceneController
{
    /// <summary>The place of the active level in its chapter, from 0.</summary>
    public static int GetCurrentStandAloneSceneIndex()
    {
        var name = GetCurrentSceneName();
        return name.Contains("Game_SA") && int.TryParse(name[(name.LastIndexOf('_') + 1)..], out var index) ? index : 0;
    }

    /// <summary>The tank that the chapter of the active level is about.</summary>
    public static TankType GetStandAloneSceneTankType() =>
        GetCurrentSceneName().Split('_') is [_, _, var chapter, ..] && Enum.TryParse<TankType>(chapter, out var type) && Enum.IsDefined(type) ? type
            : TankType.E1;

    /// <summary>The number of the chapter to which the active level belongs.</summary>
    public static int GetCurrentStandAloneSceneStageIndex() => (int)GetStandAloneSceneTankType();

    /// <summary>What the active level is called.</summary>
    public static string LevelName => Campaign.NameOf(GetStandAloneSceneTankType(), GetCurrentStandAloneSceneIndex());

    /// <summary>Whether no level of this chapter comes after the active one.</summary>
    public static bool IsLastLevelOfStage() => PlayerData.Singleton.GetTankLevels(GetStandAloneSceneTankType()).Length == GetCurrentStandAloneSceneIndex() + 1;
}
