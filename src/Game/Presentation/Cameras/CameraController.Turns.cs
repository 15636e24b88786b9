namespace Game.Presentation.Cameras;

/// <content>Turns the rig that the camera hangs on: round its middle, and up and down.</content>
public sealed partial class CameraController
{
    /// <summary>How steeply a battle is looked at, in degrees.</summary>
    public const float ORIGION_ROTATION_X = 65;

    /// <summary>Plays the turn of the whole rig; its <see cref="VRotation"/> is on the same object.</summary>
    public VController? vController { get; init; }

    /// <summary>Plays the turn up and down, in the same way.</summary>
    public VController? vVerticalController { get; init; }

    /// <summary>The top of the rig.</summary>
    public SceneObject? RootTrans => vController?.Object;

    /// <param name="endAngle">Pitch, yaw and roll of the whole rig; each goes the short way.</param>
    /// <param name="dontActionOnPlaying">Whether this counts for nothing while the rig still turns.</param>
    public void RootGoToRotation(Vector3 endAngle, bool dontActionOnPlaying) => Turn(vController, endAngle, dontActionOnPlaying);

    /// <summary>Looks up or down, in degrees.</summary>
    public void RootGoToRotationX(float x) => Turn(vVerticalController, new(x, 0, 0), dontActionOnPlaying: false);

    /// <summary>Turns to the next side of the compass.</summary>
    public void ViewTurnLeft90() => TurnView(90);

    /// <inheritdoc cref="ViewTurnLeft90"/>
    public void ViewTurnRight90() => TurnView(-90);

    void TurnView(float by)
    {
        if (RootTrans is not { } root)
            return;
        var yaw = MathF.Round(root.LocalDegrees.Y, 2); // what is a hair's breadth short of a side is there
        RootGoToRotation(root.LocalDegrees with { Y = MathF.Truncate((yaw + by) / 90) * 90 }, dontActionOnPlaying: true);
    }

    static void Turn(VController? controller, Vector3 endAngle, bool dontActionOnPlaying)
    {
        if (controller?.Object.Find<VRotation>() is not { } rotation || dontActionOnPlaying && rotation.isPlaying)
            return;
        (rotation.from, rotation.to) = (rotation.Object.LocalDegrees, endAngle);
        rotation.FixFromTo();
        rotation.SetPercent(0);
        controller.Play(true);
    }
}
