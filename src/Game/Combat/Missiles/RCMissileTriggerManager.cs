using Game.Combat.Frames;

namespace Game.Combat.Missiles;

/// <summary>Tells missiles in flight of their new targets, on every peer in the same frame. Each battle scene has one.</summary>
public sealed class RCMissileTriggerManager : BaseBehaviour
{
    /// <summary>By the frame in which they are due.</summary>
    readonly PriorityQueue<RemoteMissileControlCommand, int> pool = new();

    /// <summary>Some missiles are to go elsewhere. Each looks whether it is meant.</summary>
    [field: ThreadStatic] public static event Action<RemoteMissileControlCommand>? OnMissileControlCommand;

    [field: ThreadStatic] public static RCMissileTriggerManager? instance { get => field.Alive(); private set; }

    /// <summary>Gives an order. None waits for those that are due later; in each step, one is followed.</summary>
    public void SetRCTriggerCommand(Vector3 targetPos, int frame, NetTankBody tankBody) => pool.Enqueue(new(targetPos, frame, tankBody), frame);

    public override void MFixedUpdate()
    {
        if (pool.TryPeek(out var command, out var frame) && NetFrame.CurrentFrame >= frame)
        {
            pool.Dequeue();
            OnMissileControlCommand.Tell(command);
        }
    }

    protected override void OnCreate() => instance = this;
}
