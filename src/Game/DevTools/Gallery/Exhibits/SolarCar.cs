/*
 * Puts together a small physics car that a laser trigger drives. The panel's events call AddForceZ
 * on the controller, which holds the motor and a force of 30 along z. Build wires these together
 * first and then adds the very same instances to the scene object, as a fresh copy of one would
 * not be connected to the others.
 */
using Game.Combat.Lasers;
using Game.Combat.Surroundings;
using Game.Devices.Forces;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>Runs as long as light falls on it.</summary>
static class SolarCar
{
    static readonly Vector3 Size = new(0.9f, 0.6f, 1.5f);

    public static SceneObject Build(Vector3 at, float yaw)
    {
        var motor = new ConstantForce();
        var drive = new ElectricObjectController { constForce = motor, force = new(0, 0, 30) };
        var panel = new LaserTrigger();
        panel.events += drive.AddForceZ;
        // The collider's centre is raised by half its height, 0.3, so that its underside lies at
        // the object's origin. The wheels are only drawn: the box itself slides, which is why its
        // friction is as low as 0.02.
        return new("solar car", at, turn: new(0, yaw, 0), tag: "LaserTrigger")
        {
            new Body { Mass = 2, Drag = 0.5f }, new BoxCollider { Size = Size, Center = new(0, Size.Y / 2, 0), Friction = 0.02f }, motor, drive, panel, new ResetAbleObject(), Model.Of<Look>().Stand(),
        };
    }

    sealed class Look : Model
    {
        protected override void Draw(Pen pen)
        {
            pen.In(0xF2EBDC, gloss: 0.2f).Box(0, 0.33f, 0, Size.X - 0.2f, 0.2f, Size.Z, 0.05f);
            pen.In(0x2B4E8C, gloss: 0.7f).Box(0, 0.5f, -0.1f, Size.X, 0.05f, 1, 0.01f);
            for (var i = -1; i <= 1; i++)
                pen.In(0xBFD0E8, gloss: 0.6f).Box(0, 0.53f, -0.1f + i * 0.25f, Size.X, 0.01f, 0.02f, 0);
            foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                pen.In(0x2E3036).Disc(new(x * 0.32f, 0.2f, z * 0.5f), Vector3.UnitX * x, 0.2f, 0.12f, segments: 18);
        }
    }
}
