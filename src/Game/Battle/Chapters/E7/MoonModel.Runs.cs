namespace Game.Battle.Chapters.E7;

// What mice have dug from one hole to the next, and what one sees of it above.
sealed partial class MoonModel
{
    /// <summary>Whether the holes hang together: the cheese has risen above the runs.</summary>
    public bool HasRuns { get; init; }

    /// <summary>Across a run, in metres: the middle is light, and a shade lies beside it on the right.</summary>
    static readonly (float Aside, float Light)[] Mound = [(-1.15f, 1), (-0.9f, 0.86f), (-0.45f, 1.28f), (0.15f, 1.16f), (0.75f, 0.74f), (1.15f, 1)];

    /// <summary>All round the moon.</summary>
    void DrawRuns(Pen pen)
    {
        Vector3[] holes = [.. from cell in Map.CellsOf('h') let place = Map.FloorOf(cell.X, cell.Z) orderby MathF.Atan2(place.Z, place.X) select place];
        for (var i = 0; i < holes.Length; i++)
            DrawRun(pen, holes[i], holes[(i + 1) % holes.Length]);
    }

    void DrawRun(Pen pen, Vector3 from, Vector3 to)
    {
        const float Step = 0.5f, Bend = 0.7f, Height = 0.014f;
        var steps = (int)(Vector3.Distance(from, to) / Step);
        var aside = Vector3.Cross(Vector3.UnitY, (to - from).Normalised());
        int[]? last = null;
        for (var step = 0; step <= steps; step++)
        {
            var middle = Vector3.Lerp(from, to, (float)step / steps) + aside * (Bend * MathF.Sin(MathF.Tau * step / steps));
            int[] next = [.. from line in Mound
                let place = middle + aside * (line.Aside * (0.9f + 0.25f * Noise.Smooth(middle * 1.3f))) + new Vector3(0, Height, 0)
                select pen.In(new Paint(Cast(Cheese, place) * line.Light, 0.08f)).Corner(place, Vector3.UnitY)];
            for (var i = 0; last != null && i + 1 < next.Length; i++)
                pen.Quad(last[i], last[i + 1], next[i + 1], next[i]);
            last = next;
        }
    }
}
