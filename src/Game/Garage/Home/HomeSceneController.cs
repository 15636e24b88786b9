using Game.Battle;

namespace Game.Garage.Home;

/// <summary>Leads the scene between battles.</summary>
public sealed class HomeSceneController : TankBaseSceneController
{
    /// <summary>Set it before the player is sent home.</summary>
    [field: ThreadStatic] public static HomeSceneWaitMode waitMode { get; set; }
}
