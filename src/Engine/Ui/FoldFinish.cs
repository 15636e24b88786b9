namespace Engine.Ui;

/// <summary>Bends the graphics that share it, as one sheet, over sixteen points, and lets them slide down over its lower edge:
/// so a panel can slip into a key like a spirit into its bottle.</summary>
public sealed class FoldFinish : Finish
{
    const int Side = 4;

    /// <summary>How wide the sheet is where it slips in, and the part of the time until its lower edge is there.</summary>
    const float NeckWidth = 52, BendTime = 0.3f;

    /// <summary>The part of the canvas that the sheet covers while it is flat, in units from the middle.</summary>
    public Area Sheet { get; set; }

    /// <summary>Where the sheet is now: four rows of four points, the lowest first, each from the left.</summary>
    public Vector2[] Points { get; } = new Vector2[Side * Side];

    /// <summary>How far it has slid: 0 not at all, -1 altogether. What is over the edge cannot be seen.</summary>
    public float Slide { get; set; }

    public override bool Bends => true;

    /// <summary>Lets the sheet slip into a point: first its lower edge goes there, then the rest follows.</summary>
    /// <param name="point">In units from the middle of the canvas.</param>
    /// <param name="part">0 is flat, 1 is gone.</param>
    public void FoldInto(Vector2 point, float part)
    {
        var reach = new Vector2(NeckWidth / 2, 0);
        var (bend, corner) = (Math.Min(part / BendTime, 1), new Vector2(Sheet.Max.X, Sheet.Min.Y));
        var (left, right) = (Vector2.Lerp(Sheet.Min, point - reach, bend), Vector2.Lerp(corner, point + reach, bend));
        var third = new Vector2(0, (Sheet.Max.Y - left.Y) / (Side - 1));
        for (var i = 0; i < Side; i++)
        {
            var across = i / (Side - 1f);
            Points[i] = Vector2.Lerp(left, right, across);
            Points[i + Side] = Points[i] + third;
            Points[i + Side * 3] = Sheet.At(new(across, 1));
            Points[i + Side * 2] = Points[i + Side * 3] - third;
        }
        Slide = -Math.Max(0, (part - BendTime) / (1 - BendTime));
    }

    public override Vector2 Move(Vector2 point)
    {
        var part = (point - Sheet.Min) / Sheet.Size;
        var (across, upwards) = (Weights(part.X), Weights(Math.Max(0, part.Y + Slide)));
        var moved = Vector2.Zero;
        for (var i = 0; i < Points.Length; i++)
            moved += Points[i] * across[i % Side] * upwards[i / Side];
        return moved;
    }

    public override float AlphaAt(Vector2 point) => Slide < 0 && (point.Y - Sheet.Min.Y) / Sheet.Size.Y + Slide <= 0 ? 0 : 1;

    /// <summary>How much each of four points in a row pulls.</summary>
    static Vector4 Weights(float part)
    {
        var rest = 1 - part;
        return new(rest * rest * rest, 3 * rest * rest * part, 3 * rest * part * part, part * part * part);
    }
}
