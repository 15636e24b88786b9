using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Drives faster or slower from now on.</summary>
public sealed class BTSetSpeed : BTBehaviour
{
    /// <summary>Metres per second.</summary>
    public float speed { get; init; } = 4;

    protected override void OnStartBehaviour() => btTankController.TankBody!.BuffSpeed.BaseV = speed;

    protected override bool UpdateBehaviour() => true;
}
