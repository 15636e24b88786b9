using Game.Combat.Movement;
using Game.Data.Battles;

namespace Game.Combat;

// How it follows whoever drives it on another peer.
public partial class NetTankBody
{
    /// <summary>Steps that are guessed when nothing is heard.</summary>
    const int MostGuesses = 3;

    /// <summary>Frames by which it is shown behind the newest that is heard of it, whatever its driver says of his clock.</summary>
    const int MostBehind = 25;

    readonly MovementQueue cacheControlList = new();
    FrameMovementElement last;
    int shownFrame, replayedFrame;

    /// <summary>How it drives or flies, in metres per second, whoever drives it.</summary>
    public Vector3 Motion => IsHeldObject ? (RigidBody?.Velocity ?? default) + PushedWay / Time.Step : lastOffset / Time.Step;

    /// <summary>Forgets what it has heard of its way so far: it is somewhere else now.</summary>
    public void ClearMoveCatch()
    {
        cacheControlList.Clear();
        last = default;
        Rest();
        guard.Reset(Object);
    }

    /// <summary>Where it will be when a shot that is ordered now is fired. False if it stands where it is.</summary>
    public bool FetchLastPositionFromControList(out Vector3 pos, out Quaternion rot)
    {
        (pos, rot) = (Object.Position, Object.Rotation);
        if (IsHeldObject)
        {
            if (IsMoving)
                pos += Object.Forward * (EndSpeed * Time.Step);
            return IsMoving;
        }
        if (cacheControlList.Count == 0 || cacheControlList.Last.frame > LocalFrame + FrameLeap || !ReadPlace(cacheControlList.Last, out var place))
            return false; // nobody fires from where he only will be in a while
        (pos, rot) = (place.position, place.rotation);
        if (IsMoving)
            pos += lastOffset * Config.TurretFrameDelay;
        return true;
    }

    /// <summary>A step of a tank that is driven elsewhere.</summary>
    void Follow()
    {
        FeelOthers();
        var frame = cacheControlList.Count == 0 ? DelayedLocalFrame : Math.Max(DelayedLocalFrame, cacheControlList.Last.frame - MostBehind);
        while (cacheControlList.Count > 0 && cacheControlList.First.frame < frame)
        {
            last = cacheControlList.First;
            cacheControlList.RemoveFirst();
        }
        if (cacheControlList.Count > 0 && cacheControlList.First.frame == frame)
            Replay(cacheControlList.First);
        else if (last.movetype == Drives && last.bytes.TryRead(out SnapShootMovement before))
            Bridge(before, frame);
        else if (cacheControlList.Count == 0 && last.frame != replayedFrame)
            Replay(last); // late, but nobody will tell it again
        shownFrame = frame;
        if (IsPushing)
            PushOthers(IsMoving);
    }

    /// <summary>The news of this step are lost or late. It is on its way to where it is heard of next; without that, most probably it drives on.</summary>
    void Bridge(in SnapShootMovement before, int frame)
    {
        if (cacheControlList.Count > 0 && cacheControlList.First is { movetype: Drives } next && next.bytes.TryRead(out SnapShootMovement goal))
        {
            var share = (float)(frame - shownFrame) / (next.frame - shownFrame);
            MoveTo(Space.Lerp(lastCachePos, goal.position, share), Space.Lerp(lastCacheRot, goal.rotation, share), lastOffset, lastGoForward);
            IsMoving = goal.goForward != 0;
            return;
        }
        var steps = frame - last.frame;
        IsMoving = steps is > 0 and <= MostGuesses; // its driver's clock may have been put back
        if (IsMoving)
            MoveTo(before.position + before.offsetVec * steps, before.rotation, before.offsetVec, before.goForward);
    }

    void Replay(in FrameMovementElement record)
    {
        replayedFrame = record.frame;
        if (record.movetype == Flies && record.bytes.TryRead(out PhysicMovement flight))
        {
            MoveToPhysics(flight.position, flight.rotation, flight.velocity, flight.angularVelocity, flight.goForward);
            IsMoving = flight.goForward != 0;
        }
        else if (record.movetype == Drives && record.bytes.TryRead(out SnapShootMovement drive))
        {
            MoveTo(drive.position, drive.rotation, drive.offsetVec, drive.goForward);
            IsMoving = drive.goForward != 0;
        }
        else if (record.movetype == Stop)
            IsMoving = false;
    }

    static bool ReadPlace(in FrameMovementElement record, out (Vector3 position, Quaternion rotation) place)
    {
        if (record.movetype == Flies && record.bytes.TryRead(out PhysicMovement flight))
            place = (flight.position, flight.rotation);
        else if (record.movetype == Drives && record.bytes.TryRead(out SnapShootMovement drive))
            place = (drive.position, drive.rotation);
        else
        {
            place = default;
            return false;
        }
        return true;
    }
}
