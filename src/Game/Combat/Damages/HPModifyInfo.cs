namespace Game.Combat.Damages;

/// <summary>What came of a hit, or of a repair. The server finds out, and all peers do as it says.</summary>
/// <param name="pDamage">The damage as it would be if there were hit points enough; 0 for a repair.</param>
/// <param name="reduceHp">The hit points that are lost; below 0 for a repair.</param>
/// <param name="isFatalDamage">Whether it dies of this.</param>
/// <param name="endHP">The hit points afterwards.</param>
/// <param name="endArmor">The armour afterwards.</param>
/// <param name="damageType">Always 0.</param>
[Wire]
public partial record struct HPModifyInfo(int pDamage, int reduceHp, int reduceArmor, ExtraEffectType extraEffect, bool isFatalDamage, int endHP, int endArmor,
    int damageType);
