namespace Game.Garage.Store.Goods;

/// <summary>A parcel in coloured paper, with a ribbon and a bow.</summary>
/// <param name="tier">0 for the smallest, 3 for the largest, which is two on top of each other.</param>
sealed class ParcelModel(int tier, uint paper) : Model
{
    static readonly Paint Ribbon = new(0xFFD45A, 0.3f);

    protected override void Draw(Pen pen)
    {
        var (width, height) = tier switch { 0 => (0.56f, 0.38f), 1 => (0.72f, 0.46f), 2 => (0.9f, 0.52f), _ => (0.98f, 0.4f) };
        Wrap(pen, width, height, bow: tier < 3);
        if (tier == 3)
            Wrap(pen.At(new(0.04f, height, 0), new(0, 14, 0)), 0.62f, 0.3f, bow: true);
    }

    void Wrap(Pen pen, float width, float height, bool bow)
    {
        var depth = width * 0.62f;
        pen.In(paper, 0.25f).Box(0, height / 2, 0, width, height, depth, 0.03f);
        pen.In(Ribbon).Box(0, height / 2, 0, 0.1f, height + 0.02f, depth + 0.02f, 0.012f);
        pen.In(Ribbon).Box(0, height / 2, 0, width + 0.02f, height + 0.02f, 0.1f, 0.012f);
        if (!bow)
            return;
        pen.In(Ribbon).Ball(new(0, height + 0.045f, 0), 0.055f);
        pen.OnBothSides(half => half.In(Ribbon).At(new(0.12f, height + 0.075f, 0), new(0, 0, 18)).Hoop(default, Vector3.UnitZ, 0.085f, 0.034f));
    }
}
