namespace Game.Combat.Lasers;

/// <summary>A mirror that knows itself where it sends a beam. It lies beside its collider, which has the tag "Reflector".</summary>
public interface ILaserHitHolder
{
    /// <param name="outDir">Nothing if the beam ends here.</param>
    void OnLaserHitAndOut(Vector3 dir, Vector3 hitPoint, Vector3 hitNormal, out Vector3 outPoint, out Vector3 outDir);

    /// <summary>A beam burns it that comes right from a tank or turret: in each frame, before it is sent on.</summary>
    void OnBurnt(SceneObject? source) { }
}
