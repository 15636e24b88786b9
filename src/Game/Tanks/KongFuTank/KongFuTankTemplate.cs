using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.KongFuTank;

/// <summary>The Wooden Fighter: a small game of cards, which one wins without having read anything.</summary>
[Resource("0Tanks/KongFuTank")]
sealed class KongFuTankTemplate : TankTemplate<KongFuTankModel, KongFuTank>
{
    /// <summary>How wide and high a blow is, and how far before the fighter its middle lies, in metres.</summary>
    const float FistSize = 1.8f, FistPlace = 1.9f;

    protected override Vector3 Tower => new(0.96f, 1.26f, 0.9f);
    protected override float TowerPlace => 0.18f;

    protected override BaseTurret Arm(SceneObject turret)
    {
        var muzzle = turret.Part("gust muzzle");
        var arms = turret.Add(new ClipPlayer { Clips = KongFu_YongChun.Clips });
        turret.Add(new Folding
        {
            Clip = KongFu_YongChun.Clips[^1],
            ComesHome = true,
            Cues = [new(0, KongFuTankSounds.Neck), new(1.2f, KongFuTankSounds.Gust), new(3.2f, KongFuTankSounds.Gust), new(4.1f, KongFuTankSounds.Smash)],
        });
        var fists = turret.Add(new SceneObject(nameof(ExplosionObjectType.KF_YONGCHUN_DORSAK), at: new(0, 0.06f, 0)) // what they have learnt is kept under this name
        {
            new BoxCollider { Center = new(0, 0, FistPlace), Size = new(FistSize), IsEnabled = false }.As(out var reach),
            new ShellPropertySetter(),
            new KongFu_YongChun { Arms = arms, Reach = reach, Gusts = muzzle.Add(new PunchFXController()) },
        });
        return new KongFuTankTurret { gunRoot = fists, shellOriginRoot = muzzle };
    }

    protected override Skill[] Skills(SceneObject stand) => [new ComboStart(), new EnergySkill(), new Combo()];

    protected override void Finish(SceneObject tank)
    {
        tank.Add(new ComboTyping());
        tank.Add(new YongChunListenBridgeController());
        tank.Add(new KongFuTankRedLight { Light = tank.Part("light") });
        tank.Add(new Lanterns { Flames = [.. Enumerable.Range(0, 4).Select(i => tank.Part($"flame {i}"))] });
    }
}
