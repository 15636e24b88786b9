using Game.Combat;
using Game.Combat.Driving;

namespace Game.Devices.Springs;

/// <summary>Shows the player who drives towards a spring to where it would throw him. If there is nothing but air, the arrow is red.</summary>
public sealed class ThrowSight : Component
{
    /// <summary>Metres from which one sees it.</summary>
    const float Near = 8;

    /// <summary>Metres above the spring or below it: who is farther off flies already.</summary>
    const float Level = 0.3f;

    /// <summary>How steep ground can be, as the cosine.</summary>
    const float Flat = 0.5f;

    /// <summary>The least cosine between his way and that to the spring.</summary>
    const float Ahead = 0.8f;

    /// <summary>Metres from the middle of the spring to that of a tank whose front touches it.</summary>
    const float Touch = 1.9f;

    /// <summary>Metres: how high the arrow lies, how far it ends from its goal, and how long its barbs are.</summary>
    const float High = 0.5f, Gap = 1, Barb = 0.9f;

    static readonly Color Fine = Color.White.Fade(0.75f), Lost = Color.Hex(0xFF3A2A, 0.9f);

    readonly Line arrow = new() { Width = 0.22f, Shine = 0.3f };
    MarkController? mark;

    public required NetSpringBox Spring { get; init; }

    protected override void OnCreate() => Object.Add(arrow);

    protected override void OnLateUpdate()
    {
        arrow.Points.Clear();
        if (NetTankBody.Player is not { } tank || !Comes(tank))
        {
            mark?.GetBackMark();
            return;
        }
        var hasGround = Flies(StartOf(tank), Spring.ThrowOf(tank), tank.GetDropY(), out var end);
        Point(end);
        arrow.Color = hasGround ? Fine : Lost;
        if (hasGround)
            (mark ??= Object.Add(MarkController.Make()).Get<MarkController>()).PutMarkTo(end);
        else
            mark?.GetBackMark();
    }

    bool Comes(NetTankBody tank)
    {
        var there = (Object.Position - tank.Object.Position) with { Y = 0 };
        return there.Length() < Near && Math.Abs(Object.Position.Y - tank.Object.Position.Y) < Level && Spring.CheckTankCanTrigger(tank)
            && Vector3.Dot(there.Normalised(), (NetSpringBox.WayOf(tank) with { Y = 0 }).Normalised()) > Ahead;
    }

    /// <summary>Where his middle is when his front touches the spring, and he is thrown.</summary>
    Vector3 StartOf(NetTankBody tank)
    {
        var way = (NetSpringBox.WayOf(tank) with { Y = 0 }).Normalised();
        return tank.Object.Position + way * Math.Max(0, Vector3.Dot(Object.Position - tank.Object.Position, way) - Touch);
    }

    /// <summary>Whether somebody who is thrown so fast comes down on something.</summary>
    /// <param name="lost">How low he is lost.</param>
    /// <param name="end">There, or where he falls past the spring's own height.</param>
    bool Flies(Vector3 start, Vector3 velocity, float lost, out Vector3 end)
    {
        var gravity = World.Gravity.Y;
        var (top, way) = (VTool_Tank.GetParabolaPosition(start, velocity, gravity, -velocity.Y / gravity), velocity with { Y = 0 });
        var isStopped = VTool_Tank.FollowFlight(top, way, gravity, SecondsDown(lost), Layer.Default, except: null, out var hit);
        end = isStopped ? hit.Point : VTool_Tank.GetParabolaPosition(top, way, gravity, SecondsDown(Object.Position.Y));
        return isStopped && hit.Normal.Y > Flat; // else it is a wall into which he flies

        float SecondsDown(float height) => MathF.Sqrt(2 * (top.Y - height) / -gravity);
    }

    void Point(Vector3 end)
    {
        var (from, to) = (Object.Position + new Vector3(0, High, 0), end + new Vector3(0, High, 0));
        var way = (to - from).Normalised();
        if (Vector3.Distance(from, to) < 2 * Gap)
            return; // straight up
        var tip = to - way * Gap;
        foreach (var side in new[] { -1, 1 })
            arrow.Points.AddRange([tip, tip - way * Barb + Vector3.Cross(way, Vector3.UnitY) * (side * Barb), tip]);
        arrow.Points.InsertRange(0, [from + way * Gap]);
    }
}
