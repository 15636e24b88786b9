namespace Game.Battlefield.Belongings;

sealed class SpoonModel : Model
{
    static readonly Paint Wood = new(0xCF9F66, 0.1f), Dark = new(0xA87644, 0.05f), Pea = new(0x8FBF48, 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        var spoon = pen.At(new(0, 0.5f, 0), turn: new(0, 0, 5)).Shaded(static (place, wood) => wood * (0.88f + 0.2f * Noise.Smooth(new(place.X * 0.4f, place.Y * 4, place.Z * 5))));
        spoon.In(Wood).Taper(0.34f, 0.4f, 16, new(-7, 0, 0), new(-3, 0, 0), new(2, 0.05f, 0));
        spoon.In(Wood).Ball(new(-7, 0, 0), 0.38f);
        spoon.In(Wood).Blob(new(3.6f, 0.05f, 0), new(2, 0.5f, 1.35f), fineness: 3, dents: 0);
        spoon.In(Dark).Blob(new(3.7f, 0.32f, 0), new(1.6f, 0.27f, 1), fineness: 3, dents: 0);
        foreach (var (x, z) in new[] { (3, -0.25f), (4.1f, -0.42f), (3.8f, 0.55f) }) // that is a meal
            pen.In(Pea).Ball(new(x, 1.5f, z), 0.58f, segments: 24);
    }
}
