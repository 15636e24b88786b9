using Game.Combat.Frames;

namespace Game.Combat.Missiles;

/// <summary>Tells missiles in flight of their new targets, on every peer in the same frame. Each battle scene has one.</summary>
public sealed class RCMissileTriggerManager : BaseBehaviour
{
    readonly Queue<RemoteMissileControlCommand> pool = new();
    int triggerFrame;

    /// <summary>Some missiles are to go elsewhere. Each looks whether it is meant.</summary>
    [field: ThreadStatic] public static event Action<RemoteMissileControlCommand>? OnMissileControlCommand;

    [field: ThreadStatic] public static RCMissileTriggerManager? instance { get => field.Alive(); private set; }

    /// <summary>Gives an order. It waits for the frame of the newest one, and only one is followed in each step.</summary>
    public void SetRCTriggerCommand(Vector3 targetPos, int frame, NetTankBody tankBody)
    {
        triggerFrame = frame;
        pool.Enqueue(new(targetPos, frame, tankBody));
    }

    public override void MFixedUpdate()
    {
        if (NetFrame.CurrentFrame >= triggerFrame && pool.TryDequeue(out var command))
            OnMissileControlCommand.Tell(command);
    }

    protected override void OnCreate() => instance = this;
}
