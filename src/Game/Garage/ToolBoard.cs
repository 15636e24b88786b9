namespace Game.Garage;

/// <summary>What stands behind the tank in the garage, in the place of the lawn. It comes up when the player does, and sinks into the grass when he goes.</summary>
static class ToolBoard
{
    static readonly Vector3 Place = new(0.9f, 0, -4.1f);

    /// <summary>It is made when somebody comes for the first time.</summary>
    public static VController Build()
    {
        var board = new SceneObject("tools", at: Place)
        {
            new VController { StartsHidden = true }.As(out var controller),
            new VPosition { from = Place - new Vector3(0, ToolBoardModel.Height + 0.1f, 0), to = Place, duration = 0.45f, animationCurve = Ease.Spring },
            Model.Of<ToolBoardModel>().Stand(),
        };
        Scene.Active.Add(board);
        return controller;
    }
}
