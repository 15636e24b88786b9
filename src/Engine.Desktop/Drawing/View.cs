namespace Engine.Desktop.Drawing;

/// <summary>What one camera sees in one frame: all that painters have to know about it.</summary>
/// <param name="Eye">Where the camera is. The three directions are its own.</param>
/// <param name="ToClip">Takes points of the world to the graphics library's clip space.</param>
/// <param name="Size">Of the picture, in pixels.</param>
/// <param name="Time">Game time in seconds, for what moves by itself.</param>
/// <param name="Quality">How much the picture may cost.</param>
readonly record struct View(Vector3 Eye, Vector3 Right, Vector3 Up, Vector3 Forward, Matrix4x4 ToClip, Vector2 Size, float Time, Quality Quality);
