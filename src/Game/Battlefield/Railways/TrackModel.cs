/*
 * Draws sleepers, both rails and clips by walking along the Track in metres. On gives a pen that
 * is turned along the track, for what lies across it; Beside gives the points between which the
 * rails run.
 */
namespace Game.Battlefield.Railways;

/// <summary>Tin rails on painted sleepers, as they lie in the box: pressed together, piece by piece.</summary>
sealed class TrackModel(Track track) : Model
{
    /// <summary>Metres.</summary>
    const float Gauge = 1.15f, SleeperPitch = 0.9f, PieceLength = 6;

    static readonly Paint Tin = new(0xC9D2DA, 0.55f), Clip = new(0x4B4F57, 0.3f);
    static readonly Paint[] Sleepers = [new(0x7B4A33, 0.05f), new(0x6C3F2C, 0.05f), new(0x87543B, 0.05f)];

    protected override void Draw(Pen pen)
    {
        for (var (i, at) = (0, 0f); at < track.Length; i++, at += SleeperPitch)
            On(pen, at).In(Sleepers[i % 3]).Box(0, 0.04f, 0, Gauge + 0.75f, 0.08f, 0.34f, 0.02f);
        // Rounded down and then spread over the whole length, so no short piece is left: 100 m
        // give 133 pieces of about 0.752 m.
        var count = (int)(track.Length / 0.75f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < count; i++)
            {
                var (from, to) = (track.Length * i / count, track.Length * (i + 1) / count);
                Rail(Beside(from, side), Beside(to, side));
            }
        // Stopping a metre early keeps the last clip of a closed track from crowding the first.
        for (var at = 0f; at < track.Length - 1; at += PieceLength)
            On(pen, at).In(Clip).Box(0, 0.1f, 0, Gauge + 0.3f, 0.05f, 0.14f, 0.01f);

        // Each piece is straight, and 0.03 longer than its chord to cover the joints in bends.
        void Rail(Vector3 from, Vector3 to) => pen.At((from + to) / 2, turn: new(0, Space.Angle(Vector3.UnitZ, to - from, Vector3.UnitY), 0))
            .In(Tin).Box(0, 0.12f, 0, 0.13f, 0.1f, Vector3.Distance(from, to) + 0.03f, 0.02f);
    }

    Vector3 Beside(float metres, int side) => track.At(metres) + Vector3.Cross(Vector3.UnitY, track.WayAt(metres)) * (side * Gauge / 2);

    /// <summary>A pen on the track that looks along it.</summary>
    Pen On(Pen pen, float metres) => pen.At(track.At(metres), turn: new(0, Space.Angle(Vector3.UnitZ, track.WayAt(metres), Vector3.UnitY), 0));
}
