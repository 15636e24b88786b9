/*
 * Draws a brick wall and hangs pennants along its side towards negative z. DrawThing chooses the
 * bricks and pennants that go together, and DrawFestiveWall passes the wall's size on, from which
 * the garland takes its measures.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

// The walls of the nursery. High ones are festive: they have calm bricks, and a garland of pennants along the side that players see.
sealed partial class NurseryModel
{
    static readonly uint[] Motley = [0xD9A23E, 0x4F9C93, 0x8A74AE, 0xE6DCC6, 0xD0713F], Rosy = [0xFFC4D2, 0xFFC4D2, 0xFFCEDA, 0xFFBACA], Lilac = [0xA48FD0];
    static readonly Paint[] Golden = [new(0xFFF6E0, 0, glow: 0.85f), new(0xFFB636, 0, glow: 0.85f)];
    static readonly Paint[] Candy = [new(0xFFF6E0, 0, glow: 0.7f), new(0xFFC640, 0, glow: 0.7f), new(0xA884E0, 0, glow: 0.7f)];

    static void DrawFestiveWall(Pen pen, Thing thing, uint[] bricks, Paint[] pennants)
    {
        pen.BrickWall(thing.Size, thing.Seed, bricks);
        DrawGarland(pen, thing.Size, pennants);
    }

    static void DrawGarland(Pen pen, Vector3 wall, Paint[] pennants)
    {
        const float Swag = 6, Breadth = 1.4f;
        const int Flags = 4;
        var (sag, drop) = (0.14f * wall.Y, 0.55f * wall.Y);
        // Whole swags are stretched or squeezed to fill the wall: 16 metres give three of 5.33. A
        // wall too short for one still gets one, or the length would be divided by zero.
        var count = Math.Max(1, (int)MathF.Round(wall.X / Swag));
        var length = wall.X / count;
        for (var swag = 0; swag < count; swag++)
        {
            var cord = pen.At(swag * length - wall.X / 2, wall.Y - 0.25f, -wall.Z / 2 - 0.06f);
            cord.In(new Paint(Seam, 0)).Tube(0.07f, [.. Enumerable.Range(0, 9).Select(i => Hang(i / 8f))]);
            for (var flag = 0; flag < Flags; flag++)
            {
                var (from, to) = (Hang((flag + 0.5f) / Flags - Breadth / length / 2), Hang((flag + 0.5f) / Flags + Breadth / length / 2));
                // Colours run on from swag to swag: with three paints, the second swag begins with
                // index 1.
                var cloth = cord.In(pennants[(swag * Flags + flag) % pennants.Length]);
                cloth.Triangle(cloth.Corner(from, -Vector3.UnitZ), cloth.Corner((from + to) / 2 - new Vector3(0, drop, 0), -Vector3.UnitZ), cloth.Corner(to, -Vector3.UnitZ));
            }
        }

        // A parabola that is 0 at both ends, so that neighbouring swags meet, and lowest at -sag
        // in the middle.
        Vector3 Hang(float share) => new(share * length, -sag * 4 * share * (1 - share), 0);
    }
}
