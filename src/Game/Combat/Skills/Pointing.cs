using Game.Combat.Projectiles;

namespace Game.Combat.Skills;

/// <summary>For skills that go somewhere: where their player points, as far as the tank can throw.</summary>
public static class Pointing
{
    /// <summary>How far above the tank the ground is looked for where a throw ends, and the most that a place may be above or below it, in metres.</summary>
    const float Above = 5, MostRise = 30;

    /// <summary>Metres to the farthest place at which anybody points: no battlefield is as large.</summary>
    const float Farthest = 200;

    /// <summary>The place at which he points. Tanks are looked through.</summary>
    public static Place PlaceAt(this NetTankBody tank, Vector2 touch) => new(VTool_Tank.GetWorldPointByScreenPoint(touch, tank.Object, includeTankLayer: false));

    /// <summary>The place at which he points, and the way there over the ground. Tanks are looked through.</summary>
    public static Aimed PointAt(this NetTankBody tank, Vector2 touch)
    {
        var place = tank.PlaceAt(touch).at;
        return new(place, place - tank.Object.Position);
    }

    /// <summary>Whether its player can have pointed there. What comes from a client may lie so far outside the world that nobody can reckon with it.</summary>
    public static bool CanMean(this NetTankBody tank, Vector3 place) => Vector3.Distance(place, tank.Object.Position) < Farthest;

    /// <summary>The same place; or, if no battlefield is as large, one in that direction: so who points at the horizon means something, too.</summary>
    /// <param name="from">What it is seen from.</param>
    public static Vector3 Nearer(Vector3 place, Vector3 from) =>
        Vector3.Distance(place, from) is > Farthest and var distance ? Vector3.Lerp(from, place, Farthest / distance) : place;

    /// <summary>Brings a place that is too far away nearer, down to the ground. Who points at the tank itself means what is ahead.</summary>
    /// <param name="reach">Metres over the ground.</param>
    public static Aimed Within(this Aimed order, float reach, NetTankBody tank)
    {
        var (start, ahead) = (tank.Object.Position, (tank.Object.Forward with { Y = 0 }).Normalised());
        var (far, way) = (order.from - start, (order.way with { Y = 0 }).Normalised());
        var aside = far with { Y = 0 };
        if (aside.Length() > reach || Math.Abs(far.Y) > MostRise)
            order.from = GroundAt(start + aside.Normalised() * Math.Min(aside.Length(), reach));
        return order with { way = way == default ? ahead : way };
    }

    /// <summary>With how many metres per second something leaves a muzzle that is to come down at a place.</summary>
    /// <param name="most">As fast as it can be thrown: what is too far away is not reached.</param>
    public static float LobTo(this SceneObject muzzle, Vector3 place, float most) => LobSpeed(place - muzzle.Position, muzzle.Forward, most);

    /// <param name="way">From the muzzle to the place.</param>
    /// <param name="barrel">Where that points.</param>
    /// <inheritdoc cref="LobTo"/>
    public static float LobSpeed(Vector3 way, Vector3 barrel, float most) =>
        VTool_Tank.GetSqrSpeedOfParabolaTrajectory(way, barrel, CommonValue.TankShellGravity) is > 0 and var sqrSpeed ? MathF.Min(MathF.Sqrt(sqrSpeed), most) : most;

    /// <summary>The ground below a place, or a little above it; the place itself if there is none.</summary>
    public static Vector3 GroundAt(Vector3 place) =>
        VTool_Tank.GetWorldHitByRay(new(place + Vector3.UnitY * Above, -Vector3.UnitY), ignoreTankLayer: true) is { Collider: not null } hit ? hit.Point : place;
}
