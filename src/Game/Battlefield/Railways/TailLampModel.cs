/*
 * Draws a crossbar with two glowing lamps and a flag on a pole, all measured from one pen set up
 * and back.
 */
namespace Game.Battlefield.Railways;

/// <summary>A red lamp and a flag: here the train ends.</summary>
sealed class TailLampModel : Model
{
    static readonly Paint Iron = new(0x30343B, 0.3f), Red = new(0xFF4A32, 0.4f, glow: 1), Flag = new(0xE8B23E, 0.1f, sway: 0.08f);

    protected override void Draw(Pen pen)
    {
        var tail = pen.At(0, 0.62f, -1.02f);
        tail.In(Iron).Box(0, 0, 0, 1.2f, 0.14f, 0.16f, 0.03f);
        foreach (var side in new[] { -0.44f, 0.44f })
            tail.In(Red).Ball(new(side, 0.16f, -0.04f), 0.13f);
        tail.In(Iron).Rod(default, new(0, 1.1f, -0.1f), 0.035f);
        // Two corners lie at the pole and one 0.75 back, which makes a pennant.
        tail.In(Flag).Slab(0.01f, (0.02f, 1.05f, -0.1f), (0.02f, 0.65f, -0.07f), (0.02f, 0.85f, -0.75f));
    }
}
