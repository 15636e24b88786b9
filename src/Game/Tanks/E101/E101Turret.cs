using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Turrets;

namespace Game.Tanks.E101;

/// <summary>A rail gun that charges while it is ready to fire: who waits fires faster and harder, and in the end through armour.</summary>
public sealed class E101Turret : BaseTurret
{
    /// <summary>Metres per second: at once, fully charged, and what is added in that moment.</summary>
    const float SlowShell = 12, FastShell = 20, Overcharge = 2;

    /// <summary>The share of the damage that a shot without charge does.</summary>
    const float LeastDamage = 0.5f;

    /// <summary>A fully charged shot takes so much of its damage as armour piercing.</summary>
    const int DamagePerAp = 32;

    /// <summary>Metres that the rails slide back, and the share of that without any charge.</summary>
    const float MostRecoil = 0.6f, LeastRecoil = 0.2f;

    float recoilPercent = 1;

    /// <summary>How it charges. Each peer counts for itself, and the server decides.</summary>
    public TimeCD railgunChargingCD { get; init; } = new();

    /// <summary>The lights of its battery, which go on one after the other.</summary>
    public required SceneObject[] chargeLights { get; init; }

    /// <summary>Hums while it charges.</summary>
    public required SoundSource chargeSound { get; init; }

    /// <summary>Slides the gun back, and home again.</summary>
    public required VPosition tpos { get; init; }

    public override float TurretHeight => 0.5249f;

    public override void FireAt(Vector3 targetPos)
    {
        var (charge, isFull) = (railgunChargingCD.CDPercent, railgunChargingCD.FinishedCD);
        SetTurretFXCommand(targetPos, Payload.Of(new RailgunCharge(charge)));
        RotateGunTowards(targetPos);
        shellDamage.damageMulti = float.Lerp(LeastDamage, 1, charge);
        shellDamage.ap = isFull ? shellDamage.damage / DamagePerAp : 0;
        LaunchShell(gunRoot, shellOriginRoot, float.Lerp(SlowShell, FastShell, charge) + (isFull ? Overcharge : 0), ShellType);
    }

    public override void TurretFX(Vector3 targetPos)
    {
        base.TurretFX(targetPos);
        if (!Network.IsServer && TankBody is not { IsHeldObject: true })
            fireCD.StartCoolDown(); // whoever only looks on sees it charge too
        tpos.to = tpos.from - Vector3.UnitZ * (float.Lerp(LeastRecoil, 1, recoilPercent) * MostRecoil);
        tpos.SetPercent(0);
        tpos.Play(true);
    }

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        for (var i = 0; i < chargeLights.Length; i++)
            if (railgunChargingCD.CDPercent * chargeLights.Length >= i + 1 is var isOn && isOn != chargeLights[i].IsSwitchedOn)
                chargeLights[i].SetActive(isOn);
    }

    protected override void ProcessTurretCmdExtraData(Payload extraData)
    {
        if (extraData.TryRead(out RailgunCharge charge))
            recoilPercent = Math.Clamp(charge.share, 0, 1);
    }

    /// <summary>The charge first: when the gun is loaded meanwhile, charging begins.</summary>
    public override void WriteWear(PacketWriter writer)
    {
        railgunChargingCD.Write(writer);
        base.WriteWear(writer);
    }

    public override void ReadWear(ref PacketReader reader, float age)
    {
        railgunChargingCD.Read(ref reader, age);
        base.ReadWear(ref reader, age);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        fireCD.onCDFinished += FireCD_onCDFinished;
    }

    protected override void OnStart()
    {
        base.OnStart();
        tpos.from = gunRoot!.LocalPosition;
    }

    /// <summary>On a thief's roof it waits for the other guns, and is charged whenever they fire.</summary>
    public override void OnPutOnOtherTankBody(NetTankBody newBody)
    {
        base.OnPutOnOtherTankBody(newBody);
        railgunChargingCD.FinishCDImmediately();
    }

    /// <summary>A wreck charges no more.</summary>
    public override void OnDead()
    {
        base.OnDead();
        fireCD.onCDFinished -= FireCD_onCDFinished;
        StopCharging();
    }

    protected override void OnDestroy() => fireCD.onCDFinished -= FireCD_onCDFinished;

    void FireCD_onCDFinished(bool finished)
    {
        if (!finished)
        {
            StopCharging();
            return;
        }
        railgunChargingCD.StartCoolDown();
        chargeSound.Play();
    }

    void StopCharging()
    {
        railgunChargingCD.ResetAndStop();
        chargeSound.Stop();
    }
}
