using Game.Combat.Lasers;

namespace Game.Tanks.T4;

/// <summary>Sends beams on more flatly than they have come: whoever drives below it moves the spot of light faster than himself.</summary>
public sealed class DroneMirror : Component, ILaserHitHolder
{
    /// <summary>Metres by which a beam leaves it.</summary>
    const float Clearance = 0.01f;

    /// <summary>How many times as far a beam goes aside on its way down as on the same way up.</summary>
    public static float Stretch => TableReader.TankConfigTable[0].t4_drone_reflect_multi;

    public void OnLaserHitAndOut(Vector3 dir, Vector3 hitPoint, Vector3 hitNormal, out Vector3 outPoint, out Vector3 outDir)
    {
        var aside = dir.OnPlane(hitNormal);
        (outPoint, outDir) = (hitPoint + hitNormal * Clearance, (aside * Stretch - (dir - aside)).Normalised());
    }
}
