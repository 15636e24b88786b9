namespace Game.Combat.Projectiles.Special;

/// <summary>Gathers strength in flight, up to all the bonus that its properties give.</summary>
public class TBHETankShell : BaseTankShell
{
    /// <summary>Seconds until it has all its strength.</summary>
    public float tR { get; init; } = 3;

    /// <summary>Whether it begins only after that time, and takes as long again.</summary>
    public bool isST { get; init; }

    public override void PerformLocalExplosion()
    {
        var time = (float)(Time.Now - initTime);
        damage.extraPerMultiply = Math.Clamp((isST ? time - tR : time) / tR, 0, 1);
        base.PerformLocalExplosion();
    }
}
