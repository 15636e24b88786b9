namespace Game.Presentation.Cameras;

/// <summary>Notes on a networked object how high the camera is to stand above it. It moves nothing by itself.</summary>
public sealed class CameraSetter : BaseNetComponent
{
    /// <summary>Metres.</summary>
    public float cameraHeight { get; init; } = 15;
}
