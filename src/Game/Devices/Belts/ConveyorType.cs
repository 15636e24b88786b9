namespace Game.Devices.Belts;

/// <summary>Where a belt leads. Those that turn are entered from the left, and from above.</summary>
public enum ConveyorType { moveRight, turnLeft, turnRight, moveUp, moveDown }
