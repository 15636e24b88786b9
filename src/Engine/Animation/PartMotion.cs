namespace Engine.Animation;

/// <summary>All that a clip does to one part.</summary>
sealed class PartMotion
{
    public Keys<Vector3>? Place { get; set; }
    public Keys<Vector3>? Turn { get; set; }
    public Keys<Vector3>? Scale { get; set; }
    public Keys<bool>? Shown { get; set; }
}
