namespace Game.Workshop.Bridge;

/// <summary>Where the player is, as his bridge sees it.</summary>
public enum CMapBridgeTankState { AllTankInEntrance, AllTankLeftEntrance, AllTankEnteredBridge, TankArrivedExit }
