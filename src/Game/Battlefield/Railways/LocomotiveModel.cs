/*
 * Turns the boiler around a level axis from Rear to Front, and places door, lamp, funnel and
 * cowcatcher by its axis, radius and front end, so they follow when those change. Only the
 * funnel's place along the boiler is a number of its own, which has to stay between both ends.
 */
namespace Game.Battlefield.Railways;

/// <summary>What makes a tank the engine of a train: a boiler before its bow, with a funnel and a cowcatcher. It hangs on the hull.</summary>
sealed class LocomotiveModel : Model
{
    /// <summary>Where the boiler begins and ends before the middle of the tank, in metres.</summary>
    public const float Rear = 1.1f, Front = 2.05f;

    /// <summary>
    /// Axis is a height, but Funnel is a z, like Rear and Front.
    /// </summary>
    const float Radius = 0.5f, Axis = 0.62f, Funnel = 1.78f;

    static readonly Paint Boiler = new(0x2F4A45, 0.35f), Brass = new(0xE8B23E, 0.6f), Red = new(0xC8352B, 0.3f), Cream = new(0xF6E7C8, 0.2f), Iron = new(0x30343B, 0.3f),
        Lamp = new(0xFFF2B8, 0.4f, glow: 0.9f);

    protected override void Draw(Pen pen)
    {
        var boiler = pen.Along(new(0, Axis, Rear), Vector3.UnitZ);
        boiler.In(Boiler).Lathe(26, (0, 0), (Radius, 0), (Radius, Front - Rear - 0.1f), (Radius - 0.07f, Front - Rear), (0, Front - Rear));
        foreach (var band in new[] { 0.1f, 0.46f, 0.8f })
            boiler.In(Brass).Hoop(new(0, band, 0), Vector3.UnitY, Radius, 0.03f, segments: 28);
        var door = pen.At(0, Axis, Front);
        door.In(Red).Disc(default, Vector3.UnitZ, 0.36f, 0.06f, segments: 22);
        door.In(Lamp).Ball(new(0, 0.02f, 0.08f), 0.13f);
        door.In(Brass).Hoop(new(0, 0.02f, 0.08f), Vector3.UnitZ, 0.14f, 0.03f);
        // It starts 0.04 below the top of the boiler, which has curved down by 0.023 at the
        // funnel's radius of 0.15: otherwise a gap would show. The last two points lead down
        // inside and hollow out the mouth.
        pen.At(0, Axis + Radius - 0.04f, Funnel).In(Iron).Lathe(20, (0.15f, 0), (0.15f, 0.34f), (0.27f, 0.58f), (0.27f, 0.64f), (0.18f, 0.62f), (0, 0.5f));
        pen.In(Brass).Hoop(new(0, Axis + Radius + 0.56f, Funnel), Vector3.UnitY, 0.27f, 0.035f, segments: 22);
        pen.In(Brass).Dome(new(0, Axis + Radius - 0.06f, Rear + 0.3f), 0.18f);
        // This is 0.02 above the mouth. Crossing finds marks like this through Part by their
        // names, so renaming one can break its users.
        pen.Mark("funnel", new(0, Axis + Radius + 0.62f, Funnel));
        const int Ribs = 7;
        for (var rib = 0; rib < Ribs; rib++)
        {
            // From -3 to 3: the middle rib reaches farthest ahead, to z 2.67, and the outer ones
            // only to 2.4, which makes a wedge.
            var side = rib - (Ribs - 1) / 2f;
            pen.In(rib % 2 == 0 ? Red : Cream).Rod(new(side * 0.15f, 0.42f, Front - 0.15f), new(side * 0.26f, 0.08f, Front + 0.62f - 0.09f * MathF.Abs(side)), 0.055f, segments: 7);
        }
        pen.In(Red).Box(0, 0.4f, Front - 0.2f, 1.36f, 0.16f, 0.16f);
        pen.In(Red).Tube(0.06f, new(-0.86f, 0.1f, Front + 0.28f), new(0, 0.1f, Front + 0.64f), new(0.86f, 0.1f, Front + 0.28f));
    }
}
