using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

// The high walls of the nursery: calm bricks, and a garland of pennants along the side that players see.
sealed partial class NurseryModel
{
    static readonly uint[] Blues = [0x5B86B0, 0x5B86B0, 0x6A94BC, 0x4F79A4], Pennants = [0xE2574C, 0xF4C33F, 0x4FB6A0, 0xF1E6CC, 0x9A6FC4];

    static void DrawFestiveWall(Pen pen, Thing thing)
    {
        const float Swag = 6, Sag = 0.55f, Breadth = 1.4f;
        const int Flags = 4;
        pen.BrickWall(thing.Size, thing.Seed, Blues);
        var count = Math.Max(1, (int)MathF.Round(thing.Size.X / Swag));
        var length = thing.Size.X / count;
        for (var swag = 0; swag < count; swag++)
        {
            var cord = pen.At(swag * length - thing.Size.X / 2, thing.Size.Y - 0.25f, -thing.Size.Z / 2 - 0.06f);
            cord.In(new Paint(Seam, 0)).Tube(0.07f, [.. Enumerable.Range(0, 9).Select(i => Hang(i / 8f))]);
            for (var flag = 0; flag < Flags; flag++)
            {
                var (from, to) = (Hang((flag + 0.5f) / Flags - Breadth / length / 2), Hang((flag + 0.5f) / Flags + Breadth / length / 2));
                var cloth = cord.In(new Paint(Pennants[(swag * Flags + flag) % Pennants.Length], 0, glow: 0.35f));
                cloth.Triangle(cloth.Corner(from, -Vector3.UnitZ), cloth.Corner((from + to) / 2 - new Vector3(0, 2.2f, 0), -Vector3.UnitZ), cloth.Corner(to, -Vector3.UnitZ));
            }
        }

        Vector3 Hang(float share) => new(share * length, -Sag * 4 * share * (1 - share), 0);
    }
}
