using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>Warns a player whose tank spins in one direction faster than anybody does who fights.</summary>
public sealed class TankRotationDetector : VComponent
{
    /// <summary>The steps that count, and the full turns within them that are too many.</summary>
    const int COUNT_LIMIT = 40, ROTATE_COUNT_LIMIT = 3;

    readonly Queue<float> rotateAngles = new(COUNT_LIMIT);
    NetTankBody? tankBody;
    Vector3 lastForward;
    bool lastClockWise;

    protected override void OnStart() => (lastForward, tankBody) = (Object.Forward, Object.Find<NetTankBody>());

    protected override void OnFixedUpdate()
    {
        var forward = Object.Forward;
        var isClockWise = Vector3.Cross(lastForward, forward).Y > 0;
        if (isClockWise == lastClockWise && tankBody is { speed: not 0 })
        {
            if (rotateAngles.Count == COUNT_LIMIT)
                rotateAngles.Dequeue();
            rotateAngles.Enqueue(float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(lastForward, forward), -1, 1))));
            var turned = 0f;
            foreach (var angle in rotateAngles)
                turned += angle;
            if (turned >= ROTATE_COUNT_LIMIT * 360)
                ReportRotateInfo();
        }
        else
        {
            lastClockWise = isClockWise;
            rotateAngles.Clear();
        }
        lastForward = forward;
    }

    public void ReportRotateInfo()
    {
        AlertView.ShowAlertViewByLocalizeKey("warning_negative_gameplay", null);
        rotateAngles.Clear();
    }
}
