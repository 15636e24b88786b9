using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Turrets;

namespace Game.Tanks.TigerTank;

/// <summary>A heavy gun in front, and two launchers in its back. From inside its hoop it aims for where the other one lies.</summary>
public sealed class TigerTankTurret : HeavyTurret
{
    /// <summary>Metres: who is nearer to the other hoop's middle is aimed at as if he were so far away, or the gun would look at its own foot.</summary>
    const float Nearest = 3;

    public DamageInfo quanDamage { get; } = new();

    /// <summary>This launcher fires first.</summary>
    public required Barrel Right { get; init; }
    public required Barrel Left { get; init; }

    /// <summary>Opens its back.</summary>
    public required Folding Opening { get; init; }

    public required QuantumTransportSystem Hoops { get; init; }

    /// <summary>Where its salvo goes, whatever the tank does. Meanwhile it turns its back there, and its driver has to wait.</summary>
    public Vector3? relativeDir { get; set; }

    public override float TurretHeight => 0.3884997f;

    protected override bool IsAimedBySkill => relativeDir != null;

    /// <summary>Where it must aim to hit a place.</summary>
    public Vector3 Through(Vector3 place)
    {
        if (!Hoops.Takes(Object.Position))
            return place;
        var way = place - Hoops.relateVector - Object.Position;
        var (flat, height) = (way with { Y = 0 }, way.Y);
        if (flat == default)
            flat = Object.Forward with { Y = 0 };
        return Object.Position + flat.Normalised() * Math.Max(flat.Length(), Nearest) + new Vector3(0, height, 0);
    }

    public override void LookAt(Vector3 place) => base.LookAt(Through(place));

    public override void RequestFireAt(Vector3 targetPos) => base.RequestFireAt(Through(targetPos));

    /// <summary>Fires a launcher, on every peer; the server's shell counts.</summary>
    public void FireQuantumHighExplosiveShell(Barrel launcher)
    {
        ActionInTankMovePredict(() =>
        {
            RotateTurretTowards(-relativeDir!.Value);
            var way = launcher.Muzzle.Forward.OnPlane(TankBody!.Object.Up).Normalised();
            var start = ExchangeToTankOriginSpace(FixGunPenetrateWallPos(launcher.Root, launcher.Muzzle));
            SetExplosionObjectCommand(ExplosionObjectType.QuantumHighExplosive,
                Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, start, way * Config.ShellSpeed)), quanDamage);
        });
        After(NetFrame.TurretDelay, () => launcher.Fire?.StartFX());
    }

    public override void OnRemoveFromTankBody()
    {
        base.OnRemoveFromTankBody();
        relativeDir = null;
        Opening.Set(false);
    }
}
