using Game.Battlefield.Props;
using Game.Combat;

namespace Game.Ai;

// How it aims and fires: no better than a player could.
public sealed partial class BTTankController
{
    readonly Holds ceasefires = new();
    float openingAge;

    /// <summary>Whether its gun stands in the hull.</summary>
    public bool AimsWithHull => turret is { AimsWithHull: true };

    /// <summary>Whether its gun points at its enemy, more or less.</summary>
    public bool HasAimed => target is { } enemy && turret?.IsAimedAt(enemy.Object.Position) == true;

    /// <summary>Seconds for which one can see that it is about to fire. Nobody sees it in arenas: there the computer fires as players do.</summary>
    public float Warning { get; set; }

    /// <summary>Seconds until it fires; null while it has not made up its mind.</summary>
    public float? ShotIn { get; set; }

    /// <summary>The place at which it is about to fire, whoever stands there by then. Null if it goes by where its enemy is.</summary>
    public Vector3? Mark { get; set; }

    /// <inheritdoc/>
    public override IDisposable Hold()
    {
        ShotIn = null; // whatever it was up to
        return base.Hold();
    }

    /// <param name="reach">Metres.</param>
    public bool IsTargetWithin(float reach) => target is { } enemy && Vector3.DistanceSquared(enemy.Object.Position, Object.Position) < reach * reach;

    /// <summary>Whether a barrel stands between it and its enemy, or nearly, and so near that it would be hurt too.</summary>
    public bool IsBarrelAhead
    {
        get
        {
            const float Breadth = 0.8f, Reach = 5;
            return target is { } enemy && World.SweepSphere(TankBody!.Center, Breadth, (enemy.Center - TankBody.Center).Normalised() * Reach, out var hit, [Layer.Default], triggers: false)
                && hit.Object.Find<NetExplosionBarrel>() != null;
        }
    }

    /// <summary>
    /// Which part of its enemy a shot reaches from here, seen from his middle, in metres. Null if a wall or the edge of a bank stops every shot: then it
    /// fires none, and <see cref="Behaviours.BTSeekShot"/> looks for a better place.
    /// </summary>
    public Vector3? Opening { get; private set; }

    /// <summary>Fires at its enemy.</summary>
    /// <param name="lead">The part of his way that it allows for.</param>
    /// <param name="scatter">By how many degrees it may miss.</param>
    public void RequestFireAtTarget(float lead = 0, float scatter = 0)
    {
        if (target is not { } enemy)
            return;
        var way = enemy.Center + (Opening ?? default) + WayOf(enemy, lead) - Object.Position;
        var miss = (Chance.Next() + Chance.Next() - 1) * scatter;
        TankBody!.AIRequestFireAt(Object.Position + Vector3.Transform(way, Space.Turn(0, miss)));
    }

    /// <summary>Keeps it from firing until the answer is disposed of. It still drives, and aims. Others may hold it too.</summary>
    public IDisposable HoldFire() => ceasefires.Take();

    public bool AIFinisheCD() => ceasefires.Count == 0 && TankBody!.AIFinishCD();

    /// <summary>Stays where it is in this step, and turns the hull to its enemy if the gun is in it.</summary>
    /// <param name="lead">The part of his way that it allows for.</param>
    public void StandAndAim(float lead = 0)
    {
        if (HoldsStill)
            return;
        HoldsStill = true;
        if (AimsWithHull && target is { } enemy)
            Drive(turret!.HullFor(enemy.Object.Position + WayOf(enemy, lead) - Object.Position).XZ_To_Vector2().Normalised(), share: 0);
    }

    void LookForOpening()
    {
        const float Interval = 0.2f;
        if (target is not { } enemy || turret is not { } gun)
            (Opening, openingAge) = (null, float.MaxValue);
        else if ((openingAge += Time.Step) > Interval)
            (Opening, openingAge) = (gun.PartInReach(enemy) - enemy.Center, 0);
    }

    /// <summary>How far its enemy drives until a shot is there, as far as it allows for that.</summary>
    Vector3 WayOf(BaseLifeObject enemy, float lead) => TargetVelocity with { Y = 0 } * ((turret?.SecondsTo(enemy.Center) ?? 0) * lead);
}
