namespace Game.Presentation.Cameras;

/// <content>Lends the camera to another thing, such as a missile that the player steers, and takes it back.</content>
public sealed partial class CameraController
{
    bool isolatedState;
    float flyOutTimePassed;
    SceneObject? origionTarget, isolateTarget;
    Vector3 cacheIsolateTargetPos;
    Quaternion cacheIsolateTargetRot;

    /// <summary>Seconds of the way there, and of the way back.</summary>
    public float IsoAniLength { get; private set; } = 0.6f;

    /// <summary>0 where the camera belongs, 1 at the thing.</summary>
    public float IsolatePercent { get; private set; }

    /// <summary>Flies to a thing and looks from there as it does. If it is with one already, it stays there.</summary>
    /// <param name="isoAniLen">Seconds.</param>
    public void SetIsolateState(SceneObject fTrans, float isoAniLen)
    {
        if (isolatedState)
            return;
        (isolatedState, isolateTarget, IsoAniLength) = (true, fTrans, isoAniLen);
        origionTarget ??= Object.Parent;
        RememberTarget();
    }

    /// <summary>Flies back.</summary>
    public void CancelIsolateState() => isolatedState = false;

    void BlendIsolation()
    {
        RememberTarget();
        if (isolatedState && isolateTarget.Alive() == null)
            isolatedState = false;
        else if (isolatedState && flyOutTimePassed >= IsoAniLength)
            (Object.Position, Object.Rotation) = (cacheIsolateTargetPos, cacheIsolateTargetRot);
        else if (isolatedState)
            Blend(Math.Min(IsoAniLength, flyOutTimePassed + Time.Delta));
        else if (flyOutTimePassed > 0)
            Blend(Math.Max(0, flyOutTimePassed - Time.Delta));
        else if (origionTarget.Alive() is { } home && Object.Parent != home)
            Object.SetParent(home);
    }

    void RememberTarget()
    {
        if (isolateTarget.Alive() is { } target)
            (cacheIsolateTargetPos, cacheIsolateTargetRot) = (target.Position, target.Rotation);
    }

    void Blend(float time)
    {
        flyOutTimePassed = time;
        if (origionTarget.Alive() is not { } home)
            return;
        IsolatePercent = VTool_Tank.SmoothLerp01(time / IsoAniLength);
        Object.Position = Vector3.Lerp(home.Position, cacheIsolateTargetPos, IsolatePercent);
        Object.Rotation = Quaternion.Slerp(home.Rotation, cacheIsolateTargetRot, IsolatePercent);
    }
}
