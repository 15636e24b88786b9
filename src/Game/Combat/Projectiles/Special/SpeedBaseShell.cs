namespace Game.Combat.Projectiles.Special;

/// <summary>The faster it has left the barrel, the more it does.</summary>
public class SpeedBaseShell : BaseTankShell
{
    /// <summary>Metres per second at which hits are as often critical as its properties say, and at which it takes off all armour that it can.</summary>
    const float UsualSpeed = 16, FullSpeed = 20;

    public bool affectCritRate { get; init; }
    public bool affectExtraAP { get; init; }

    public override void PerformLocalExplosion()
    {
        if (affectCritRate)
            damage.extraCritRateMultiply = shellSpeed / UsualSpeed;
        if (affectExtraAP)
            damage.extraAP = (int)(shellSpeed / FullSpeed * damage.maxAP);
        base.PerformLocalExplosion();
    }
}
