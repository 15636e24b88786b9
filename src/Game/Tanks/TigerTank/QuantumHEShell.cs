using Game.Combat.Projectiles;

namespace Game.Tanks.TigerTank;

/// <summary>A party popper that is best when it is fresh: after a third of a second in the air it loses its strength quickly.</summary>
public sealed class QuantumHEShell : BaseTankShell
{
    public override void PerformLocalExplosion()
    {
        damage.extraPerDamage = BonusAfter((float)(Time.Now - initTime));
        base.PerformLocalExplosion();
    }

    public override void PlayExplosionFX()
    {
        base.PlayExplosionFX();
        Template.Make(Confetti.Path, at: Object.Position, turn: new(0, Chance.Next() * 360, 0));
    }

    /// <summary>In percent of its damage.</summary>
    static int BonusAfter(float seconds) => seconds < 0.3333f ? 100 : seconds < 0.6666f ? (int)((2.5f - 4.5f * seconds) * 100) : -50;
}
