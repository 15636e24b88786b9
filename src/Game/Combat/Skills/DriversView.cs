using Game.Combat.Deaths;
using Game.Presentation.Cameras;

namespace Game.Combat.Skills;

/// <summary>
/// Lets a skill show the driver of its tank more: his camera goes ahead of the tank or above it, and comes back, at the latest with its death. The cameras of
/// all others stay where they are, so every peer may call it. A skill that needs it adds it to its tank.
/// </summary>
public sealed class DriversView : Component, IEndsWithTank
{
    CameraFollowProxy camera = null!;
    float way;
    bool isOut;

    /// <param name="place">Metres to the right of the tank, up and ahead of it.</param>
    /// <param name="seconds">Until it is there; and until it is back, if the tank dies.</param>
    public void GoTo(Vector3 place, float seconds)
    {
        if (BaseCampObject.localCampObject is not { } own || own.Object != Object)
            return;
        (isOut, way) = (true, seconds);
        camera.MoveToRelativePos(place, seconds);
    }

    public void Back(float seconds)
    {
        if (!isOut)
            return;
        isOut = false;
        camera.Back(seconds, ignoreDir: true);
    }

    protected override void OnCreate() => camera = Object.Add(new SceneObject("view")).Add(new CameraFollowProxy());

    protected override void OnDisable() => Back(way);
}
