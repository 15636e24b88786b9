namespace Game.Battlefield.Railways;

/// <summary>Planks between the rails, and on each side of them a post with a cross, two lamps and an arm that comes down.</summary>
sealed class CrossingModel : Model
{
    /// <summary>Half the width of the road, and how far from the rails the arms are, in metres.</summary>
    public const float Half = 1.9f, Before = 2.6f;

    /// <summary>The parts that move and shine.</summary>
    public static readonly string[] Arms = ["south arm", "north arm"], Lamps = ["south lamps", "north lamps"];

    static readonly Paint Red = new(0xE0392B, 0.3f), White = new(0xFFF6E4, 0.25f), Post = new(0x4B4F57, 0.3f), Yellow = new(0xF0B93A, 0.25f);
    static readonly Paint[] Planks = [new(0xC48A54, 0.06f), new(0xB57C48, 0.06f), new(0xD29A62, 0.06f)];

    protected override void Draw(Pen pen)
    {
        float[] rows = [-1.15f, -0.86f, -0.3f, 0, 0.3f, 0.86f, 1.15f];
        for (var i = 0; i < rows.Length; i++)
            pen.In(Planks[i % 3]).Box(0, 0.07f, rows[i], 2 * Half, 0.14f, 0.26f, 0.02f);
        for (var i = 0; i < 2; i++)
        {
            var side = pen.At(default, turn: new(0, i * 180, 0));
            for (var stripe = 0; stripe < 5; stripe++)
                side.In(Yellow).Box((stripe - 2) * 0.8f, 0.012f, -Before + 0.55f, 0.42f, 0.024f, 0.3f, 0);
            var post = side.At(-Half - 0.9f, 0, -Before);
            post.In(Post).Lathe(12, (0.3f, 0), (0.3f, 0.14f), (0.09f, 0.2f), (0.08f, 2.1f), (0, 2.14f));
            foreach (var turn in new[] { -38, 38 })
                post.At(new(0, 2.05f, -0.02f), turn: new(50, 0, turn)).In(White).Box(0, 0, 0, 1.15f, 0.07f, 0.22f, 0.02f);
            post.In(Post).Box(0, 1.45f, -0.06f, 0.86f, 0.3f, 0.12f, 0.04f);
            post.Mark(Lamps[i], new(0, 1.5f, -0.14f));
            var arm = post.Piece(Arms[i], at: new(0.05f, 0.85f, 0));
            for (var part = 0; part < 5; part++)
                arm.In(part % 2 == 0 ? Red : White).Box(0.25f + part * 0.4f, 0, 0, 0.4f, 0.15f, 0.12f, 0.02f);
            arm.In(Post).Box(-0.15f, 0, 0, 0.4f, 0.26f, 0.18f, 0.04f);
        }
    }
}
