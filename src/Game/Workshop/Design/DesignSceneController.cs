using Game.Data.Scenes;

namespace Game.Workshop.Design;

/// <summary>Leads the scene in which players build.</summary>
public sealed class DesignSceneController : TankBaseSceneController
{
    public required CMapDesignSceneModule Map { get; init; }
    public required DesignPointer Pointer { get; init; }

    public override bool HasTimeForNews => false;

    /// <summary>Lets go of the drag, shows all floors again, or leaves.</summary>
    public override bool OnEscape()
    {
        if (Pointer.LetGo())
            return true;
        if (Map.Floor != null)
            Map.Floor = null;
        else
            Map.Quit();
        return true;
    }
}
