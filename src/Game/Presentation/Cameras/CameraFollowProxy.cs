namespace Game.Presentation.Cameras;

/// <summary>What the camera follows in place of a tank, as a child of that. A skill sends it ahead, to show what the tank aims at, and calls it back.</summary>
public sealed class CameraFollowProxy : VComponent
{
    SceneObject parent = null!;
    Vector3 lpos, startPos, endPos;
    bool startAni, forwardMode = true, ignoreDirection;
    float duration, aniTime;

    /// <summary>The way from the tank to here, in metres.</summary>
    public Vector3 FromTank => Object.Position - parent.Position;

    /// <summary>Moves away from the tank.</summary>
    /// <param name="relativeVec">Metres to the right of the tank, up and ahead of it. It turns with the tank.</param>
    /// <param name="dur">Seconds.</param>
    public void MoveToRelativePos(Vector3 relativeVec, float dur)
    {
        var isOut = Object.Parent != parent;
        Begin(isOut ? lpos : Object.LocalPosition, relativeVec, dur, isForward: true, ignoreDir: false);
        if (!isOut)
            Object.Detach();
        Object.Rotation = Quaternion.Identity;
    }

    /// <summary>Returns to the tank.</summary>
    /// <param name="ignoreDir">Whether it goes straight, though the tank may turn meanwhile.</param>
    public void Back(float dur, bool ignoreDir) =>
        Begin(ignoreDir ? Object.Position - parent.Position : lpos, default, dur, isForward: false, ignoreDir);

    protected override void OnCreate()
    {
        parent = Object.Parent!;
        IsEnabled = false;
    }

    protected override void OnLateUpdate()
    {
        if (parent.Alive() == null)
        {
            Object.Destroy();
            return;
        }
        if (startAni && !Advance())
            return;
        var ahead = Vector3.Cross(parent.Right, Vector3.UnitY);
        var right = Vector3.Cross(Vector3.UnitY, ahead);
        Object.Position = parent.Position + (ignoreDirection ? lpos : right * lpos.X + Vector3.UnitY * lpos.Y + ahead * lpos.Z);
    }

    void Begin(Vector3 from, Vector3 to, float dur, bool isForward, bool ignoreDir)
    {
        (startPos, endPos, duration, forwardMode, ignoreDirection) = (from, to, dur, isForward, ignoreDir);
        (startAni, aniTime) = (true, 0);
        IsEnabled = true;
    }

    /// <returns>False once it is back home.</returns>
    bool Advance()
    {
        aniTime += Time.Delta;
        startAni = aniTime <= duration;
        lpos = startAni ? Vector3.Lerp(startPos, endPos, VTool_Tank.SmoothLerp01(aniTime / duration)) : endPos;
        if (startAni || forwardMode)
            return true;
        Object.SetParent(parent, keepPlace: false);
        (Object.LocalPosition, Object.LocalRotation) = (default, Quaternion.Identity);
        IsEnabled = false;
        return false;
    }
}
