/*
 * Draws the snowman from the ground up, with its face, buttons and scarf end towards negative Z.
 * The balls reach into each other, so a changed height or radius can open a gap.
 */
namespace Game.Battlefield.Props;

/// <summary>Three balls of snow, a carrot, and a bucket for a hat.</summary>
public sealed class SnowmanModel : Model
{
    static readonly Paint Snow = new(0xF4F8FC, 0.05f), Coal = new(0x2A2A30, 0.3f), Carrot = new(0xF08A2E, 0.2f), Bucket = new(0x2E9FE0, 0.4f),
        Scarf = new(0xD8392B, 0.02f), Stick = new(0x7A4E30, 0);

    protected override void Draw(Pen pen)
    {
        // This ball reaches up to 1.02, and the next one begins at 0.78.
        pen.In(Snow).Blob(new(0, 0.48f, 0), new(0.62f, 0.54f, 0.62f), dents: 0.06f, seed: 1);
        pen.In(Snow).Blob(new(0, 1.18f, 0), new(0.45f, 0.4f, 0.45f), dents: 0.06f, seed: 2);
        pen.In(Snow).Blob(new(0, 1.72f, 0), new(0.32f, 0.3f, 0.32f), dents: 0.05f, seed: 3);
        pen.In(Scarf).Hoop(new(0, 1.47f, 0), Vector3.UnitY, 0.28f, 0.08f);
        pen.In(Scarf).Box(0.16f, 1.26f, -0.4f, 0.15f, 0.42f, 0.06f, 0.02f);
        pen.In(Carrot).Rod(new(0, 1.72f, -0.28f), new(0.03f, 1.7f, -0.66f), 0.06f, 0.01f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Coal).Ball(new(side * 0.12f, 1.82f, -0.27f), 0.045f, segments: 8);
            pen.In(Stick).Rod(new(side * 0.38f, 1.25f, 0), new(side * 0.95f, 1.55f, -0.1f), 0.03f, 0.018f, 6);
        }
        // The buttons sit at heights 1.0, 1.17 and 1.34, each 0.01 further back than the one
        // below.
        for (var i = 0; i < 3; i++)
            pen.In(Coal).Ball(new(0, 1.0f + i * 0.17f, -0.43f + 0.01f * i), 0.045f, segments: 8);
        // The profile starts and ends at radius 0, which closes the bucket at both ends. It begins
        // at 1.95, below the top of the head at 2.02.
        pen.At(new(0.03f, 1.95f, 0), turn: new(0, 0, -9)).In(Bucket).Lathe(16, (0, 0), (0.29f, 0), (0.22f, 0.34f), (0, 0.34f));
    }
}
