using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Skills;

namespace Game.Tanks.T101;

/// <summary>A giant with a mouse on its deck: two lives in one bar. No hit takes both at once.</summary>
public sealed partial class T101Tank : SkillTankBody, IWearsOut
{
    /// <summary>The share of the giant's hit points that the mouse has if no designer says so, and the least that one can say.</summary>
    const float UsualShare = 0.4f, LeastShare = 0.1f;

    public override TankType tankType => TankType.T101;
    public override string HasSpecialHPUI => "HealthStrip3D_T101";
    public override bool CanBeControl => false;
    public override bool CanBeAddRangeExplosionForce => false;

    /// <summary>The mouse's hit points, as a share of the giant's.</summary>
    public float MausModeHPPercent { get; } =
        TableReader.TankConfigTable[0].maus_small_hp_percent is >= LeastShare and var share ? share : UsualShare;

    /// <summary>What is left when the giant has burnt.</summary>
    public int MausModeMaxHP => (int)(maxHp * MausModeHPPercent / (1 + MausModeHPPercent));

    /// <summary>The hit points of the life that it lives now.</summary>
    public int MausTankCurrentHP => hp > MausModeMaxHP ? hp - MausModeMaxHP : hp;

    public override float HPPercent => MausTankCurrentHP / (float)(hp > MausModeMaxHP ? maxHp - MausModeMaxHP : MausModeMaxHP);

    public override (int min, int max) ApplyDamageHpLimitRange => IsMouse ? (0, MausModeMaxHP) : (MausModeMaxHP, maxHp);

    public override void SerAPI_InitHP(int hpV) => base.SerAPI_InitHP((int)(hpV * (1 + MausModeHPPercent)));

    protected override void AfterProcess_ApplyDamage(HPModifyInfo info, SceneObject? source)
    {
        if (!IsMouse && hp <= MausModeMaxHP)
            SerSetInToMausMode();
        base.AfterProcess_ApplyDamage(info, source);
    }
}
