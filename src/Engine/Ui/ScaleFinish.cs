namespace Engine.Ui;

/// <summary>Scales and fades the graphics that share it about one point of their canvas.</summary>
public sealed class ScaleFinish : Finish
{
    public float Scale { get; set; } = 1;
    public float Alpha { get; set; } = 1;

    /// <summary>In units from the middle of the canvas.</summary>
    public Vector2 Pivot { get; set; }

    public override bool Bends => Scale != 1 || Alpha != 1;
    public override Vector2 Move(Vector2 point) => Pivot + (point - Pivot) * Scale;
    public override float AlphaAt(Vector2 point) => Alpha;
}
