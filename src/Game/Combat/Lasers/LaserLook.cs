namespace Game.Combat.Lasers;

/// <summary>
/// What is seen and heard of an open beam: a white core in a haze that trembles, and pulses of light that run along it. Its hum lies beside it.
/// </summary>
public sealed class LaserLook : VComponent
{
    /// <summary>Of the pulses: metres between two of them, and metres per second.</summary>
    const float PulseSpacing = 3.2f, PulseSpeed = 26;

    readonly List<(Vector3 From, Vector3 To)> way = [];
    readonly List<Line> cores = [], hazes = [];
    readonly List<Glow> pulses = [], bends = [];
    float trembling;

    /// <summary>Of the whole way, in metres.</summary>
    float length;

    /// <summary>Also that of the lamps beside it.</summary>
    public required Color Color
    {
        get;
        set
        {
            field = value;
            Object?.Find<PointLight>()?.Color = value;
            Object?.Find<Glow>()?.Color = value;
        }
    }

    /// <summary>Metres.</summary>
    public float Width { get; init; } = 0.2f;

    /// <summary>Its straight parts, from its root on.</summary>
    public IReadOnlyList<(Vector3 From, Vector3 To)> Way => way;

    /// <summary>How strong it is, from 0 to 1: a weak one is a thread that only shows the way.</summary>
    public float Power { get; set; } = 1;

    public void Clear()
    {
        way.Clear();
        length = 0;
    }

    /// <summary>Leads the beam on, in a straight line.</summary>
    public void Add(Vector3 from, Vector3 to)
    {
        way.Add((from, to));
        length += Vector3.Distance(from, to);
    }

    protected override void OnEnable() => Clear();

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        trembling = 0.85f + 0.15f * MathF.Sin((float)(Time.Now * 61 % MathF.Tau)) + 0.1f * MathF.Sin((float)(Time.Now * 97 % MathF.Tau));
        Draw(cores, Width * Power, Color, shine: Power);
        Draw(hazes, Width * 2.6f * trembling * Power, Color.Fade(0.8f * Power), shine: 0.35f);
        DrawPulses();
        DrawBends();
    }

    void Draw(List<Line> lines, float width, Color color, float shine)
    {
        while (lines.Count < way.Count)
            lines.Add(Object.Add(new Line { Points = { default, default } }));
        for (var i = 0; i < lines.Count; i++)
        {
            lines[i].IsEnabled = i < way.Count;
            if (i >= way.Count)
                continue;
            (lines[i].Width, lines[i].Color, lines[i].Shine) = (width, color, shine);
            (lines[i].Points[0], lines[i].Points[1]) = way[i];
        }
    }

    void DrawPulses()
    {
        while (pulses.Count * PulseSpacing < length)
            pulses.Add(Object.Add(new SceneObject("pulse")).Add(new Glow { Color = Color.Lerp(Color, Color.White, 0.5f), Radius = Width * 2.2f }));
        var first = (float)(Time.Now * PulseSpeed % PulseSpacing);
        for (var i = 0; i < pulses.Count; i++)
        {
            var place = After(first + i * PulseSpacing);
            pulses[i].IsEnabled = place != null;
            pulses[i].Object.Position = place ?? default;
        }
    }

    /// <summary>Where a mirror turns it, one sees a star.</summary>
    void DrawBends()
    {
        while (bends.Count < way.Count - 1)
            bends.Add(Object.Add(new SceneObject("bend")).Add(new Glow()));
        for (var i = 0; i < bends.Count; i++)
        {
            bends[i].IsEnabled = i < way.Count - 1;
            if (!bends[i].IsEnabled)
                continue;
            (bends[i].Color, bends[i].Radius, bends[i].Object.Position) = (Color, Width * 5 * trembling * Power, way[i].To);
        }
    }

    /// <summary>The place so many metres along the beam; null if it ends before.</summary>
    Vector3? After(float metres)
    {
        foreach (var (from, to) in way)
        {
            var part = Vector3.Distance(from, to);
            if (metres < part)
                return Vector3.Lerp(from, to, metres / part);
            metres -= part;
        }
        return null;
    }
}
