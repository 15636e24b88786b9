namespace Engine.Drawing;

/// <summary>An eye of the scene: it looks along its object's forward.</summary>
public sealed class Camera : Visual<Camera>
{
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Metres.</summary>
    public float Near { get; set; } = 0.5f;

    /// <summary>Metres.</summary>
    public float Far { get; set; } = 220;

    /// <summary>The one that game code means by "the camera": the first active one that is marked so.</summary>
    public bool IsMain { get; set; } = true;

    public static Camera? Main
    {
        get
        {
            foreach (var camera in All)
                if (camera.IsMain)
                    return camera;
            return null;
        }
    }
}
