using static Game.Presentation.Paints;

namespace Game.Tanks.Kit;

/// <summary>The measures of a tank's hull, in metres: a tub between the tracks, an upper part with a sloped front,
/// headlights for eyes, and a wind-up key.</summary>
public sealed record Hull
{
    public required float Length { get; init; }
    public required float Width { get; init; }

    /// <summary>The height of the roof, where the turret stands.</summary>
    public float Deck { get; init; } = 0.76f;

    /// <summary>The height of the track guards.</summary>
    public float Belt { get; init; } = 0.52f;

    /// <summary>The length of the sloped front, and of the slope at the tail.</summary>
    public float Glacis { get; init; } = 0.42f;
    public float Tail { get; init; } = 0.1f;

    /// <summary>The share of the width that is left at the nose.</summary>
    public float Nose { get; init; } = 0.8f;

    /// <summary>How far behind the nose the sides begin to run together, as on a boat; 0 for a straight front.</summary>
    public float Bow { get; init; }

    public float TrackWidth { get; init; } = 0.32f;
    public int Wheels { get; init; } = 5;
    public float WheelRadius { get; init; } = 0.17f;

    /// <summary>How much higher the first and last wheels are.</summary>
    public float WheelRise { get; init; } = 0.12f;

    /// <summary>Whether the tracks are seen from above; else they run under guards with a pinstripe.</summary>
    public bool HasBareTracks { get; init; }

    /// <summary>How far side plates hang over the wheels.</summary>
    public float Skirt { get; init; }

    /// <summary>The slope of the eyelids in degrees: below zero is friendly, above is fierce. Null closes the face.</summary>
    public float? Mood { get; init; } = 0;
    public float EyeRadius { get; init; } = 0.1f;

    /// <summary>Where the right eye is; on the sloped front, unless given.</summary>
    public Vector3 EyePlace { get => field == default ? UsualEyePlace : field; init; }

    public Paint Tone { get; init; } = TeamHull;

    /// <summary>The pinstripe.</summary>
    public Paint Trim { get; init; } = Cream;

    /// <summary>The front end of the right pinstripe, and how long that is.</summary>
    internal (Vector3 End, float Length) Stripe => HasBareTracks
        ? (new(Shoulder + 0.014f, Belt + 0.035f, (Length - 0.34f) / 2 - 0.02f - Bow), Length - 0.34f - Bow)
        : (new(HalfWidth + 0.032f, Belt + 0.003f, Length / 2 - 0.1f), Length - 0.2f);

    internal RunningGear Gear => new(Length - 0.04f, Width, Belt, TrackWidth, Wheels, WheelRadius, WheelRise);

    /// <summary>A little upwards, where the player is.</summary>
    internal static readonly Vector3 EyeTurn = new(-24, 0, 0);

    Vector3 UsualEyePlace
    {
        get
        {
            var z = HalfLength - 0.2f;
            var slope = Belt + (Deck - Belt) * MathF.Min(1, (HalfLength + 0.02f - z) / Glacis);
            return new(Shoulder * (1 + Nose) / 2 - EyeRadius * 1.25f, slope + EyeRadius * 0.55f, z);
        }
    }

    float HalfLength => Length / 2;
    float HalfWidth => Width / 2;

    /// <summary>Half the width between the tracks.</summary>
    float Inside => HalfWidth - TrackWidth;

    /// <summary>Half the width of the upper part at its foot.</summary>
    float Shoulder => HasBareTracks ? Inside + TrackWidth * 0.42f : HalfWidth - 0.07f;

