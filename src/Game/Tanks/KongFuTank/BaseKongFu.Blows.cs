using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Effects;
using Game.Combat.Melee;
using Game.Combat.Projectiles;

namespace Game.Tanks.KongFuTank;

// What its blows do.
public abstract partial class BaseKongFu
{
    /// <summary>A blow that takes a share does at least this part of the usual damage.</summary>
    const float MIN_PERCENT_DAMAGE_MULTI = 0.5f;

    /// <summary>Seconds for which a blow hampers its victims, and the part of its damage that one repairs.</summary>
    const float Hampered = 5, Repaired = 0.6f;

    /// <summary>As far as its fists reach; its object is as large as the blow. Nothing touches it.</summary>
    public required BoxCollider Reach { get; init; }

    /// <summary>Lets its blows be seen.</summary>
    public required PunchFXController Gusts { get; init; }

    /// <summary>What a move does, and the golden one.</summary>
    public DamageInfo kongFuDamage { get; } = new();

    /// <inheritdoc cref="kongFuDamage"/>
    public DamageInfo kongFuSuperModeDamage { get; } = new();

    public abstract ExplosionObjectType MyExplosionObjectType { get; }
    public Damage MyDamage { get; } = new();
    public SceneObject? MyDamageSource => Tank?.Object;

    /// <summary>The hits that its tank has taken during this move.</summary>
    public int HitsTaken { get; set; }

    DamageInfo Strength => State switch
    {
        KongFuState.ComboMode => kongFuDamage,
        KongFuState.SuperComboMode => kongFuSuperModeDamage,
        _ => Turret.shellDamage,
    };

    void Strike(Beat beat, PunchColor color)
    {
        if (beat.Force > 0)
            HitAll(beat);
        if (beat.HasGust)
            Gusts.PlayFX(beat.Size, color);
        if (beat.Trick == Trick.Leap)
            Leap();
        else if (beat.Trick == Trick.Listen && kongFuTank is { } listener)
            listener.Object.Get<YongChunListenBridgeController>().SetListenBridge(listener);
        else if (beat.Trick == Trick.Heal)
            Heal();
    }

    void Heal()
    {
        if (Config.activateFX)
            Template.Make(Mending.Path, parent: Turret.Object);
        if (Network.IsServer)
            Tank?.SerAPI_AddHP((int)(kongFuDamage.damage * Repaired));
    }

    /// <summary>Hits all enemies in reach, and the block ahead.</summary>
    void HitAll(Beat beat)
    {
        using var _ = VListPool<Collider>.Rent(out var near);
        using var __ = VListPool<BaseLifeObject>.Rent(out var victims);
        World.FindInBox(Object.PointToWorld(Reach.Center), Reach.Size * Object.Scale, Object.Rotation, near, triggers: false);
        foreach (var part in near)
            if (part.Object.FindAbove<BaseLifeObject>() is { hp: > 0 } victim && victim != Tank && Tank?.IsRealHostile(victim) == true && !victims.Contains(victim))
                victims.Add(victim);
        foreach (var victim in victims)
        {
            Gusts.Knock(victim, Object.Forward, beat.Force);
            if (Network.IsServer)
                Hurt(victim, beat);
        }
        MeleeHitDetector.CheckHitBricks(Reach, Object);
    }

    void Hurt(BaseLifeObject victim, Beat beat)
    {
        Object.Get<ShellPropertySetter>().Init();
        var strength = Strength;
        (MyDamage.damage, MyDamage.ap) = ((int)(strength.damageMulti * strength.damage), strength.ap);
        MyDamage.oneTimeExtra_multi = beat.Trick switch
        {
            Trick.Share => Math.Max(MIN_PERCENT_DAMAGE_MULTI, (int)(victim.hp * beat.Force) / (float)MyDamage.damage),
            Trick.StrikeBack => Math.Max(1, HitsTaken),
            _ => beat.Force,
        };
        MyDamage.Apply(victim, MyDamageSource);
        kongFuTank?.AddEnergyOnHitEnemy();
        if (victim is not NetTankBody { invincible: false } tank)
            return;
        if (beat.Trick == Trick.SpeedDown)
            BuffActions.SpeedDown(tank, Hampered);
        else if (beat.Trick == Trick.ApplyRotateLimit)
            BuffActions.ApplyRotateLimit(tank, Hampered);
        else if (beat.Trick == Trick.ApplyFireLimit)
            BuffActions.ApplyFireLimit(tank, Hampered);
    }
}
