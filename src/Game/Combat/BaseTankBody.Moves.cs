namespace Game.Combat;

// What others hear of its way.
public abstract partial class BaseTankBody
{
    /// <summary>It has driven a step: in this direction over the ground, and whether with its nose first.</summary>
    public event Action<Vector2, bool>? onMove;

    protected void TellMove(Vector2 direction, bool isForward) => onMove.Tell(direction, isForward);
}
