namespace Engine.Effects;

/// <summary>The way that something has gone, for as long as it can be seen.</summary>
abstract class Wake(Component maker) : Trace(maker)
{
    /// <summary>Metres between two points.</summary>
    const float Spacing = 0.5f;

    readonly List<Point> points = []; // the last one moves along with the maker
    bool isBroken = true;

    /// <summary>Seconds until a point of the way has faded.</summary>
    public float Seconds { get; set; } = 1;

    /// <summary>The next point begins a new line.</summary>
    public void Break() => isBroken = true;

    public override void Clear()
    {
        points.Clear();
        isBroken = true;
    }

    /// <summary>Goes on to a place.</summary>
    /// <param name="axis">A direction that the drawing needs there.</param>
    public void Extend(Vector3 place, Vector3 axis)
    {
        Show();
        DropFaded();
        if (isBroken || points.Count == 0)
            points.Add(new(place, axis, 0, Time.Now, true));
        else if (Vector3.Distance(points[^2].Place, place) < Spacing)
            points.RemoveAt(points.Count - 1);
        var last = points[^1];
        points.Add(new(place, axis, last.Along + Vector3.Distance(last.Place, place), Time.Now, false));
        isBroken = false;
    }

    protected abstract void DrawLink(EffectBatch batch, in Point from, in Point to);

    /// <summary>Falls from 1 to 0 while the point fades.</summary>
    protected float LeftOf(in Point point) => Math.Clamp(1 - (float)(Time.Now - point.Born) / Seconds, 0, 1);

    protected sealed override bool Draw(EffectBatch batch)
    {
        DropFaded();
        for (var i = 1; i < points.Count; i++)
            if (!points[i].IsStart)
                DrawLink(batch, points[i - 1], points[i]);
        return points.Count > 0;
    }

    /// <summary>A faded point stays as long as a line leads from it to one that can be seen.</summary>
    void DropFaded()
    {
        var faded = 0;
        while (faded < points.Count && LeftOf(points[faded]) <= 0 && (faded + 1 == points.Count || LeftOf(points[faded + 1]) <= 0))
            faded++;
        points.RemoveRange(0, faded);
    }

    /// <param name="Along">Metres from the start of the line.</param>
    /// <param name="Born">The moment at which the maker was there.</param>
    /// <param name="IsStart">Nothing leads from the point before to this one.</param>
    protected readonly record struct Point(Vector3 Place, Vector3 Axis, float Along, double Born, bool IsStart);
}
