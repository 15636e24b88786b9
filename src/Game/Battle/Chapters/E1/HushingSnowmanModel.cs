/*
 * Builds a snowman with a bucket on his head, a scarf, and a finger on his lips. Draw leaves the
 * lowest ball upright and leans all the rest back on the pen called body; head is turned once more
 * on top of that, and DrawFace fills it from the middle of the face. One raised arm is drawn on
 * body but its mitten on head, so these two pens have to be changed together.
 */
namespace Game.Battle.Chapters.E1;

/// <summary>As tall as a house beside a toy. He leans back, for one looks down on him.</summary>
sealed class HushingSnowmanModel : Model
{
    const float Large = 1.42f, Lean = 40;

    static readonly Paint Snow = new(0xFFFFFF, 0.05f, glow: 0.18f), Coal = new(0x24242C, 0.5f), Carrot = new(0xF58A2A, 0.2f), Bucket = new(0x2E9FE0, 0.4f), Rim = new(0x1F78B4, 0.4f),
        Scarf = new(0x2FA866, 0.02f), Wool = new(0x2E9FE0, 0.02f, glow: 0.1f), Stripe = new(0xFFF3D6, 0.02f), Stick = new(0x7A4E30, 0), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Blush = new(0xFF9E9E, 0.05f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0, 0.5f), turn: new(0, 180, 0), scale: Large);
        pen.In(Snow).Egg(new(0, 1.3f, 0), new(2, 1.75f, 2), segments: 44);
        var body = pen.At(new(0, 1.3f, 0), turn: new(-Lean, 0, 0));
        body.In(Snow).Egg(new(0, 2.1f, 0), new(1.5f, 1.4f, 1.45f), segments: 40);
        foreach (var (y, z) in new[] { (0.75f, 1.85f), (1.75f, 1.42f), (2.4f, 1.4f) })
            body.In(Coal).Ball(new(0, y, z), 0.18f, segments: 16);
        body.In(Stick).Tube(0.13f, new(-1.2f, 2.4f, 0.2f), new(-2.15f, 1.7f, 0.9f), new(-1.35f, 1.1f, 1.7f));
        body.In(Wool).Egg(new(-1.15f, 1, 1.8f), new(0.5f, 0.46f, 0.42f), segments: 24);
        // The arm ends at (0.95, 3.15, 1.75) on body. The mitten, at (0.42, -0.1, 1.75) on head,
        // comes to about (0.89, 3.1, 1.57) there after the turn of 16 degrees, and so covers the
        // end. Another turn would part them.
        body.In(Stick).Tube(0.13f, new(1.2f, 2.5f, 0.3f), new(2.15f, 2.2f, 1.3f), new(0.95f, 3.15f, 1.75f));
        var head = body.At(new(0, 3.2f, 0), turn: new(0, 16, 0));
        head.In(Scarf).Hoop(new(0, 0.05f, 0), Vector3.UnitY, 1.05f, 0.3f, segments: 40);
        // Nine boxes go down the chest around its middle, from -50 to 14 degrees. At a distance of
        // 1.48, a step of 8 degrees is about 0.21, less than their height of 0.24, so no gap opens
        // between them.
        for (var i = 0; i < 9; i++) // its end lies on his chest
            body.At(new(0, 2.1f, 0), turn: new(8 * i - 50, -34, 0)).In(i % 2 == 0 ? Scarf : Stripe).Box(0, 0, 1.48f, 0.66f, 0.24f, 0.2f, 0.04f);
        DrawFace(head.At(0, 1.1f, 0));
        head.In(Wool).Ball(new(0.42f, -0.1f, 1.75f), 0.46f, segments: 24);
        head.In(Wool).Bolster(16, (new(0.24f, 0.15f, 1.75f), 0.2f), (new(0.08f, 0.7f, 1.45f), 0.17f));
    }

    static void DrawFace(Pen pen)
    {
        pen.In(Snow).Egg(default, new(1.25f, 1.15f, 1.2f), segments: 44);
        pen.In(Carrot).Rod(new(0, 0.16f, 1.1f), new(0.15f, 0.3f, 2.2f), 0.24f, 0.05f, segments: 18);
        // The middle of the smile is left out, for the finger lies there: its tip at 0.7 on head
        // is -0.4 here, beside the coals at -0.34.
        foreach (var i in new[] { -3, -2, 2, 3 })
            pen.In(Coal).Ball(new(i * 0.19f, 0.035f * i * i - 0.48f, 1.1f - 0.03f * i * i), 0.1f, segments: 10);
        pen.OnBothSides(static side =>
        {
            side.In(Blush).Egg(new(0.8f, -0.1f, 0.86f), new(0.24f, 0.2f, 0.12f), segments: 18);
            side.In(Coal).Ball(new(0.45f, 0.4f, 0.98f), 0.27f, segments: 20);
            side.In(White).Ball(new(0.52f, 0.53f, 1.2f), 0.09f, segments: 10);
        });
        var bucket = pen.At(new(-0.05f, 0.85f, -0.1f), turn: new(-6, 0, 8));
        // The wide end is at the bottom, so the bucket stands upside down, and both hoops below
        // take their radius from this slope.
        bucket.In(Bucket).Lathe(40, (0, 0), (1.02f, 0), (0.78f, 1.35f), (0, 1.35f));
        bucket.In(Rim).Hoop(new(0, 0.05f, 0), Vector3.UnitY, 1.03f, 0.1f, segments: 40);
        bucket.In(Rim).Hoop(new(0, 1.3f, 0), Vector3.UnitY, 0.79f, 0.07f, segments: 32);
    }
}
