namespace Game.Garage.Rooms;

/// <summary>A paper plane that glides in, lands in the middle of its rectangle, and unfolds into a letter as large as that. Backwards, it flies away.</summary>
sealed class PaperPlane : VBase
{
    /// <summary>Seconds until it lands, until the letter can be read, and in which it is gone again.</summary>
    public const float Landed = 1.05f, Open = 1.85f, Away = 0.7f;

    /// <summary>Units: how deep its keel is, and how far away the eye that looks at it.</summary>
    const float Keel = 36, Eye = 1100;

    /// <summary>Degrees: how steep the sides of the keel are, how far one looks down on it, and how it is turned.</summary>
    const float Steep = 84, Tilt = -54, Yaw = -30;

    /// <summary>Units that a wing rises in one.</summary>
    const float Rise = 0.16f;

    static readonly Vector2 From = new(820, 330);

    static readonly Color Paper = Color.Hex(0xFFF6E0), Crease = Color.Hex(0xC9B48C);

    readonly List<(float Depth, Vector2[] Corners, Color Color)> faces = [];
    float time;

    public PaperPlane() => (duration, animationCurve) = (Open, static part => part);

    /// <summary>What stands in the letter.</summary>
    public required UiGroup Text { get; init; }

    Vector2 Half => ((UiObject)Object).Size / 2;

    /// <summary>Flies away faster than it comes.</summary>
    public override void Play(bool forward)
    {
        duration = forward ? Open : Away;
        base.Play(forward);
    }

    public void Paint(Brush brush)
    {
        faces.Clear();
        var (flat, corners) = (Part(Landed + 0.1f, 0.35f), Part(Landed + 0.38f, 0.38f));
        foreach (var side in new[] { 1, -1 })
        {
            AddSide(side, flat);
            AddCorner(side, flat, corners);
        }
        var crease = Crease with { A = float.Lerp(0.55f, 0.15f, Text.Alpha) }; // one runs through the words
        foreach (var (_, points, color) in faces.OrderBy(static face => face.Depth))
        {
            for (var i = 1; i + 1 < points.Length; i += 2)
                brush.Quad(points[0], points[i], points[i + 1], points[Math.Min(i + 2, points.Length - 1)], color);
            for (var i = 0; i < points.Length; i++)
                brush.Line(points[i], points[(i + 1) % points.Length], 1.2f, crease);
        }
    }

    protected override void SetTrans(float value)
    {
        time = value * Open;
        Text.Alpha = Part(Open - 0.16f, 0.16f);
        Text.IsInteractive = value >= 1;
    }

    /// <summary>How far it is in something that begins at a time, from 0 to 1.</summary>
    float Part(float start, float seconds) => Ease.Smooth(Math.Clamp((time - start) / seconds, 0, 1));

    /// <summary>Half of the sheet without its front corner: the keel's wall, and the wing.</summary>
    void AddSide(int side, float flat)
    {
        var (length, height) = (Half.X, Half.Y);
        Vector3 Nose(float y) => new(-length + y, y, 0);
        Add(side, flat, 0, [Nose(0), Nose(Keel), new(length, Keel, 0), new(length, 0, 0)]);
        Add(side, flat, 0, [Nose(Keel), Nose(height), new(length, height, 0), new(length, Keel, 0)]);
    }

    /// <summary>The front corner lies on the wing until it turns over, round the crease that runs from the nose.</summary>
    void AddCorner(int side, float flat, float open)
    {
        var (length, height) = (Half.X, Half.Y);
        var (sine, cosine) = MathF.SinCos(MathF.PI * (1 - open));
        var (foot, away) = (new Vector2(-length + height / 2, height / 2), height / 2);
        var tip = new Vector3(foot.X - away * cosine, foot.Y + away * cosine, away * MathF.Sqrt(2) * sine + 1);
        var (nose, back) = (new Vector3(-length, 0, 1), new Vector3(-length + height, height, 1));
        if (tip.Y >= Keel)
        {
            Add(side, flat, 1, [nose, Between(nose, tip), Between(nose, back)]);
            Add(side, flat, 1, [Between(nose, tip), tip, back, Between(nose, back)]);
        }
        else
        {
            Add(side, flat, 1, [nose, tip, Between(tip, back), Between(nose, back)]);
            Add(side, flat, 1, [Between(tip, back), back, Between(nose, back)]);
        }
    }

    /// <summary>Where an edge crosses from the keel to the wing.</summary>
    static Vector3 Between(Vector3 low, Vector3 high) => Vector3.Lerp(low, high, Math.Clamp((Keel - low.Y) / MathF.Max(high.Y - low.Y, 0.01f), 0, 1));

    /// <param name="layer">What lies on other paper is drawn after it.</param>
    /// <param name="corners">Along the sheet, across it from its middle, and above it.</param>
    void Add(int side, float flat, int layer, Vector3[] corners)
    {
        var placed = Array.ConvertAll(corners, corner => Turned(Folded(corner, side, flat), flat));
        var normal = Vector3.Cross(placed[1] - placed[0], placed[2] - placed[0]);
        var light = normal == default ? 1 : MathF.Abs(Vector3.Dot(Vector3.Normalize(normal), Vector3.Normalize(new(-0.25f, 0.45f, 1))));
        var shade = float.Lerp(0.62f + 0.38f * light, 1, flat * flat) - 0.02f * layer * (1 - Part(Open - 0.2f, 0.2f));
        faces.Add((placed.Average(static point => point.Z) + 4 * layer, Array.ConvertAll(placed, Seen), new(Paper.R * shade, Paper.G * shade, Paper.B * shade)));
    }

    /// <summary>The wings are narrow at the nose and broad at the tail, and rise a little.</summary>
    Vector3 Folded(Vector3 corner, int side, float flat)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Steep * (1 - flat)));
        var (wall, wing) = (MathF.Min(corner.Y, Keel), MathF.Max(corner.Y - Keel, 0) * float.Lerp((corner.X / Half.X + 1) / 2, 1, flat));
        var (across, up) = (wall * cosine + wing, wall * sine + wing * Rise * (1 - flat));
        return new(corner.X, side * (corner.Y < Keel ? across - corner.Z * sine : across), up + (corner.Y < Keel ? corner.Z * cosine : corner.Z));
    }

    Vector3 Turned(Vector3 point, float flat)
    {
        var air = 1 - Math.Clamp(time / Landed, 0, 1);
        var sway = air * MathF.Sin(time * 7);
        var turn = Matrix4x4.CreateRotationX(float.DegreesToRadians((Tilt + 26 * sway) * (1 - flat)))
            * Matrix4x4.CreateRotationY(float.DegreesToRadians(Yaw * (1 - flat)))
            * Matrix4x4.CreateRotationZ(float.DegreesToRadians((16 * air + 8 * sway) * (1 - flat)));
        return Vector3.Transform(point, turn) * float.Lerp(0.55f, 1, MathF.Max(1 - air * 1.4f, 0) * (0.75f + 0.25f * flat));
    }

    Vector2 Seen(Vector3 point)
    {
        var air = 1 - Math.Clamp(time / Landed, 0, 1);
        var place = From * air * air + new Vector2(0, 46 * MathF.Sin(air * MathF.PI * 2));
        return place + new Vector2(point.X, point.Y) * (Eye / (Eye - point.Z));
    }
}
