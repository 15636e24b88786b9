/*
 * Gives Lineup.Arrange its vertical axis: lengths are heights, breadths are widths.
 */
namespace Engine.Ui.Arranging;

/// <summary>Puts the children in a column, from top to bottom.</summary>
public sealed class Column : Lineup
{
    private protected override float LengthOf(Vector2 size) => size.Y;
    private protected override float BreadthOf(Vector2 size) => size.X;
    private protected override void Lengthen(float length) => Rect.Height = length;

    /// <summary>
    /// Y runs up, so both come off the top: top 100, along 10 and height 30 give 60.
    /// </summary>
    private protected override void Put(UiObject child, float along, float across) =>
        child.MoveCorner(new(Rect.Area.Min.X + across, Rect.Area.Max.Y - along - child.Height));
}
