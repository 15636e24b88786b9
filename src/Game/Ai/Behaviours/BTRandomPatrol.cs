using Game.Ai.Navigation;

namespace Game.Ai.Behaviours;

/// <summary>Roams the whole map.</summary>
public sealed class BTRandomPatrol : BTRectPatrol
{
    protected override Vector3 GetNewPos() => NavGround.instance?.AnyPlace(btTankController.Object.Position) ?? base.GetNewPos();
}
