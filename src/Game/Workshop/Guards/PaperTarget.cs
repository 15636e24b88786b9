namespace Game.Workshop.Guards;

/// <summary>
/// A paper target on the ground where somebody is going to fire, as wide as his blast, and a red carpet that leads there from him. A ring closes in on it: then he does.
/// </summary>
sealed class PaperTarget : Component
{
    /// <summary>How many times as wide the ring is at first, and seconds in which the target is laid down.</summary>
    const float Open = 2.3f, Laying = 0.12f;

    /// <summary>Metres above the ground, and how broad the carpet is.</summary>
    const float Height = 0.03f, Breadth = 1.2f;

    /// <summary>Seconds after which it goes if there was no shot: he has been disturbed.</summary>
    const float Late = 1.5f;

    static readonly Paint Red = new(0xE5271A, 0.05f, glow: 0.25f), White = new(0xFFF6E2, 0.05f, glow: 0.15f);

    [field: ThreadStatic]
    static Mesh Rings => field ??= Drawn(static pen =>
    {
        for (var ring = 0; ring < 4; ring++)
            pen.In(ring % 2 == 0 ? Red : White).Disc(new(0, ring * 0.012f, 0), Vector3.UnitY, 1 - ring * 0.25f, 0.012f, segments: 32);
    });

    [field: ThreadStatic]
    static Mesh Hoop => field ??= Drawn(static pen => pen.In(Red).Hoop(default, Vector3.UnitY, 1, 0.05f, segments: 40));

    /// <summary>A metre long.</summary>
    [field: ThreadStatic]
    static Mesh Carpet => field ??= Drawn(static pen =>
    {
        pen.In(Red).Box(0, 0, 0.5f, Breadth, 0.01f, 1, 0);
        foreach (var side in new[] { -1, 1 })
            pen.In(White).Box(side * (Breadth / 2 - 0.12f), 0.006f, 0.5f, 0.07f, 0.01f, 1, 0);
    });

    readonly SceneObject hoop = new("hoop") { new ModelView { Shape = Hoop } }, rings = new("rings", at: new(0, 0.01f, 0)) { new ModelView { Shape = Rings } };
    double start;

    public required float Seconds { get; init; }

    /// <summary>Metres.</summary>
    public required float Radius { get; init; }

    /// <summary>From the target to who fires.</summary>
    public required Vector3 Way { get; init; }

    /// <param name="from">Where he stands who fires.</param>
    /// <param name="place">The middle of whoever stands there.</param>
    /// <param name="seconds"><inheritdoc cref="Seconds" path="/summary"/></param>
    /// <param name="radius"><inheritdoc cref="Radius" path="/summary"/></param>
    public static SceneObject Lay(Vector3 from, Vector3 place, float seconds, float radius)
    {
        if (World.Ray(place, -Vector3.UnitY, out var floor, Layer.Default, 3, triggers: false))
            place = floor.Point;
        return Scene.Active.Add(new SceneObject("target", at: place + new Vector3(0, Height, 0)) { new PaperTarget { Seconds = seconds, Radius = radius, Way = from - place } });
    }

    protected override void OnCreate()
    {
        start = Time.Now;
        rings.Add(hoop);
        Object.Add(rings);
        Object.Add(new SceneObject("carpet", scale: new(1, 1, Way.Length())) { LocalRotation = Space.Look(Way) }).Add(new ModelView { Shape = Carpet });
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.Now - start);
        rings.LocalScale = new Vector3(Radius, 1, Radius) * Math.Clamp(age / Laying, 0.05f, 1);
        var wide = float.Lerp(Open, 1, Math.Min(1, age / Seconds));
        hoop.LocalScale = new(wide, 1, wide);
        if (age > Seconds + Late)
            Object.Destroy();
    }

    static Mesh Drawn(Action<Pen> draw)
    {
        var pen = new Pen(detail: 1);
        draw(pen);
        return pen.ToMesh();
    }
}
