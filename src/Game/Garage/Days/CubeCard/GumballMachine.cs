/*
 * Draws the cube machine and plays one turn of it. The field age is its only changing state: Turn
 * sets it to 0, OnUpdate carries it to Taken and sets off paper and gift on the way, and Paint
 * works out every position from it. The sound is built from the same constants, so picture and
 * noise stay together when they change.
 */
using Engine.Sounds.Making;
using Game.Net;
using Game.Social;

namespace Game.Garage.Days.CubeCard;

/// <summary>A machine full of cubes. Its knob turns, the cubes tumble, and one of them drops into the tray.</summary>
sealed class GumballMachine : Graphic
{
    /// <summary>Seconds: the knob has turned, the cube lands, and it is on its way to the player.</summary>
    const float Turned = 0.9f, Landed = 1.3f, Taken = 2;

    /// <summary>Seconds until one can read about it.</summary>
    public const float Length = Taken + 0.5f;

    /// <summary>Units.</summary>
    const float Globe = 232, CubeSize = 54, Fall = 96;

    static readonly BoxLook
        Glass = new()
        {
            Top = Color.Hex(0xDCEBFF, 0.3f), Bottom = Color.Hex(0x8FB6F0, 0.34f), BorderWidth = 5, Border = new(1, 1, 1, 0.85f),
            BorderBottom = Color.Hex(0xA9C4F0, 0.7f), Glow = 26, GlowColor = new(1, 1, 1, 0.4f), Shadow = 20,
        },
        Shine = new() { Top = new(1, 1, 1, 0.75f), Bottom = new(1, 1, 1, 0.08f) },
        Red = new() { Top = Color.Hex(0xFF6A55), Bottom = Color.Hex(0xB92534), BorderWidth = 3, Border = Color.Hex(0xFFB5A6), BorderBottom = Color.Hex(0x8E1727), Shadow = 18 },
        Brass = new() { Top = Color.Hex(0xFFE08A), Bottom = Color.Hex(0xC98324), BorderWidth = 2, Border = Color.Hex(0xFFF3C8), BorderBottom = Color.Hex(0x8A5414), Shadow = 5, ShadowDrop = 3 },
        Hole = new() { Top = Color.Hex(0x2A0D16), Bottom = Color.Hex(0x5A1A26), BorderWidth = 3, Border = Color.Hex(0x7A1A28), BorderBottom = Color.Hex(0xFFB08A) };

    /// <summary>A ratchet, cubes that tumble, one that falls onto tin, and bells.</summary>
    static readonly Sound Turning = new SoundEffect("6AudioSource/Garage/Gumball", SoundKind.Interface, 3, static synth =>
    {
        var all = synth.Silence();
        // Nine clicks, 0.1 s apart from 0 to 0.8 s, so the last comes before the knob rests at 0.9
        // s.
        for (var i = 0; i < 9; i++)
            all.Plus(new Synth(0.15f).Strike(8000).Ring(1200 + i * 40, Bodies.Wood).Full(), 0.35f, at: i * Turned / 9);
        // Twelve clinks from 0.2 to about 1.03 s. The remainder runs 0, 2, 4, 1, 3, so neighbours
        // differ in pitch: 1700, 2160, 2620, 1930, 2390, and again.
        for (var i = 0; i < 12; i++)
            all.Plus(new Synth(0.2f, i).Strike(9000).Ring(1700 + i * 7 % 5 * 230, Bodies.Coin), 0.18f, at: 0.2f + i * 0.075f);
        // The second, softer clunk falls near the end of the first bounce, which PaintFallen ends
        // about 0.24 s after landing.
        return all.Plus(new Synth(0.4f).Clunk(520, 0.8f), 1.1f, at: Landed).Plus(new Synth(0.3f).Clunk(640, 0.5f), 0.5f, at: Landed + 0.22f)
            .Plus(new Synth(1.2f).Chimes(0.06f, 1319, 1760, 2637), 0.7f, at: Landed + 0.1f).Room(0.25f, 0.2f);
    });

    static readonly Vector2[] Heap = [.. Pile()];

    /// <summary>
    /// Starts at the end of a turn, so a new machine stands still and gives nothing.
    /// </summary>
    float age = Taken;

    public void Turn()
    {
        age = 0;
        Turning.Play();
    }

    protected override void OnUpdate()
    {
        // Comparing the age before and after makes each moment fire once per turn, even if one
        // long frame jumps over it. At rest both are equal to Taken, and nothing fires.
        var before = age;
        age = Math.Min(Taken, age + Time.RealDelta);
        if (before < Landed && age >= Landed)
            PaperBurst.From(Rect, 26);
        // The exact comparison holds because Math.Min returns Taken itself at the end.
        if (before < Taken && age == Taken)
            Windfall.Fly((ScreenPlace.Of(Object) ?? Screen.Size / 2) - new Vector2(0, Screen.Size.Y * 0.2f), [(S.cube, 1)]);
    }

