using Game.Combat;
using Game.Combat.FlyOuts;

namespace Game.Tanks.T4;

/// <summary>A drone that flies to a place above, holds its mirror still there, and finds home, wherever that has driven.</summary>
public sealed class T4Drone : TankSubObject
{
    /// <summary>Metres that it rises at first, and seconds for that and for the way there, or back.</summary>
    const float H = 6, T1 = 0.5f, T2 = 1.6f;

    /// <summary>Seconds for which it shakes itself when it has landed.</summary>
    const float Rest = 0.4f;

    /// <summary>Degrees that it leans ahead, at most, and for each metre per second.</summary>
    const float LIMIT_ROT_X = 15, Lean = 3;

    /// <summary>Of its rotors: degrees per second, and how fast they get there.</summary>
    const float FAN_ROT_SPEED = 1800, FAN_ADD_SPEED = 1440;

    GoToPosition position = null!;
    GoToRotation rotation = null!;
    SceneObject mount = null!;
    Vector3 last;
    float currentFanSpeed, currentFanRot, lean;
    bool startFan;

    /// <summary>All that is seen of it.</summary>
    public required SceneObject Craft { get; init; }

    /// <summary>Those on the left and on the right turn against each other, and have their places in turn.</summary>
    public required SceneObject[] Rotors { get; init; }

    /// <summary>Is there only while it stands still in the air.</summary>
    public required SceneObject Mirror { get; init; }

    public required SoundSource Hum { get; init; }

    /// <summary>Sets out, and answers how many seconds it takes.</summary>
    public float FlyOutTo(Vector3 place, Quaternion turn)
    {
        mount.FindAbove<BaseTankBody>()!.TakeOff(Object);
        OnFlyOut();
        startFan = true;
        Hum.Play();
        rotation.RotateTo(turn, T1);
        Run(RiseAndGoTo(place));
        return T1 + T2;
    }

    /// <summary>Comes home, and answers how many seconds it takes.</summary>
    public float FlyBack()
    {
        Mirror.SetActive(false);
        position.GoTo(mount, T2, Land);
        rotation.RotateTo(mount, T2);
        return T2 + Rest;
    }

    protected override void OnStart()
    {
        base.OnStart();
        mount = Object.Parent!;
        (position, rotation) = (Object.Add(new GoToPosition()), Object.Add(new GoToRotation()));
    }

    protected override void OnLateUpdate()
    {
        if (!startFan && currentFanSpeed == 0)
            return;
        currentFanSpeed = Math.Clamp(currentFanSpeed + (startFan ? FAN_ADD_SPEED : -FAN_ADD_SPEED) * Time.Delta, 0, FAN_ROT_SPEED);
        currentFanRot = currentFanSpeed == 0 ? 0 : (currentFanRot + currentFanSpeed * Time.Delta) % 360;
        for (var i = 0; i < Rotors.Length; i++)
            Rotors[i].LocalRotation = Space.Turn(0, i % 2 == 0 ? -currentFanRot : currentFanRot);
        LeanAhead();
    }

    IEnumerator<Wait> RiseAndGoTo(Vector3 place)
    {
        position.GoTo(Object.Position + Vector3.UnitY * H, T1);
        yield return Wait.Seconds(T1);
        position.GoTo(place, T2);
        yield return Wait.Seconds(T2);
        Mirror.SetActive(true);
    }

    /// <summary>As drones do that are in a hurry.</summary>
    void LeanAhead()
    {
        var way = Object.Position - last;
        last = Object.Position;
        if (Time.Delta <= 0)
            return;
        var speed = Object.Parent == mount ? 0 : Vector3.Dot(way, Object.Forward) / Time.Delta;
        lean += (Math.Clamp(speed * Lean, -LIMIT_ROT_X, LIMIT_ROT_X) - lean) * MathF.Min(1, 8 * Time.Delta);
        Craft.LocalRotation = Space.Turn(lean, 0);
    }

    void Land()
    {
        Object.SetParent(mount);
        (Object.LocalPosition, Object.LocalRotation) = (default, Quaternion.Identity);
        startFan = false;
        Hum.Stop();
        OnFlyBack();
    }
}
