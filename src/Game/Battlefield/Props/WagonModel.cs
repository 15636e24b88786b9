/*
 * Draws the cart with two pens: the body and its load go through one that is raised and tilted by
 * 13 degrees, while the wheels and the spilt apples are placed from the ground. Wheel draws a
 * wheel lying flat, and the pen it is given decides how that one stands. Wagon gives its Obstacle
 * a size of its own, which does not follow changes here.
 */
namespace Game.Battlefield.Props;

/// <summary>A hand-cart that has lost a wheel, with sacks and a barrel of apples.</summary>
public sealed class WagonModel : Model
{
    static readonly Paint Frame = new(0x9C6537, 0.08f), Iron = new(0x5A6068, 0.4f), Apple = new(0xD8392B, 0.4f), Sack = new(0xE6D3A6, 0.02f);
    static readonly Paint[] Boards = [new(0xC48A54, 0.06f), new(0xB57C48, 0.06f), new(0xD29A62, 0.06f)];

    protected override void Draw(Pen pen)
    {
        var cart = pen.At(new(0, 0.62f, 0), turn: new(0, 0, -13)); // it leans to where the wheel is gone
        for (var i = 0; i < 5; i++)
            cart.In(Boards[i % 3]).Box((i - 2) * 0.29f, 0, 0, 0.27f, 0.09f, 2.3f, 0.02f);
        // The side is an x for side boards and shafts, but a z for the boards at both ends.
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 2; i++)
                cart.In(Boards[(i + 1) % 3]).Box(side * 0.75f, 0.2f + i * 0.23f, 0, 0.07f, 0.2f, 2.3f, 0.02f);
            cart.In(Frame).Box(side * 0.3f, -0.02f, 1.75f, 0.09f, 0.09f, 1.3f, 0.02f);
            cart.In(Boards[1]).Box(0, 0.3f, side * 1.13f, 1.45f, 0.4f, 0.07f, 0.02f);
        }
        // Ninety degrees set it upright; the 13 of the cart are taken off so that its axle follows
        // the lean.
        Wheel(pen.At(new(-0.98f, 0.55f, -0.2f), turn: new(0, 0, 90 - 13)));
        Wheel(pen.At(new(1.55f, 0.08f, -0.7f), turn: new(4, 0, 3)));
        for (var i = 0; i < 3; i++)
            cart.In(Sack).Blob(new(-0.35f + 0.05f * i, 0.28f, -0.75f + i * 0.55f), new(0.32f, 0.27f, 0.27f), dents: 0.15f, seed: i);
        cart.In(Frame).Lathe(16, (0, 0.05f), (0.24f, 0.05f), (0.3f, 0.3f), (0.26f, 0.55f), (0.22f, 0.52f), (0, 0.5f));
        for (var i = 0; i < 7; i++)
        {
            // Steps of 2.4 radians, about 137 degrees, scatter the apples without rows. In the
            // barrel the first has its offset multiplied by 0 and lies in the middle.
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            cart.In(Apple).Ball(new(sine * 0.13f * (i > 0 ? 1 : 0), 0.56f, cosine * 0.13f * (i > 0 ? 1 : 0)), 0.075f, segments: 10);
            pen.In(Apple).Ball(new(1 + 0.25f * sine + 0.1f * i, 0.075f, 0.5f + 0.5f * cosine), 0.075f, segments: 10);
        }
    }

    /// <summary>It turns about y, and is a metre high.</summary>
    static void Wheel(Pen pen)
    {
        const float Radius = 0.52f;
        pen.In(Frame).Hoop(default, Vector3.UnitY, Radius, 0.06f, segments: 22);
        pen.In(Iron).Hoop(default, Vector3.UnitY, Radius + 0.06f, 0.025f, segments: 22);
        pen.In(Frame).Disc(new(0, -0.08f, 0), Vector3.UnitY, 0.12f, 0.16f);
        // Each rod goes from rim to rim, so four of them over half a turn make eight spokes.
        for (var i = 0; i < 4; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * i / 4);
            pen.In(Boards[i % 3]).Rod(new(sine * Radius, 0, cosine * Radius), new(-sine * Radius, 0, -cosine * Radius), 0.035f, segments: 6);
        }
    }
}