    /// <summary>
    /// Closing in the middle of a turn ends it: paper and flight still to come are left out, not
    /// made up for later.
    /// </summary>
    protected override void OnDisable() => age = Taken;

    protected override void Paint(Brush brush)
    {
        var (top, middle) = (Rect.Area.Max.Y, Rect.Area.Centre.X);
        var globe = new Vector2(middle, top - 20 - Globe / 2);
        var foot = Area.Around(new(middle, top - Globe - 78), new(208, 152));
        brush.Box(Area.Around(new(middle, foot.Min.Y + 4), new(244, 26)), Red, 12);
        brush.Box(foot, Red, 26);
        brush.Box(Area.Around(globe, new(Globe)), Glass, Globe / 2);
        // Half a sine wave: 0 at the start, 1 after 0.65 s, 0 at the landing, so the cubes leave
        // the heap and return to it without a jump.
        var tumble = age < Landed ? MathF.Sin(age / Landed * MathF.PI) : 0;
        for (var i = 0; i < Heap.Length; i++)
        {
            // The index shifts each cube's phase so that they don't hop in step; the absolute
            // value keeps hops upward, at most 26 units.
            var hop = new Vector2(MathF.Sin(age * 21 + i * 2.3f) * 7, MathF.Abs(MathF.Sin(age * 17 + i * 1.7f)) * 26) * tumble;
            brush.Icon("cube", Area.Around(globe + Heap[i] + hop, new(CubeSize)));
        }
        brush.Box(Area.Around(globe + new Vector2(-52, 58), new(58, 30)), Shine, 15);
        brush.Box(Area.Around(new(middle, top - 18), new(112, 28)), Brass, 12);
        brush.Box(Area.Around(new(middle, top - 2), new(34, 22)), Brass, 11);
        PaintKnob(brush, new(middle, foot.Max.Y - 44));
        var tray = Area.Around(new(middle, foot.Min.Y + 38), new(92, 58));
        brush.Box(tray, Hole, 14);
        // The cube leaves the tray in the same update in which Windfall starts.
        if (age is >= Turned and < Taken)
            PaintFallen(brush, tray.Centre);
    }

    void PaintKnob(Brush brush, Vector2 at)
    {
        brush.Box(Area.Around(at, new(56)), Brass, 28);
        // One whole turn ends at the angle where it began, 0.5 radians, so the next turn starts
        // without a jerk.
        var (sine, cosine) = MathF.SinCos(MathF.Tau * Ease.Smooth(Math.Min(1, age / Turned)) + 0.5f);
        var arm = new Vector2(cosine, sine) * 20;
        brush.Line(at - arm, at + arm, 13, Color.Hex(0x8A5414));
        brush.Line(at - arm + new Vector2(0, 2), at + arm + new Vector2(0, 2), 9, Color.Hex(0xFFF3C8));
    }

    /// <summary>It falls out of the machine, bounces once, and lies in the tray.</summary>
    void PaintFallen(Brush brush, Vector2 tray)
    {
        // 0 when the knob has turned, 1 on landing, and up to 2.75 while the cube lies there,
        // hence the limits below.
        var part = (age - Turned) / (Landed - Turned);
        // Fades quickly: the first hop reaches about 11 units, the next only about 2.5.
        var bounce = age > Landed ? MathF.Abs(MathF.Sin((age - Landed) * 13)) * 22 * MathF.Exp(-(age - Landed) * 6) : 0;
        // Falls from 38.4 units, slowly at first: halfway through the time it is still at 28.8.
        var height = part < 1 ? Fall * 0.4f * (1 - part * part) : bounce;
        brush.Icon("cube", Area.Around(tray + new Vector2(0, height - 6), new(CubeSize * (0.7f + 0.4f * Math.Min(1, part)))));
    }

    /// <summary>Rows of cubes in the lower part of the globe, those behind first.</summary>
    static IEnumerable<Vector2> Pile()
    {
        int[] rows = [4, 4, 3, 2];
        // Counts down because Paint draws in this order, and the lowest row must cover those
        // above. Each row is centred and pushed a little sideways; the lowest has its outer cubes
        // 12 units higher, where the globe curves.
        for (var row = rows.Length - 1; row >= 0; row--)
            for (var i = 0; i < rows[row]; i++)
                yield return new((i - (rows[row] - 1) / 2f) * 42 + (row * 13 % 7 - 3), row * 31 - 66 + (row == 0 && i is 0 or 3 ? 12 : 0));
    }
}
