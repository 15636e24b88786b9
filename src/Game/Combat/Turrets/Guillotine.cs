using Game.Combat.Projectiles;

namespace Game.Combat.Turrets;

/// <summary>
/// The blow that knocks turrets off. It lies below a projectile, which calls <see cref="Strike"/> in place of its usual damage: whoever dies of it loses his turret.
/// </summary>
public sealed partial class Guillotine : BaseNetComponent
{
    /// <summary>How far a blast cuts, in metres.</summary>
    const float Reach = 4;

    /// <summary>How fast a turret flies up on Earth, in metres per second. Where less pulls it down, it is as long in the air.</summary>
    const float Rise = 20;

    /// <summary>The least share of <see cref="Away"/>: from right below, a blow would throw it back onto its wreck.</summary>
    const float LeastAway = 0.2f;

    /// <summary>How far before a wall a turret falls down that has flown against it, in metres.</summary>
    const float Rebound = 0.4f;

    /// <summary>How fast a turret flies away from the blow, over ground, in metres per second.</summary>
    public required float Away { get; init; }

    /// <summary>Whether it also cuts off the turret of who dies of a hit without any blast.</summary>
    public bool CutsByHit { get; init; }

    /// <summary>Server: hurts all that live near the projectile, each as hard as it can; without a blast, only whom it has met.</summary>
    public void Strike(ExplosionObject blade, BaseLifeObject? victim)
    {
        var (damage, source) = (blade.damage, blade.damageSource ?? blade.Object);
        if (!damage.HasAreaDamage)
        {
            damage.MakeDamage(victim, source);
            if (CutsByHit && victim is { hp: <= 0 })
                SerControlTurret(victim);
            return;
        }
        using var _ = VListPool<BaseLifeObject>.Rent(out var near);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && IsInReach(life) && !(damage.dontHurtSelf && life.Object == source))
                near.Add(life);
        foreach (var life in near)
        {
            life.SerAPI_ApplyDamage(damage, source);
            if (life.hp <= 0)
                SerControlTurret(life);
        }
        NetGameControllerBase.instance?.SerBroadcastAreaExplosionFx(Object.Position, Reach, force: 0);
    }

    /// <summary>Whether a blast cuts there.</summary>
    public bool IsInReach(BaseLifeObject life) => Vector3.DistanceSquared(life.Object.Position, Object.Position) < Reach * Reach;

    /// <summary>Server: knocks the turret off a tank, if it has one that comes off.</summary>
    public void SerControlTurret(BaseLifeObject victim)
    {
        if (!Network.RequireServer() || victim is not NetTankBody tank || tank.Object.FindBelow<BaseTurret>(inactive: true) is not { Separable: true } turret)
            return;
        var from = turret.Object.Position;
        var way = (from - Object.Position).Normalised() with { Y = 0 };
        if (way.Length() < LeastAway)
            way = (way == default ? -tank.Object.Forward with { Y = 0 } : way).Normalised() * LeastAway;
        var velocity = way * Away + Vector3.UnitY * (Rise * World.Gravity.Y / World.EarthGravity.Y);
        var place = VTool_Tank.GetParabolaLineHitPoint(from, velocity, World.Gravity.Y, Layers.Of(Layer.Default));
        var seconds = VTool_Tank.GetParabolaPositionTime(from, place, velocity);
        if (World.Ray(place - way.Normalised() * Rebound, -Vector3.UnitY, out var ground, Layers.Of(Layer.Default), Rise) && ground.Point.Y < place.Y - Rebound)
            place = ground.Point;
        FlyOffedTurret.KnockOff(tank, place, seconds);
        RpcControlTurret(tank, place, seconds);
    }

    [ClientCall(SkipHost = true)] public partial void RpcControlTurret(NetTankBody? tank, Vector3 pos, float duration);
    void OnRpcControlTurret(NetTankBody? tank, Vector3 pos, float duration)
    {
        if (tank != null)
            FlyOffedTurret.KnockOff(tank, pos, duration);
    }
}
