using Game.Combat.Lasers;

namespace Game.Tanks.T3;

/// <summary>Sends beams on as any mirror does, and rings when one begins to meet it.</summary>
public sealed class PillarMirror : Component, ILaserHitHolder
{
    /// <summary>Metres by which a beam leaves it, and seconds without one until it rings anew.</summary>
    const float Clearance = 0.01f, Silence = 0.3f;

    double lastHit = double.NegativeInfinity;

    public void OnLaserHitAndOut(Vector3 dir, Vector3 hitPoint, Vector3 hitNormal, out Vector3 outPoint, out Vector3 outDir)
    {
        (outPoint, outDir) = (hitPoint + hitNormal * Clearance, Vector3.Reflect(dir, hitNormal));
        if (Time.Now - lastHit > Silence)
            T3Sounds.Ping.PlayAt(hitPoint);
        lastHit = Time.Now;
    }
}
