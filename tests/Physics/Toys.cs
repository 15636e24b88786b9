namespace Tests.Physics;

/// <summary>Small scenes that physics tests share.</summary>
static class Toys
{
    /// <summary>Ground whose surface is at height 0.</summary>
    public static SceneObject Floor() => Place(new("floor", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(200, 1, 200) } });

    public static SceneObject Block(Vector3 at, Vector3 size, Vector3 turn = default) => Place(new("block", at, turn) { new BoxCollider { Size = size } });

    /// <summary>A crate of 1 m, unless told otherwise.</summary>
    public static Body Crate(Vector3 at, float size = 1) => Place(new("crate", at) { new Body(), new BoxCollider { Size = new(size) } }).Get<Body>();

    /// <summary>2 x 1 x 2 m, with its origin in its middle.</summary>
    public static Body Tank(Vector3 at, float yaw = 0) =>
        Place(new("tank", at, new(0, yaw, 0), layer: Layer.Tank) { new Body { Mass = 10 }, new BoxCollider { Size = new(2, 1, 2) } }).Get<Body>();

    /// <summary>Drives ahead at 4 m/s and presses down a little, as the game does.</summary>
    public static void Drive(Body tank, int steps, Action? after = null)
    {
        for (var i = 0; i < steps; i++)
        {
            tank.Move(tank.Object.Forward with { Y = 0 } * 0.08f - Vector3.UnitY * 0.001f);
            Frames();
            after?.Invoke();
        }
    }

    public static float Tilt(SceneObject thing) => float.RadiansToDegrees(MathF.Acos(Math.Clamp(thing.Up.Y, -1, 1)));

    public static void AssertNear(Vector3 actual, Vector3 expected, float tolerance, string what = "") =>
        Assert.That(Vector3.Distance(actual, expected), Is.LessThan(tolerance), $"{what} {actual} instead of {expected}");
}
