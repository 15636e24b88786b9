namespace Engine.Effects;

/// <summary>A line on the ground where its object goes, as if burnt into it. It follows the ground, and stays when the object is gone.</summary>
public sealed class GroundTrail : Visual<GroundTrail>
{
    /// <summary>Metres: an object that moves farther at once has not come that way.</summary>
    const float Leap = 1.5f;

    /// <summary>How far above the ground the object may be, in metres.</summary>
    const float Reach = 0.35f;

    readonly GroundWake wake;
    Vector3 last;

    public GroundTrail() => wake = new(this);

    public Color Color { get; set; } = Color.Hex(0x1C130D, 0.7f);

    /// <summary>Metres.</summary>
    public float Width { get; set; } = 0.35f;

    /// <summary>How long a place of the line can be seen.</summary>
    public float Seconds { get => wake.Seconds; set => wake.Seconds = value; }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        var place = Object.Position;
        if (Vector3.Distance(place, last) > Leap || Ground.Below(place, Reach) is not { } ground)
            wake.Break();
        else
            wake.Extend(ground.Point, Object.Right);
        last = place;
    }

    protected override void OnShow()
    {
        wake.Break();
        last = Object.Position;
    }

    sealed class GroundWake(GroundTrail maker) : Wake(maker)
    {
        /// <summary>The share of its time in which a place fades.</summary>
        const float Fading = 0.5f;

        protected override void DrawLink(EffectBatch batch, in Point from, in Point to) => batch.Print(
            from.Place, from.Axis * (maker.Width / 2), ColorOf(from), to.Place, to.Axis * (maker.Width / 2), ColorOf(to),
            new(from.Along, to.Along), bars: 0);

        Color ColorOf(in Point point) => maker.Color.Fade(Math.Min(1, LeftOf(point) / Fading));
    }
}
