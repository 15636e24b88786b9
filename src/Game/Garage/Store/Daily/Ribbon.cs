using Engine.Sounds.Making;

namespace Game.Garage.Store.Daily;

/// <summary>A ribbon with a bow around what may not be opened yet. When it may, the bow comes undone and the ribbon falls off.</summary>
sealed class Ribbon : Graphic
{
    /// <summary>Seconds until the knot gives way, and until all has fallen out of sight.</summary>
    const float Undone = 0.45f, Gone = 1.5f;

    /// <summary>Units: how far the knot is from the left, and how wide the ribbon is.</summary>
    public const float KnotAt = 130, Width = 30;

    const float Gravity = 1500;

    static readonly Color Bright = Color.Hex(0xFF5A6A), Dark = Color.Hex(0xC22440);

    /// <summary>Silk that is pulled, and bells.</summary>
    static readonly Sound Falling = new SoundEffect("6AudioSource/Garage/Ribbon", SoundKind.Interface, 1.8f, static synth => synth
        .PinkNoise().BandPass(4200, 0.9f).Envelope(Undone, 0.3f).Full().Gain(0.35f)
        .Plus(new Synth(1.2f).Chimes(0.07f, 1047, 1319, 1568, 2093), 0.7f, at: Undone)
        .Room(0.3f, 0.25f));

    float age = -1;
    bool isTied = true;

    /// <summary>Whether one sees it: it is tied, or falls just now.</summary>
    public bool IsThere => isTied || age >= 0;

    /// <param name="isWatched">Whether the player sees it happen.</param>
    public void Set(bool isTied, bool isWatched)
    {
        if (this.isTied && !isTied && isWatched)
        {
            age = 0;
            Falling.Play();
        }
        this.isTied = isTied;
    }

    protected override void OnUpdate()
    {
        if (age >= 0 && (age += Time.RealDelta) > Gone)
            age = -1;
    }

    protected override void OnDisable() => age = -1;

    protected override void Paint(Brush brush)
    {
        if (!IsThere)
            return;
        var (area, fall) = (Rect.Area, Math.Max(0, age - Undone));
        var (drop, pull) = (Gravity * fall * fall / 2, age < 0 ? 0 : Ease.Smooth(Math.Min(1, age / Undone)));
        var (middle, fade) = (area.Min.X + KnotAt, age < 0 ? 1 : Math.Clamp((Gone - age) * 2.5f, 0, 1));
        foreach (var side in new[] { -1, 1 })
        {
            var (inner, outer) = (new Vector2(middle, area.Centre.Y - drop * 0.8f), new Vector2(side > 0 ? area.Max.X : area.Min.X, area.Centre.Y - drop * (1 + 0.2f * side)));
            Band(brush, inner, outer + new Vector2(side * fall * 60, 0), fade);
        }
        Band(brush, new(middle + fall * 90, area.Max.Y - drop), new(middle - fall * 60, area.Min.Y - drop * 1.2f), fade);
        var knot = new Vector2(middle, area.Centre.Y - drop);
        foreach (var side in new[] { -1, 1 })
        {
            var loop = new Vector2(side * 52 * (1 - pull), 24 * (1 - pull));
            brush.Quad(knot, knot + loop + new Vector2(0, 17 * (1 - pull)), knot + loop * new Vector2(1.12f, 0.2f), knot - new Vector2(0, 7), Bright.Fade(fade), Dark.Fade(fade));
            var end = new Vector2(side * (30 + 30 * pull), -38 - 22 * pull);
            brush.Quad(knot + new Vector2(-6, 0), knot + new Vector2(6, 0), knot + end + new Vector2(9, 0), knot + end - new Vector2(9, 0), Dark.Fade(fade), Bright.Fade(fade));
        }
        brush.Line(knot - new Vector2(5, 0), knot + new Vector2(5, 0), 18 * (1 - pull), Bright.Fade(fade));
    }

    static void Band(Brush brush, Vector2 from, Vector2 to, float fade)
    {
        var across = Vector2.Normalize(new(from.Y - to.Y, to.X - from.X)) * (Width / 2);
        brush.Quad(from - across, from + across, to + across, to - across, Dark.Fade(fade), Bright.Fade(fade));
    }
}
