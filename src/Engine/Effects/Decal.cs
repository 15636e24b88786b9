namespace Engine.Effects;

/// <summary>A spot, such as the shadow below a tank or a place that has burnt.</summary>
public sealed class Decal : Visual<Decal>
{
    readonly Stack<Stain> gone = [];
    Stain? left;

    public Color Color { get; set; } = Color.Black;

    /// <summary>Metres to the right and forward.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>The share of it that is edge.</summary>
    public float Softness { get; set; } = 0.6f;

    /// <summary>From 0, a clean edge, to 1, a torn one.</summary>
    public float Roughness { get; set; }

    /// <summary>From 0, a circle, as light is, to 1, a square.</summary>
    public float Squareness { get; set; } = 0.45f;

    /// <summary>If given, it stays so many seconds, whether its object does or not, and fades. Else it goes with its object.</summary>
    public float? Seconds { get; set; }

    /// <summary>
    /// If given, it lies on the ground, up to so many metres below its object, and fades with the distance. Else it lies flat where the object is.
    /// </summary>
    public float? Reach { get; set; }

    /// <summary>Seconds in which it appears.</summary>
    public float FadeIn { get; set; }

    /// <summary>Removes what has stayed of any: the ground on which it lay is gone.</summary>
    public static void ClearStains() => Trace.ClearAll<Stain>();

    internal void Draw(EffectBatch batch)
    {
        if (Seconds == null)
            Draw(batch, Lie(), null, 1);
    }

    protected override void OnShow() => left = null;

    protected override void OnLateUpdate()
    {
        if (Seconds is not { } seconds || !Screen.IsWatched || left != null)
            return;
        left = gone.TryPop(out var old) ? old : new(this);
        left.Begin(Lie(), seconds);
    }

    void Draw(EffectBatch batch, in Spot spot, GroundPatch? patch, float alpha)
    {
        if (alpha * spot.Alpha <= 0)
            return;
        if (patch != null)
            patch.Draw(batch, Color.Fade(alpha * spot.Alpha), Softness, Roughness, Squareness);
        else
            batch.Stain(spot.Place, spot.Right, spot.Forward, Color.Fade(alpha * spot.Alpha), Softness, Roughness, Squareness);
    }

    Spot Lie()
    {
        var size = new Vector3(Size.X, 0, Size.Y) / 2 * Object.Scale;
        var (right, forward) = (Object.Right, Object.Forward);
        if (Reach is not { } reach)
            return new(Object.Position, right * size.X, forward * size.Z, 1);
        if (Ground.Below(Object.Position, reach) is not { } ground)
            return default;
        right = Vector3.Cross(ground.Normal, forward).Normalised();
        var height = Math.Max(0, Object.Position.Y - ground.Point.Y);
        return new(ground.Point, right * size.X, Vector3.Cross(right, ground.Normal) * size.Z, 1 - height / reach);
    }

    /// <summary>Where and how clearly it lies.</summary>
    readonly record struct Spot(Vector3 Place, Vector3 Right, Vector3 Forward, float Alpha);

    /// <summary>What stays of it.</summary>
    sealed class Stain(Decal maker) : Trace(maker)
    {
        /// <summary>The share of its time in which it fades.</summary>
        const float Fading = 0.3f;

        readonly GroundPatch patch = new();
        Spot spot;
        bool isUneven;
        double start;
        float seconds;

        public void Begin(in Spot spot, float seconds)
        {
            (this.spot, this.seconds, start) = (spot, seconds, Time.Now);
            isUneven = maker.Reach != null && spot.Alpha > 0 && patch.Follow(spot.Place, spot.Right, spot.Forward);
            Show();
        }

        public override void Clear() => maker.gone.Push(this);

        protected override bool Draw(EffectBatch batch)
        {
            var age = (float)(Time.Now - start);
            var alpha = Math.Min(1, (1 - age / seconds) / Fading) * (maker.FadeIn > 0 ? Math.Min(1, age / maker.FadeIn) : 1);
            maker.Draw(batch, spot, isUneven ? patch : null, alpha);
            return age < seconds;
        }
    }
}
