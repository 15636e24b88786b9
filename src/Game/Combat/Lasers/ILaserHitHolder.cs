namespace Game.Combat.Lasers;

/// <summary>A mirror that knows itself where it sends a beam. It lies beside its collider, which has the tag "Reflector".</summary>
public interface ILaserHitHolder
{
    void OnLaserHitAndOut(Vector3 dir, Vector3 hitPoint, Vector3 hitNormal, out Vector3 outPoint, out Vector3 outDir);
}
