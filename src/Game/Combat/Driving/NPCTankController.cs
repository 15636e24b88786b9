namespace Game.Combat.Driving;

/// <summary>The computer steers this tank.</summary>
public abstract class NPCTankController : BaseTankController;
