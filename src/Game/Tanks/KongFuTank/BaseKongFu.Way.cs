using Game.Combat;

namespace Game.Tanks.KongFuTank;

// Whom it means, and how it gets there: a click means an enemy, and no place.
public abstract partial class BaseKongFu
{
    /// <summary>Who points so near to an enemy means him, in metres.</summary>
    const float Beside = 3;

    /// <summary>How near it drives to him, from middle to middle, and to a place where nobody is; in metres.</summary>
    const float Near = 2, There = 0.3f;

    /// <summary>Seconds in which it wants to be there.</summary>
    const float Haste = 0.25f;

    /// <summary>What a leap begins with, in metres per second: along the way, and up.</summary>
    const float LeapSpeed = 14, LeapRise = 1.2f * LeapSpeed;

    /// <summary>Seconds for which it slides on where it comes down.</summary>
    const float Slide = 0.12f;

    BaseTankBody? foe { get => field.Alive() is { hp: > 0 } living ? living : null; set; }
    Vector3 place;
    bool isDriving;

    /// <summary>The way to whom or what it means, over the ground.</summary>
    Vector3 Way => ((foe?.Object.Position ?? place) - Tank!.Object.Position) with { Y = 0 };

    /// <summary>The nearest enemy to a place at which somebody points, if he means one.</summary>
    public BaseTankBody? EnemyAt(Vector3 at)
    {
        var (nearest, best) = (null as BaseTankBody, Beside);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is BaseTankBody { hp: > 0 } other && other != Tank && Tank?.IsRealHostile(other) == true
                && ((other.Object.Position - at) with { Y = 0 }).Length() is var distance && distance < best)
                (nearest, best) = (other, distance);
        return nearest;
    }

    void Aim(Vector3 at, BaseTankBody? enemy) => (place, foe) = (at, enemy);

    /// <summary>Turns to him, and whoever drives the tank follows him, for as long as the move lasts: but over no edge.</summary>
    protected override void OnUpdate()
    {
        if (!IsBusy || Tank is not { } tank)
            return;
        var way = Way;
        Turret.LockDir = way;
        if (!isDriving || Playing?.Dash is not var (least, most))
            return;
        var left = way.Length() - (foe == null ? There : Near);
        tank.InternalSpeedMulti = Math.Clamp(left / Haste / tank.speed, least, most);
        if (left <= 0)
            return;
        var (course, share) = tank.Brink.Hold(way.XZ_To_Vector2().Normalised(), getsOver: false);
        tank.ApplyMoveTowards(course, share);
    }

    /// <summary>Over his head, but not so far that it would come down beside the ground.</summary>
    void Leap()
    {
        isDriving = false;
        if (Tank is not { } tank)
            return;
        var (way, flight) = (Way.Normalised() * LeapSpeed, 2 * LeapRise / -World.Gravity.Y + Slide);
        tank.ThrowBySkill(way * tank.Brink.ShareOfLeap(way * flight) + new Vector3(0, LeapRise, 0));
    }
}
