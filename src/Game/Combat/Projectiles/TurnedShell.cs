namespace Game.Combat.Projectiles;

/// <summary>How a shell flies on after somebody has turned it, as the server has seen it.</summary>
/// <param name="frame">When that was.</param>
/// <param name="launch">The frame of its launch, which tells its flights apart.</param>
/// <param name="falls">Whether the full gravity of the scene pulls it.</param>
[Wire]
public partial record struct TurnedShell(int frame, int launch, Vector3 place, Vector3 velocity, bool falls);
