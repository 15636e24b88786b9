namespace Game.Combat;

// How it presses against another tank. What is heard of that one is always old: if two pressed each other by old news alone, both would sway for ever.
// So as soon as they touch, each peer lets both push as their drivers steer them, and only draws the two gently to where those say that they are.
public abstract partial class BaseTankBody
{
    /// <summary>Steps after the last touch in which it comes back to where its driver has it, and the share of that way that it makes in each.</summary>
    const int ReturnSteps = 25;
    const float ReturnShare = 0.15f;

    /// <summary>While they touch: metres in a step for each metre that is missing, squared, with the least that moves a tank at all, and the most.</summary>
    const float Draw = 0.03f, LeastDraw = 0.003f, MostDraw = 0.11f;

    /// <summary>Metres: so near it may stay, and from so far away it jumps back.</summary>
    const float NearEnough = 0.02f, MostAstray = 3;

    /// <summary>Metres per second: no ramp takes a tank up or down so fast.</summary>
    const float Fling = 3;

    int pushSteps;

    /// <summary>Whether it goes by what happens here, and not only by what is heard of it.</summary>
    protected bool IsPushing => pushSteps > 0;

    /// <summary>Whether something has thrown it, as its driver tells.</summary>
    bool Flies => Math.Abs(lastOffset.Y) > Fling * Time.Step;

    /// <summary>Its way in this step to where its driver has it by now, as far as that can be known.</summary>
    Vector3 DrawnWay
    {
        get
        {
            var delay = Config.CachedDelayCount + Network.RoundTripTime / 2 / Time.Step;
            var missing = (lastCachePos + lastOffset * delay - Object.Position).OnPlane(groundNormal);
            var square = missing.LengthSquared();
            return square < NearEnough * NearEnough ? default : missing.Normalised() * Math.Clamp(Draw * square, LeastDraw, MostDraw);
        }
    }

    /// <summary>A step of a tank that is driven elsewhere, before it is put where its driver has it.</summary>
    protected void FeelOthers()
    {
        var isTouched = currentStandState == TankStandState.OnRoughGround && !Flies && hitColliders.Exists(static other => Of(other) != null);
        pushSteps = isTouched ? ReturnSteps : Math.Max(0, pushSteps - 1);
        if (!IsPushing || Vector3.DistanceSquared(lastCachePos, Object.Position) < MostAstray * MostAstray)
            return;
        pushSteps = 0;
        MoveTo(lastCachePos, lastCacheRot, lastOffset, lastGoForward);
    }

    /// <summary>The same step afterwards, if it goes by what happens here.</summary>
    protected void PushOthers(bool isMoving)
    {
        Object.Rotation = lastCacheRot;
        if (pushSteps < ReturnSteps)
        {
            RigidBody?.Velocity = default;
            Push((lastCachePos - Object.Position) * ReturnShare + (isMoving ? lastOffset : default));
            TellPose();
            return;
        }
        if (isMoving && lastGoForward != 0)
        {
            holderGoForward = speed >= 0 == lastGoForward > 0;
            var pace = StuckSpeed + Math.Max(0, Vector3.Dot(lastOffset, Object.Forward) * lastGoForward) / Time.Step; // its driver may be held up
            MoveForward(lastDir, Math.Min(1, pace / Math.Abs(EndSpeed)));
        }
        BeDrawn(DrawnWay);
    }

    /// <summary>A step of a tank that is driven here: others that touch it take it along to where they are drawn.</summary>
    protected void GoWithOthers()
    {
        BaseTankBody? last = null;
        foreach (var contact in contacts)
        {
            if (Math.Abs(contact.Normal.Y) > WallSlope || contact.Other.Alive() is not { } other
                || Of(other) is not { IsHeldObject: false, IsPushing: true } tank || tank == last)
                continue;
            BeDrawn(contact.Normal * Vector3.Dot(contact.Normal, tank.DrawnWay));
            last = tank;
        }
    }

    /// <summary>That is no way of its own, and tells nothing about what holds it up.</summary>
    void BeDrawn(Vector3 way)
    {
        Push(way);
        lastPlace += way;
    }

    /// <summary>Whether another tank is in its way.</summary>
    bool MeetsTank(Vector3 way)
    {
        foreach (var contact in contacts)
            if (Math.Abs(contact.Normal.Y) < WallSlope && Vector3.Dot(contact.Normal, way) < 0 && contact.Other.Alive() is { } other && Of(other) != null)
                return true;
        return false;
    }
}
