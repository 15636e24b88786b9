namespace Game.Framework;

/// <summary>The usual component of a battle.</summary>
public abstract class BaseBehaviour : BeManageredBehaviour
{
    public override int ExecuteWeight() => 0;
}
