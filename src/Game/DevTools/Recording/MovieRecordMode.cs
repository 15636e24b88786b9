namespace Game.DevTools.Recording;

/// <summary>A camera on a turntable, for films of the game: the table, a joint that tilts, and an arm that ends at the camera. Keys of the scene call it.</summary>
public sealed class MovieRecordMode : VComponent
{
    /// <summary>What shows words and bars that hang in the scene: no film has them.</summary>
    public const string Interface = "Camera3D";

    /// <summary>Degrees.</summary>
    const float Tilt = 45;

    /// <summary>Metres.</summary>
    const float Arm = 8;

    public required SceneObject camRoot { get; init; }
    public required SceneObject verticalRotateRoot { get; init; }

    /// <summary>The end of the arm.</summary>
    public required SceneObject distance { get; init; }

    /// <summary>Degrees in a second.</summary>
    public float rotateSpeed { get; init; } = 30;

    /// <summary>Whether the table turns.</summary>
    public bool rotateY { get; set; }

    public void RotateY() => rotateY = !rotateY;

    public void Setting1() => LookFrom(45);
    public void Setting2() => LookFrom(-45);
    public void Setting3() => LookFrom(-135);
    public void Setting4() => LookFrom(135);

    /// <summary>Writes down how the camera stands, for whoever wants the same view again.</summary>
    public void GetSetting()
    {
        Log.Info($"旋转y坐标：{Text(camRoot.LocalDegrees)}");
        Log.Info($"旋转x坐标：{Text(verticalRotateRoot.LocalDegrees)}");
        Log.Info($"相机距离：{Text(distance.LocalPosition)}");
    }

    protected override void OnStart() => Scene.FindNamed(Interface)?.SetActive(false);

    protected override void OnUpdate()
    {
        if (rotateY)
            camRoot.LocalRotation = Space.Turn(0, -rotateSpeed * Time.Delta) * camRoot.LocalRotation;
    }

    /// <summary>Zero has no sign there.</summary>
    static string Text(Vector3 vector) => FormattableString.Invariant($"({vector.X + 0:0.##}, {vector.Y + 0:0.##}, {vector.Z + 0:0.##})");

    void LookFrom(float yaw)
    {
        verticalRotateRoot.LocalDegrees = new(Tilt, 0, 0);
        distance.LocalPosition = new(0, 0, -Arm);
        camRoot.LocalDegrees = new(0, yaw, 0);
    }
}
