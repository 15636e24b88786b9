namespace Game.Battlefield.Belongings;

sealed class EggCupModel : Model
{
    static readonly Paint Glaze = new(0xEDBB3A, 0.5f), Inside = new(0xF8EBCB, 0.4f), Rim = new(0xF8F1E2, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1 };

    protected override void Draw(Pen pen)
    {
        pen.In(Glaze).Lathe(36, (1.45f, 0), (1.5f, 0.15f), (1.2f, 0.4f), (0.6f, 0.8f), (0.5f, 1.3f), (0.8f, 1.8f), (1.4f, 2.4f), (1.7f, 3.2f), (1.75f, 3.9f));
        pen.In(Rim).Hoop(new(0, 3.95f, 0), Vector3.UnitY, 1.68f, 0.11f, segments: 36);
        pen.In(Inside).Lathe(36, (1.6f, 3.95f), (1.5f, 3.2f), (1.1f, 2.5f), (0, 2.2f));
    }
}
