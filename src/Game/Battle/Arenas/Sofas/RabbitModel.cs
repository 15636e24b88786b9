namespace Game.Battle.Arenas.Sofas;

/// <summary>Of plush, twenty metres high. It sits, and looks ahead.</summary>
sealed class RabbitModel : Model
{
    static readonly Paint Fur = new(0xF7A6B2, 0), Pale = new(0xFFF6E6, 0), Pink = new(0xFFE3DC, 0), Dark = new(0x3B2A2E, 0.4f), Bow = new(0xF2B630, 0);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Fur).Bolster(30, (new(0, 3.3f, 0), 3.5f), (new(0, 6, 0), 2.8f));
        pen.In(Pale).Bolster(22, (new(0, 3.4f, 1.1f), 2.7f), (new(0, 5.2f, 1), 2.1f));
        pen.In(Fur).Bolster(30, (new(-0.4f, 10.9f, 0.3f), 3.2f), (new(0.4f, 10.9f, 0.3f), 3.2f));
        pen.In(Dark).Blob(new(0, 10.9f, 3.75f), new(0.6f, 0.42f, 0.4f), fineness: 2, dents: 0);
        pen.In(Bow).Ball(new(0, 7.6f, 3), 0.75f, segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(18, (new(1.5f, 13.6f, 0), 1), (new(2.4f, 16.6f, -0.2f), 1.45f), (new(3.8f, 19.6f, 0), 0.95f));
            side.In(Pink).At(0, 0, 0.85f).Bolster(14, (new(1.7f, 14.4f, 0), 0.45f), (new(2.4f, 16.6f, -0.2f), 0.85f), (new(3.6f, 19.2f, 0), 0.45f));
            side.In(Pale).Blob(new(0.75f, 10.05f, 3.1f), new(0.95f, 0.8f, 0.7f), fineness: 2, dents: 0);
            side.In(Dark).Ball(new(1.45f, 11.8f, 3.05f), 0.5f, segments: 20);
            side.In(Pale).Ball(new(1.6f, 12, 3.48f), 0.17f, segments: 12);
            side.In(Bow).Blob(new(1.55f, 7.7f, 2.9f), new(1.25f, 0.95f, 0.45f), fineness: 3, dents: 0);
            side.In(Fur).Taper(1.35f, 1.2f, 16, new(2.4f, 7, 0.4f), new(4.4f, 5.8f, 1.2f), new(5.2f, 3.8f, 2.4f));
            side.In(Fur).Ball(new(5.2f, 3.6f, 2.5f), 1.35f);
            side.In(Fur).Blob(new(3.4f, 2.2f, 5), new(1.7f, 1.6f, 3.4f), fineness: 3, dents: 0);
            side.In(Pink).Blob(new(3.45f, 2.4f, 7.6f), new(1.05f, 1.1f, 1), fineness: 2, dents: 0);
        });
    }
}
