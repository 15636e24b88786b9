namespace Engine.Effects;

/// <summary>Prints on the ground where its object goes, such as those of a track. They follow the ground, and stay when the object is gone.</summary>
public sealed class GroundTrail : Visual<GroundTrail>
{
    /// <summary>Metres: an object that moves farther at once has not driven there.</summary>
    const float Leap = 1.5f;

    /// <summary>How far above the ground the object may be, in metres.</summary>
    const float Reach = 0.35f;

    readonly GroundWake wake;
    Vector3 last;

    public GroundTrail() => wake = new(this);

    public Color Color { get; set; } = Color.Hex(0x4F3A24, 0.7f);

    /// <summary>Whether it shows the links of a track, or is one line, as burnt into the ground.</summary>
    public bool IsTrack { get; set; } = true;

    /// <summary>Metres.</summary>
    public float Width { get; set; } = 0.35f;

    /// <summary>How long prints can be seen.</summary>
    public float Seconds { get => wake.Seconds; set => wake.Seconds = value; }

    /// <summary>How soft the ground is here, from 0, which takes no prints, to 1.</summary>
    public float Strength { get; set; } = 1;

    public void Clear() => wake.Clear();

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        var place = Object.Position;
        if (Strength <= 0 || Vector3.Distance(place, last) > Leap || Ground.Below(place, Reach) is not { } ground)
            wake.Break();
        else
            wake.Extend(ground.Point, Object.Right, Strength);
        last = place;
    }

    protected override void OnShow()
    {
        wake.Break();
        last = Object.Position;
    }

    sealed class GroundWake(GroundTrail maker) : Wake(maker)
    {
        /// <summary>The share of its time in which a print fades.</summary>
        const float Fading = 0.5f;

        protected override void DrawLink(EffectBatch batch, in Point from, in Point to) => batch.Print(
            from.Place, from.Axis * (maker.Width / 2), ColorOf(from), to.Place, to.Axis * (maker.Width / 2), ColorOf(to),
            new(from.Along, to.Along), maker.IsTrack ? 1 : 0);

        Color ColorOf(in Point point) => maker.Color.Fade(point.Strength * Math.Min(1, LeftOf(point) / Fading));
    }
}
