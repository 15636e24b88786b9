namespace Engine.Ui.Arranging;

/// <summary>Puts the children in a row, from left to right.</summary>
public sealed class Row : Lineup
{
    private protected override float LengthOf(Vector2 size) => size.X;
    private protected override float BreadthOf(Vector2 size) => size.Y;
    private protected override void Lengthen(float length) => Rect.Width = length;

    private protected override void Put(UiObject child, float along, float across) =>
        child.MoveCorner(new(Rect.Area.Min.X + along, Rect.Area.Max.Y - across - child.Height));
}
