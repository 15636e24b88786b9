using Game.Combat.Projectiles;

namespace Game.Tanks.T50;

/// <summary>The shell of a side gun. It is the better, the higher the level of the sides that fire it.</summary>
public class ArmadaTankShell : BaseTankShell
{
    /// <summary>What its kind has without them; null while nothing is added to it.</summary>
    (int AP, int Damage, int Percent)? plain;

    public ArmadaShellType armadaShellType { get; init; }

    public override void Init()
    {
        base.Init();
        if (damageSource?.Find<T50Tank>() is { } tank)
            Improve(tank.Skill1PropertyLevel);
    }

    /// <summary>Somebody else may fire it next.</summary>
    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        if (plain is not { } own)
            return;
        (damage.extraAP, damage.extraDamage, damage.extraPerDamage) = own;
        plain = null;
    }

    void Improve(int level)
    {
        plain ??= (damage.extraAP, damage.extraDamage, damage.extraPerDamage);
        switch (armadaShellType)
        {
            case ArmadaShellType.AP:
                damage.extraAP = level * 4 + 50;
                break;
            case ArmadaShellType.Mortar:
                damage.extraPerDamage = level * 3 + 25;
                break;
            case ArmadaShellType.Guillotine:
                (damage.extraDamage, damage.extraPerDamage) = (damage.damage, level * 3 + 25);
                break;
        }
    }
}
