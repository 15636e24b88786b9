namespace Game.Combat.Projectiles.Special;

/// <summary>Does the more, the faster and the more steeply it falls.</summary>
public class MeteorHEShell : BaseTankShell
{
    /// <summary>How fast it must fall to do more than usual, and to do it in full, in metres per second.</summary>
    const float START_SPEED = 12, FINAL_SPEED = 62;

    const float FULL_DAMAGE_MULTI = 6.25f;

    /// <summary>What those beside a flat hit take.</summary>
    const float FlatShare = 0.3f;

    Vector3 rigForward;
    float velocityY;

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (rigidBody is { IsSolid: true })
            (velocityY, rigForward) = (rigidBody.Velocity.Y, Object.Forward);
    }

    public override void PerformLocalExplosion()
    {
        damage.areaDamagePercent = float.Lerp(FlatShare, 1, Math.Clamp(-rigForward.Y, 0, 1));
        damage.extraDamageMulti = float.Lerp(1, FULL_DAMAGE_MULTI, Math.Max(0, -velocityY - START_SPEED) / (FINAL_SPEED - START_SPEED));
        velocityY = 0;
        base.PerformLocalExplosion();
    }
}
