using Game.Data.Scenes;

namespace Game.Workshop.Design;

/// <summary>Leads the scene in which players build, and hears its shortcuts.</summary>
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

    protected override void OnUpdate()
    {
        if (GameKeys.WasPressed(Key.PageUp))
            Map.MoveUpLevel();
        if (GameKeys.WasPressed(Key.PageDown))
            Map.MoveDownLevel();
        if (GameKeys.WasPressed(Key.F5))
            Map.EnterTestScene();
        if (GameKeys.AreSilent || !GameKeys.IsHeld(Key.Control))
            return;
        if (Keyboard.WasPressed('Z'))
            Map.UnDo();
        if (Keyboard.WasPressed('Y'))
            Map.ReDo();
        if (Keyboard.WasPressed('S'))
            Map.SaveMapByID();
    }
}
