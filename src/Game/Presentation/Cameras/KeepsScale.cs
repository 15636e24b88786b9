namespace Game.Presentation.Cameras;

/// <summary>
/// Keeps its object before a place for the camera, so far away that a metre of it takes as many units of the interface as it says, whatever shape the window
/// has. So things of the scene can stand where the interface has cards for them. The place is its object's parent.
/// </summary>
sealed class KeepsScale : VComponent
{
    (float Shape, float FieldOfView) fitted;

    public required float UnitsPerMetre { get; init; }

    /// <summary>Units from the middle of the screen to its object.</summary>
    public Vector2 At { get; init; }

    /// <summary>Metres towards the camera, from its object to the plane that has this scale.</summary>
    public float Front { get; init; }

    protected override void OnUpdate()
    {
        if (Camera.Main is not { } camera || fitted == (Screen.Size.X / Screen.Size.Y, camera.FieldOfView))
            return;
        fitted = (Screen.Size.X / Screen.Size.Y, camera.FieldOfView); // the camera follows the window a little later
        var (usual, reach) = (Screen.UsualSize, MathF.Tan(float.DegreesToRadians(fitted.FieldOfView / 2)));
        var distance = usual.Y / UnitsPerMetre / 2 / reach * MathF.Max(1, usual.X / usual.Y / fitted.Shape) + Front;
        (Object.Position, Object.Rotation) = (Object.Parent!.PointToWorld(new(At / UnitsPerMetre, distance)), Quaternion.Identity);
    }
}
