namespace Game.Battle.Chapters.E2;

// The garlands of the nursery: pennants along the side of a wall that players see. High walls always have one, over calm bricks.
sealed partial class NurseryModel
{
    static readonly uint[] Blues = [0x5B86B0, 0x5B86B0, 0x6A94BC, 0x4F79A4];
    static readonly Paint[] Festive = [.. from color in new uint[] { 0xE2574C, 0xF4C33F, 0x4FB6A0, 0xF1E6CC, 0x9A6FC4 } select new Paint(color, 0, glow: 0.35f)];

    static void DrawGarland(Pen pen, Vector3 wall, IReadOnlyList<Paint> pennants)
    {
        const float Swag = 6, Breadth = 1.4f;
        const int Flags = 4;
        var (sag, drop) = (0.14f * wall.Y, 0.55f * wall.Y);
        var count = Math.Max(1, (int)MathF.Round(wall.X / Swag));
        var length = wall.X / count;
        for (var swag = 0; swag < count; swag++)
        {
            var cord = pen.At(swag * length - wall.X / 2, wall.Y - 0.25f, -wall.Z / 2 - 0.06f);
            cord.In(new Paint(Seam, 0)).Tube(0.07f, [.. Enumerable.Range(0, 9).Select(i => Hang(i / 8f))]);
            for (var flag = 0; flag < Flags; flag++)
            {
                var (from, to) = (Hang((flag + 0.5f) / Flags - Breadth / length / 2), Hang((flag + 0.5f) / Flags + Breadth / length / 2));
                var cloth = cord.In(pennants[(swag * Flags + flag) % pennants.Count]);
                cloth.Triangle(cloth.Corner(from, -Vector3.UnitZ), cloth.Corner((from + to) / 2 - new Vector3(0, drop, 0), -Vector3.UnitZ), cloth.Corner(to, -Vector3.UnitZ));
            }
        }

        Vector3 Hang(float share) => new(share * length, -sag * 4 * share * (1 - share), 0);
    }
}
