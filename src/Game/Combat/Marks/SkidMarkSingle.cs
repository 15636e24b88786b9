namespace Game.Combat.Marks;

/// <summary>A strip of prints that one track has left. It fades from its first print on, whether more are laid or not, and goes back to its pool.</summary>
public sealed class SkidMarkSingle : VComponent
{
    const int MAX_MARKS = 50;

    /// <summary>Metres between two prints: nearer ones are not worth it, and nobody drives farther at once.</summary>
    const float MIN_DISTANCE = 0.5f, MAX_DISTANCE = 1.5f;

    /// <summary>Seconds after which a pause ends the strip.</summary>
    const float LongestPause = 1;

    /// <summary>Seconds until the first print fades, from there to the next one, and until one has faded.</summary>
    const float timeToStartDismiss = 3, everyDotDismiss = 0.2f, dismissDuration = 2;

    /// <summary>Prints laid, with those that are not shown any more.</summary>
    int markIndex;

    float tPass;
    double lastLaid;

    /// <summary>The mark has faded, and can be used again.</summary>
    public event Action? onMarkerBackToPool;

    public required GroundBand band { get; init; }

    /// <summary>Whether there is anything to be seen; one print alone is nothing.</summary>
    public bool IsLaid => markIndex > 1;

    /// <summary>Begins a new strip.</summary>
    /// <param name="origionWidth">Metres.</param>
    public void Init(float origionWidth)
    {
        (markIndex, tPass) = (0, 0);
        band.Points.Clear();
        band.Width = origionWidth;
    }

    /// <summary>Goes on to a point of the ground.</summary>
    /// <param name="intensity">How soft the ground is, from 0 to 1.</param>
    /// <returns>False if the point does not belong to this strip any more.</returns>
    public bool AddSkidMark(Vector3 pos, Vector3 normal, float intensity)
    {
        var points = band.Points;
        var way = markIndex > 0 ? pos - points[^1].Place : default;
        if (markIndex > 0 && way.Length() < MIN_DISTANCE)
            return true;
        if (IsLaid && (way.Length() > MAX_DISTANCE || Time.Now - lastLaid > LongestPause))
            return false;
        if (!IsLaid && way.Length() > MAX_DISTANCE)
            Init(band.Width);
        var side = Vector3.Cross(way, normal).Normalised();
        if (markIndex == 1)
            points[0] = points[0] with { Side = side };
        if (points.Count == MAX_MARKS)
            points.RemoveAt(0);
        points.Add(new(pos, side, markIndex == 0 ? 0 : points[^1].Along + way.Length(), intensity));
        markIndex++;
        lastLaid = Time.Now;
        return true;
    }

    /// <summary>How much is left of a print, from 1 to 0.</summary>
    /// <param name="x">Seconds since the first print began to fade.</param>
    public static float GetIntensity(float x, int index) => Math.Clamp(1 - (x - everyDotDismiss * index) / dismissDuration, 0, 1);

    protected override void OnUpdate()
    {
        if (!IsLaid)
            return;
        tPass += Time.Delta;
        var time = tPass - timeToStartDismiss;
        if (time <= 0)
            return;
        var points = band.Points;
        for (var i = 0; i < points.Count; i++)
            points[i] = points[i] with { Strength = Math.Min(points[i].Strength, GetIntensity(time, markIndex - points.Count + i)) };
        if (GetIntensity(time, markIndex - 1) > 0)
            return;
        Object.SetActive(false);
        onMarkerBackToPool?.Invoke();
    }
}
