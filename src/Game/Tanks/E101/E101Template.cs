using Game.Combat.Cooldowns;
using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E101;

/// <summary>The Tuning Fork rewards whoever can wait: a fully charged shot is there before one has seen it, and no armour helps.</summary>
[Resource("0Tanks/E101")]
sealed class E101Template : TankTemplate<E101Model, E101Tank>
{
    /// <summary>Seconds from a loaded gun to a full charge.</summary>
    const float ChargeTime = 1.2f;

    static readonly Color Discharge = Color.Hex(0x45E0FF);

    /// <summary>Light instead of fire, and no smoke.</summary>
    static readonly MuzzleFire Fire = new()
    {
        Size = 1.1f,
        Color = Discharge,
        Length = 3.4f,
        Petals = 8,
        Spread = new(70, 90),
        Smoke = 0,
        Sparks = 16,
        Kick = 1.5f,
    };

    protected override Vector3 Tower => new(1, 0.38f, 1.3f);
    protected override Sound Engine => TankSounds.ElectricEngine;

    protected override BaseTurret Arm(SceneObject turret) => new E101Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = WeaponSounds.Railgun,
        shotLight = Discharge,
        baseFX = turret.Fires("gun", Fire),
        chargeLights = [.. Enumerable.Range(0, E101Model.Cells).Select(cell => turret.Parent!.Part($"charge {cell}"))],
        chargeSound = turret.Add(new SoundSource { Sound = GunSounds.Charge, Volume = 0.4f }),
        railgunChargingCD = new TimeCD { totalCDTime = ChargeTime },
        tpos = turret.Part("gun").Add(new VPosition { duration = 0.6f, animationCurve = Kick, UseNormalScaleTime = true }),
    };

    /// <summary>Back at once, and slowly home.</summary>
    static float Kick(float time) => time < 0.15f ? Ease.Smooth(time / 0.15f) : Ease.Smooth((1 - time) / 0.85f);
}
