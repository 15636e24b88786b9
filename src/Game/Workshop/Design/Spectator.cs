using Game.Combat.Equipment;
using Game.Showcase;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>The player's own tank, which watches from the edge of the mat what he builds, and can hardly wait to drive there.</summary>
public sealed class Spectator : VComponent
{
    /// <summary>Seconds and metres of the leap onto the map.</summary>
    public const float LeapTime = 0.45f;
    const float LeapHeight = 4;

    /// <summary>Metres: how high his middle is, and how far he reaches around it.</summary>
    const float Middle = 0.6f, Girth = 2;

    /// <summary>Degrees in a second.</summary>
    const float Pace = 150;

    /// <summary>Where he waits, seen from the first cell of a map.</summary>
    static readonly Vector3 Seat = new(-4.6f, -0.2f, 4);

    Vector3? goal;
    float time;

    public static SceneObject Build()
    {
        var tank = Template.Draft(ResourcePath.TankRoot + ShowSingleTankController.GetSelectedOwnedTankType());
        tank.Find<TankCpntController>()?.WearUsual();
        Photographer.Strip(tank);
        (tank.LocalPosition, tank.LocalRotation) = (default, Quaternion.Identity);
        return new("spectator", at: Seat, turn: new(0, 90, 0)) { tank, new Spectator() };
    }

    /// <summary>Whether somebody points at him: whoever clicks there wants to drive.</summary>
    /// <param name="pixel">From the lower left corner of the screen.</param>
    public bool IsAt(Vector2 pixel) => UiHit.At(pixel, Layer.Ui) == null && Camera.Main?.RayThrough(pixel).AtHeight(Middle) is { } seen && Vector3.Distance(seen, Seat with { Y = Middle }) < Girth;

    /// <summary>Whether he has left his seat to drive.</summary>
    public bool HasLeapt => goal != null;

    /// <summary>Jumps to where one comes onto the map.</summary>
    public void LeapTo(XYZPos entrance) => goal = MapBlocks.PlaceOf(entrance with { y = entrance.y + 1 });

    /// <summary>Waits at the edge of the mat again.</summary>
    public void SitDown() => (goal, time, Object.LocalPosition) = (null, 0, Seat);

    protected override void OnUpdate()
    {
        if (goal is { } place)
            Leap(place);
        else if (Camera.Main?.RayThrough(InputDevices.Pointer).AtHeight(0) is { } seen && seen - Seat is var way && way.Length() > 1)
            Turn(float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)));
    }

    void Leap(Vector3 place)
    {
        time = MathF.Min(1, time + Time.RealDelta / LeapTime);
        Object.LocalPosition = Vector3.Lerp(Seat, place, time) + new Vector3(0, LeapHeight * 4 * time * (1 - time), 0);
        Turn(90);
    }

    void Turn(float yaw)
    {
        var (now, most) = (Object.LocalDegrees.Y, Pace * Time.RealDelta);
        Object.LocalDegrees = new(0, now + Math.Clamp(MathF.IEEERemainder(yaw - now, 360), -most, most), 0);
    }
}
