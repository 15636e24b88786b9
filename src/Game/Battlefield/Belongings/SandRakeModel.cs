namespace Game.Battlefield.Belongings;

sealed class SandRakeModel : Model
{
    static readonly Paint Green = new(0x3F9A62, 0.35f), Wood = new(0xD2A468, 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Rod(new(0, 0.34f, -4), new(0, 0.42f, 2.6f), 0.3f, segments: 16);
        pen.In(Wood).Ball(new(0, 0.34f, -4), 0.38f);
        pen.In(Green).Rod(new(0, 0.42f, 1.7f), new(0, 0.45f, 3), 0.42f, segments: 16);
        pen.In(Green).Box(0, 0.35f, 3.2f, 4.4f, 0.6f, 0.55f, 0.12f);
        for (var i = -3; i <= 3; i++)
            pen.In(Green).Box(i * 0.64f, 1.2f, 3.2f, 0.34f, 1.5f, 0.36f, 0.08f, topWidth: 0.6f, topDepth: 0.6f);
    }
}
