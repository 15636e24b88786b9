namespace Game.Framework.Tools;

/// <content>How things fly. Gravity is signed: less than 0 pulls down.</content>
public static partial class VTool_Tank
{
    const int ProbeSteps = 12;
    const float ProbeSeconds = 0.2f;

    /// <summary>The square of the speed that takes a shot along a direction to a target; 0 or less if there is none.</summary>
    /// <param name="targetVec">From the muzzle.</param>
    /// <param name="dirVec">Taken as rising, even if it falls.</param>
    public static float GetSqrSpeedOfParabolaTrajectory(Vector3 targetVec, Vector3 dirVec, float gravity)
    {
        var (way, run) = (targetVec.XZ_To_Vector2().Length(), dirVec.XZ_To_Vector2().Length());
        var sqrSpeed = way * way * gravity / (run * run * (2 * targetVec.Y - 2 * way * Math.Abs(dirVec.Y) / run));
        return float.IsFinite(sqrSpeed) ? sqrSpeed : 0;
    }

    /// <summary>The velocity of a lob that rises to a height above the muzzle and comes down on a target.</summary>
    /// <param name="targetVec">From the muzzle.</param>
    /// <param name="maxv">The most speed over ground; a lob to a target beyond that falls short.</param>
    public static Vector3 GetVelocityOfFixHeightParabola(Vector3 targetVec, float h, float maxv, float g)
    {
        g = Math.Abs(g);
        var rise = MathF.Sqrt(2 * g * Math.Max(0, h));
        var seconds = rise / g + MathF.Sqrt(Math.Max(0, 2 * (h - targetVec.Y)) / g);
        var way = targetVec with { Y = 0 };
        var speed = seconds > 0 ? Math.Min(way.Length() / seconds, maxv) : maxv;
        return way.Normalised() * speed + Vector3.UnitY * rise;
    }

    /// <summary>What something meets first that is thrown, if it meets anything within so many seconds.</summary>
    public static bool FollowFlight(Vector3 start, Vector3 velocity, float gravity, float seconds, Layers targets, Body? except, out Hit hit)
    {
        const float Piece = 0.08f; // seconds: so long, it flies straight
        (hit, var last) = (default, start);
        for (var time = Piece; time < seconds + Piece; time += Piece)
        {
            var next = GetParabolaPosition(start, velocity, gravity, Math.Min(time, seconds));
            if (World.Ray(last, next - last, out hit, targets, Vector3.Distance(last, next), triggers: false, except))
                return true;
            last = next;
        }
        return false;
    }

    /// <summary>Where a thing is after some seconds of flight.</summary>
    public static Vector3 GetParabolaPosition(Vector3 origin, Vector3 velo, float gravity, float t) =>
        origin + velo * t + Vector3.UnitY * (0.5f * gravity * t * t);

    /// <summary>Where a flight meets something, or where it is after 2.4 seconds.</summary>
    public static Vector3 GetParabolaLineHitPoint(Vector3 origin, Vector3 velo, float gravity, Layers layMask)
    {
        var from = origin;
        for (var k = 0; k < ProbeSteps; k++)
        {
            var to = GetParabolaPosition(origin, velo, gravity, (k + 1) * ProbeSeconds);
            if (World.Ray(from, to - from, out var hit, layMask, (to - from).Length()))
            {
                Log.Info($"抛物线检测：{k}");
                return hit.Point;
            }
            from = to;
        }
        return from;
    }

    /// <summary>How many seconds a flight takes over ground; 0 if it goes straight up or down.</summary>
    public static float GetParabolaPositionTime(Vector3 sPos, Vector3 tPos, Vector3 velo) =>
        velo.XZ_To_Vector2().Length() is > 0 and var speed ? (tPos - sPos).XZ_To_Vector2().Length() / speed : 0;

    /// <summary>The velocity that takes a thing to a place in some seconds, under the gravity of the scene.</summary>
    /// <param name="duration">No less than a step.</param>
    public static Vector3 GetParabolaStartVecPos(Vector3 startPos, Vector3 endPos, float duration)
    {
        duration = Math.Max(duration, Time.Step);
        return (endPos - startPos) / duration - Vector3.UnitY * (0.5f * World.Gravity.Y * duration);
    }

    /// <summary>Where a ray goes on in another matter, such as a laser in water. Where it could not enter, it runs along the surface.</summary>
    /// <param name="rIndex">The refractive index there, measured by that of here.</param>
    public static Vector3 Refract(Vector3 inVec, Vector3 normal, float rIndex)
    {
        normal = normal.Normalised();
        var along = inVec.Normalised().OnPlane(normal);
        var sin = Math.Min(along.Length() / rIndex, 1);
        return along.Normalised() * sin - normal * MathF.Sqrt(1 - sin * sin);
    }

    /// <summary>From 0 to 1, slowly at both ends.</summary>
    public static float SmoothLerp01(float t) => Ease.Smooth(t);

    public static float SmoothLerp(float from, float to, float t) => float.Lerp(from, to, Math.Clamp(SmoothLerp01(t), 0, 1));
}