    internal void Draw(Pen pen)
    {
        var (front, roof) = (HalfLength, Shoulder - (Deck - Belt) * 0.35f);
        var (tub, hasBow) = (front - Bow * 0.4f, Bow > 0);
        pen.In(TeamTub).Slab(0.03f, (Inside, 0.18f, -front + 0.3f), (Inside, 0.18f, front - 0.42f), (Inside, Belt, -front + 0.06f), (Inside, Belt, tub - 0.05f),
            (Inside * 0.9f, Belt - 0.13f, tub - 0.03f));
        pen.In(Tone).Slab(0.045f, (Shoulder, Belt, -front + 0.03f), (Shoulder, Belt, front - Bow - 0.04f),
            (Shoulder * Nose * (hasBow ? 0.45f : 1), Belt, front + 0.02f), (roof, Deck, -front + Tail), (roof, Deck, front - Bow - Glacis),
            (roof * Nose * (hasBow ? 0.4f : 1), Deck, front - Glacis * (hasBow ? 0.6f : 1)));
        pen.OnBothSides(DrawSide);
        var key = pen.Piece("key", at: new(0, Belt + 0.1f, -front + 0.04f), turn: new(-24, 0, 0)).In(Brass);
        key.Rod(new(0, 0, 0.05f), new(0, 0, -0.17f), 0.036f, segments: 8);
        key.OnBothSides(side => side.Hoop(new(0.105f, 0, -0.22f), Vector3.UnitY, 0.078f, 0.04f, 12));
    }

    void DrawSide(Pen pen)
    {
        if (HasBareTracks)
            pen.In(Trim).Box(Shoulder + 0.004f, Belt + 0.035f, -0.02f - Bow / 2, 0.02f, 0.035f, Length - 0.34f - Bow, 0.005f);
        else
            DrawGuard(pen);
        if (Mood is { } mood)
            DrawEye(pen.At(EyePlace, EyeTurn), mood);
        if (Bow > 0)
            return;
        var hook = pen.In(Steel).At(new(Inside * 0.62f, Belt - 0.03f, HalfLength - 0.02f), turn: new(12, 0, 0));
        hook.Box(0, 0, 0.03f, 0.05f, 0.07f, 0.1f, 0.012f);
        hook.Box(0, 0.05f, 0.075f, 0.05f, 0.08f, 0.03f, 0.01f);
    }

    void DrawGuard(Pen pen)
    {
        var x = HalfWidth - TrackWidth / 2;
        pen.In(TeamFitting).Box(x, Belt, -0.01f, TrackWidth + 0.04f, 0.05f, Length - 0.16f, 0.015f);
        pen.In(Trim).Box(HalfWidth + 0.022f, Belt + 0.003f, 0, 0.02f, 0.04f, Length - 0.2f, 0.005f);
        foreach (var end in new[] { -1, 1 })
            pen.In(TeamFitting).At(new(x, Belt - 0.055f, end * (HalfLength - 0.02f)), turn: new(end * 36, 0, 0))
                .Box(0, 0, 0, TrackWidth + 0.04f, 0.045f, 0.2f, 0.015f);
        if (Skirt <= 0)
            return;
        var plates = Math.Max(2, (int)(Length / 0.55f));
        var pitch = (Length - 0.3f) / plates;
        for (var i = 0; i < plates; i++)
            pen.In(TeamFitting).Box(HalfWidth + 0.03f, Belt - Skirt / 2 + 0.02f, -HalfLength + 0.15f + pitch * (i + 0.5f),
                0.035f, Skirt, pitch - 0.025f, 0.012f);
    }

    /// <summary>A headlight. The tilt of its lid is the tank's expression.</summary>
    void DrawEye(Pen pen, float lid)
    {
        var radius = EyeRadius;
        var eye = pen.Along(default, Vector3.UnitZ);
        eye.In(Steel).At(0, -radius * 1.3f, 0).Lathe(14, (radius * 0.6f, 0), (radius, radius * 0.6f), (radius, radius * 1.4f), (radius * 0.84f, radius * 1.4f));
        eye.In(Lamp).At(0, radius * 0.05f, 0).Lathe(14, (radius * 0.86f, 0), (radius * 0.7f, radius * 0.22f), (0, radius * 0.36f));
        eye.In(Black).At(0, radius * 0.05f, 0).Lathe(10, (radius * 0.42f, radius * 0.27f), (radius * 0.34f, radius * 0.42f), (0, radius * 0.46f));
        pen.In(Team).At(default, turn: new(0, 0, lid))
            .Box(0, radius * 0.8f, radius * 0.1f, radius * 1.75f, radius * 0.46f, radius * 1.1f, 0.02f, topWidth: 0.8f);
    }
}
