namespace Engine.Ui;

/// <summary>Changes how the graphics that share it are drawn.</summary>
public class Finish
{
    /// <summary>0 leaves the colours, 1 takes them all away: for what the player does not have yet.</summary>
    public float Greyness { get; set; }

    /// <summary>Whether points move at all; if so, graphics are cut into pieces that can bend.</summary>
    public virtual bool Bends => false;

    /// <summary>Moves a point of the canvas, in units from its centre.</summary>
    public virtual Vector2 Move(Vector2 point) => point;

    /// <summary>How much is left of a graphic's alpha at a point of the canvas.</summary>
    public virtual float AlphaAt(Vector2 point) => 1;
}
