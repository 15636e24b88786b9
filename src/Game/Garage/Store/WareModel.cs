namespace Game.Garage.Store;

/// <summary>What is sold elsewhere in the house, to look at: jars of sweets and tanks in their boxes take turns. Its front looks ahead.</summary>
/// <param name="number">From 0, below <see cref="Count"/>.</param>
sealed class WareModel(int number) : Model
{
    public const int Count = 6;

    /// <summary>In which all that stands on shelves is baked.</summary>
    public static readonly Baking Light = Baking.Toy with { Zenith = 0, Reach = 0.4f, IsOnGround = false };

    static readonly Paint Glass = new(0xDCEBEA, 0.5f), Lid = new(0xD9A441, 0.45f), Label = new(0xFFF6DF, 0), Track = new(0x3A3A46, 0.1f);
    static readonly uint[][] Sweets = [[0xE8624A, 0xF6C945, 0x5B9C72], [0xF2A0B0, 0xFFF1D6, 0xC9628A], [0x4A8FD0, 0x9AD0E8, 0x3A62A8]];
    static readonly (uint Box, uint Tank)[] Tanks = [(0xF0B93A, 0x2F6FC8), (0x3E9AA0, 0xE8823A), (0x7A5BC0, 0x5CB060)];

    protected override Baking Baking => Light;

    protected override void Draw(Pen pen) => Draw(pen.At(default, turn: new(0, 180, 0)), number);

    /// <param name="pen">Its front looks back.</param>
    public static void Draw(Pen pen, int number)
    {
        if (number % 2 == 0)
            DrawJar(pen, Sweets[number / 2]);
        else
            DrawBoxed(pen, Tanks[number / 2]);
    }

    /// <summary>Full to the lid. One sees only what lies at the glass.</summary>
    static void DrawJar(Pen pen, uint[] sweets)
    {
        const int Rows = 5, Around = 7;
        pen.In(Glass).Lathe(20, (0, 0), (0.22f, 0), (0.23f, 0.04f));
        pen.In(new Paint(Color.Hex(sweets[0]) * 0.5f, 0)).Rod(new(0, 0.03f, 0), new(0, 0.6f, 0), 0.15f, segments: 12);
        for (var i = 0; i < Rows * Around; i++)
        {
            var (row, angle) = (i / Around, -MathF.PI * (i % Around + 0.5f * (i / Around % 2)) / (Around - 0.5f));
            pen.In(new Paint(sweets[i * 5 % 7 % sweets.Length], 0.45f)).Ball(new(0.17f * MathF.Cos(angle), 0.08f + row * 0.115f, 0.17f * MathF.Sin(angle)), 0.066f, segments: 8);
        }
        pen.In(Glass).Lathe(20, (0.23f, 0.62f), (0.2f, 0.67f), (0.18f, 0.68f));
        pen.In(Lid).Lathe(20, (0.2f, 0.66f), (0.21f, 0.68f), (0.21f, 0.76f), (0.18f, 0.78f), (0, 0.78f));
    }

    /// <summary>New, behind a window in the cardboard.</summary>
    static void DrawBoxed(Pen pen, (uint Box, uint Tank) look)
    {
        const float Wide = 0.78f, High = 0.74f, Deep = 0.3f, Edge = 0.07f;
        var card = new Paint(look.Box, 0.08f);
        pen.In(card with { Color = card.Color * 0.55f }).Box(0, High / 2, Deep / 2, Wide, High, 0.02f, 0);
        foreach (var side in new[] { -1, 1 })
            pen.In(card).Box(side * (Wide - Edge) / 2, High / 2, 0, Edge, High, Deep, 0.01f);
        pen.In(card).Box(0, Edge / 2, 0, Wide, Edge, Deep, 0.01f);
        pen.In(card).Box(0, High - 0.11f, 0, Wide, 0.22f, Deep, 0.01f);
        pen.In(Label).Box(0, High - 0.11f, -Deep / 2, Wide - 0.2f, 0.07f, 0.01f, 0);
        var tank = pen.At(new(0, Edge, 0.02f), turn: new(0, 28, 0));
        var tin = new Paint(look.Tank, 0.3f);
        foreach (var side in new[] { -1, 1 })
            tank.In(Track).Box(0, 0.07f, side * 0.11f, 0.44f, 0.13f, 0.07f, 0.04f);
        tank.In(tin).Box(0, 0.14f, 0, 0.38f, 0.11f, 0.2f, 0.03f);
        tank.In(tin).Dome(new(0.02f, 0.19f, 0), 0.1f, segments: 12);
        tank.In(tin).Rod(new(-0.05f, 0.23f, 0), new(-0.27f, 0.24f, 0), 0.025f, segments: 8);
    }
}
