namespace Game.Battlefield.Belongings;

/// <summary>Somebody has begun his breakfast, and gone.</summary>
sealed class EggCupModel : Model
{
    static readonly Paint Glaze = new(0xEDBB3A, 0.5f), Rim = new(0xF8F1E2, 0.5f), Shell = new(0xFFEFD8, 0.2f), White = new(0xFFFAF0, 0.25f), Yolk = new(0xF9A825, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        pen.In(Glaze).Lathe(52, (1.45f, 0), (1.5f, 0.15f), (1.2f, 0.4f), (0.6f, 0.8f), (0.5f, 1.3f), (0.8f, 1.8f), (1.4f, 2.4f), (1.7f, 3.2f), (1.75f, 3.9f));
        pen.In(Rim).Hoop(new(0, 3.95f, 0), Vector3.UnitY, 1.68f, 0.11f, segments: 52);
        pen.In(Shell).Lathe(52, (1.58f, 3.9f), (1.56f, 4.3f), (1.46f, 4.8f), (1.34f, 5.1f));
        pen.In(White).Lathe(52, (1.34f, 5.1f), (1.18f, 5.08f), (0.9f, 4.88f));
        pen.In(Yolk).Lathe(44, (0.95f, 4.86f), (0.7f, 5.02f), (0, 5.1f));
    }
}
