/*
 * Builds a crate from a floor, three boards on each side and posts at the corners, then lays nuts
 * from NutsModel around its rim where Heap places them, and marks the spot for the sign.
 */
namespace Game.Garage.Store.Goods;

/// <summary>An open crate, full of parts for one tank. Its part "icon" is the place for a sign that says for which.</summary>
sealed class PartsCrateModel : Model
{
    const float Width = 0.96f, Height = 0.5f, Depth = 0.5f, Board = 0.045f;

    static readonly Paint Wood = new(0xC98F56, 0.06f), Frame = new(0x9E6B3C, 0.06f), Brass = new(0xF0A93A, 0.5f), Steel = new(0xB9C6DE, 0.55f);

    protected override void Draw(Pen pen)
    {
        pen.In(Frame).Box(0, 0.03f, 0, Width, 0.06f, Depth, 0.015f);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 3; i++)
            {
                pen.In(Wood).Box(0, 0.13f + i * 0.15f, side * (Depth - Board) / 2, Width, 0.135f, Board, 0.012f);
                // Two boards shorter than the crate is deep, so that the ends fit between the long
                // sides and do not run into them.
                pen.In(Wood).Box(side * (Width - Board) / 2, 0.13f + i * 0.15f, 0, Board, 0.135f, Depth - 2 * Board, 0.012f);
            }
            foreach (var end in new[] { -1, 1 })
                pen.In(Frame).Box(side * (Width / 2 - 0.04f), Height / 2, end * (Depth / 2 + 0.012f), 0.09f, Height + 0.03f, 0.035f, 0.012f);
        }
        // Only the top of the filling is drawn. Heap's heights are pressed to 0.4 of themselves
        // and begin at 0.38, which puts the middles of the ten nuts between about 0.43 and 0.57,
        // around the rim at 0.5.
        foreach (var (place, i) in Heap.Places(10, 0.24f).Select(static (place, i) => (place, i)))
            NutsModel.Nut(pen.In(i % 2 == 0 ? Steel : Brass).At(new Vector3(place.X * 0.95f, Height - 0.12f + place.Y * 0.4f, place.Z * 0.8f), new(i * 53 % 60 - 100, i * 71, 0), 0.14f));
        // The posts stand out to about 0.28, so at 0.29 the sign is just clear of them.
        pen.Mark("icon", at: new(0, Height / 2, Depth / 2 + 0.04f));
    }
}
