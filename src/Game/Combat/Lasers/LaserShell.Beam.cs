using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;
using Game.Presentation.Effects;

namespace Game.Combat.Lasers;

// Where the beam goes, and what it does there.
public sealed partial class LaserShell
{
    /// <summary>Straight parts of one beam.</summary>
    const int MAX_LASER_COUNT = 8;

    /// <summary>Metres by which a beam leaves the surface that has sent it on: else it would meet that again.</summary>
    const float Clearance = 0.01f;

    /// <summary>Seconds until it hurts the same target again, and from one <see cref="Strike"/> to the next.</summary>
    const double HitInterval = 0.5, StrikeInterval = 1.5;

    const float WaterIndex = 1.3333f;

    /// <summary>Metres by which the glow at the end stays off the surface, and comes nearer to who looks.</summary>
    const float GlowOffset = 0.1f;

    /// <summary>What stops a beam, or sends it on.</summary>
    public static readonly Layers Targets =
        [Layer.Default, Layer.Water, Layer.Tank, Layer.TankBig, Layer.TankShell, Layer.ShellBound, Layer.IgnoreCameraRays, Layer.TankShellInit];

    /// <summary>When each target was hurt last.</summary>
    readonly Dictionary<BaseLifeObject, double> targetTankPool = [];

    int ignoreHitSelfLaserIndex = 1;
    double struckAt;

    /// <summary>What it hangs on, such as a tank or a missile. The beam goes out through it.</summary>
    Body? carrier;
    PooledFX? laserGrowFX;

    static bool NeedHitGrowFX => Config.activateFX && LocalDBCtrl.GetQualityLevel() >= (int)Quality.High;

    /// <summary>Where it begins: at its object or, if the barrel reaches into something, before that.</summary>
    Vector3 Root
    {
        get
        {
            var (tip, way) = (Object.Position, Object.Forward);
            var length = carrier == null ? 0 : Vector3.Dot(tip - carrier.Object.Position, way);
            return length > 0 && World.Ray(tip - way * length, way, out var hit, BaseTurret.Walls, length, triggers: false, carrier) ? hit.Point - way * Clearance : tip;
        }
    }

    /// <summary>Where the glow at its end is.</summary>
    public SceneObject FXTrans => field ??= Object.Add(new SceneObject("LaserShellHitFXRoot"));

    void Cast(bool burns)
    {
        var (from, way, source) = (Root, Object.Forward, damageSource);
        var left = Reach;
        Vector3? end = null;
        Look.Clear();
        for (var laserIndex = 1; ; laserIndex++)
        {
            if (!World.Ray(from, way, out var hit, Targets, left, except: laserIndex <= ignoreHitSelfLaserIndex ? carrier : null))
            {
                Look.Add(from, from + way * left);
                break;
            }
            Look.Add(from, hit.Point);
            left -= Vector3.Distance(from, hit.Point);
            if (burns)
                Touch(hit, source, laserIndex);
            if (laserIndex < MAX_LASER_COUNT && GoesOn(hit, ref from, ref way, ref source))
                continue;
            end = hit.Point - way * GlowOffset;
            if (burns && Time.Now - struckAt >= StrikeInterval)
            {
                struckAt = Time.Now;
                new Strike(hit.Point, way, source).Tell();
            }
            break;
        }
        GlowAt(burns ? end : null);
    }

    /// <summary>Finds how the beam goes on from what it has met. False if it ends there.</summary>
    bool GoesOn(in Hit hit, ref Vector3 from, ref Vector3 way, ref SceneObject? source)
    {
        switch (hit.Object.Tag)
        {
            case "Reflector":
                if (hit.Object.Find<ILaserHitHolder>() is { } holder)
                    holder.OnLaserHitAndOut(way, hit.Point, hit.Normal, out from, out way);
                else
                {
                    (from, way) = (hit.Point + hit.Normal * Clearance, Vector3.Reflect(way, hit.Normal));
                    if (hit.Object.Name.EndsWith("_KH"))
                        way = (way with { Y = 0 }).Normalised();
                }
                if (hit.Object.Name == "AegisShieldCollider")
                    source = null;
                return way != default;
            case "Water":
                (from, way) = (hit.Point - hit.Normal * Clearance, VTool_Tank.Refract(way, hit.Normal, WaterIndex));
                return true;
            case "ShellTransporter" when hit.Object.FindAbove<ILaserTransporter>() is { } transporter:
                from = transporter.LaserTransporter(this, hit.Point);
                return true;
            default:
                return false;
        }
    }

    void Touch(in Hit hit, SceneObject? source, int laserIndex)
    {
        if (Network.IsServer)
        {
            if (hit.Body?.Object.Find<BaseLifeObject>() is { } target && !(laserIndex <= ignoreHitSelfLaserIndex && source == target.Object))
                Hurt(target, source);
            if (hit.Object.Tag == "Explosive" && hit.Object.Find<ExplosionObject>() is { } explosive && !IsFriendly(explosive.damage.By, source))
                explosive.SerSetOff(new(source));
            HitBlocks(hit);
        }
        if (hit.Object.Tag == "LaserTrigger")
            hit.Object.Find<LaserTrigger>()?.OnLaserHit();
        else if (laserIndex == 1 && hit.Object.Tag == "Reflector")
            hit.Object.Find<ILaserHitHolder>()?.OnBurnt(source);
    }

    /// <summary>Whether a missile belongs to whoever burns it, or to his team.</summary>
    static bool IsFriendly(Shooter owner, SceneObject? source) => source?.Find<BaseCampObject>() is { } camp && (owner.Object == source || !owner.IsHostile(camp));

    void HitBlocks(in Hit hit)
    {
        using var _ = VListPool<IConstruct_QuadObject>.Rent(out var blocks);
        hit.Object.FindAllAbove(blocks);
        foreach (var block in blocks)
            block.OnHitByLaser(hit, hasAP: damage.ap + damage.extraAP > 0);
    }

    void Hurt(BaseLifeObject target, SceneObject? source)
    {
        if (targetTankPool.TryGetValue(target, out var last))
        {
            if (Time.Now - last < HitInterval)
                return;
        }
        else if (firstHitDamageMulti != 1)
            damage.oneTimeExtra_multi = firstHitDamageMulti;
        targetTankPool[target] = Time.Now;
        damage.Apply(target, source);
    }

    /// <summary>Puts the glow of burning matter where the beam ends, or takes it away.</summary>
    void GlowAt(Vector3? end)
    {
        if (end is not { } place)
        {
            laserGrowFX.Alive()?.StopFX();
            laserGrowFX = null;
            return;
        }
        if (!NeedHitGrowFX)
            return;
        if (Camera.Main is { } camera)
            place += (camera.Object.Position - place).Normalised() * GlowOffset;
        if (place - FXTrans.Position is var way && way.LengthSquared() > 0.0004f)
            FXTrans.Rotation = Space.Look(way); // the line that it burns is as broad on every way
        FXTrans.Position = place;
        if (laserGrowFX.Alive() != null || FXPoolController.instance.Alive()?.FetchFX("LaserGlow") is not { } glow)
            return;
        laserGrowFX = glow;
        glow.PlayPooledFX(ifAutoRecycle: false, this);
    }
}
