/*
 * Simulates and draws a fixed set of paper scraps. OnEnable loads all of them below the screen
 * with a speed up and inwards, OnUpdate moves them, and Paint draws each as a turned, tilting
 * rectangle. Scraps that have fallen out at the bottom are used again from the top, so the rain
 * goes on while this is enabled.
 */
namespace Game.Battle.Screens;

/// <summary>Two cannons in the lower corners fire paper of all colours over the screen, which then sails down.</summary>
sealed class PaperRain : Graphic
{
    struct Paper
    {
        /// <summary>
        /// Size is the full width and height; At is the middle.
        /// </summary>
        public Vector2 At, Speed, Size;
        /// <summary>
        /// Turn and Tilt are angles in radians, Spin and Flutter their change per second. Flutter
        /// also sets how fast the scrap may fall.
        /// </summary>
        public float Turn, Spin, Tilt, Flutter;
        public Color Color;
    }

    const int Count = 150;

    /// <summary>Units a second, and what falling paper comes to.</summary>
    const float Gravity = 900, Slowest = 95, Drag = 1.5f;

    static readonly Color[] Colors =
        [Color.Hex(0xFF5A5F), Color.Hex(0xFFD04A), Color.Hex(0x4FB3FF), Color.Hex(0x7BE36B), Color.Hex(0xFFFFFF), Color.Hex(0xC77DFF), Color.Hex(0xFF9E3D)];

    readonly Paper[] papers = new Paper[Count];

    /// <summary>
    /// Fills the whole array anew, so each enabling fires a fresh volley.
    /// </summary>
    protected override void OnEnable()
    {
        for (var i = 0; i < papers.Length; i++)
        {
            // Even scraps start on the left, odd ones on the right; the minus before the cosine
            // sends both towards the middle.
            var side = i % 2 == 0 ? -1 : 1;
            var aim = float.DegreesToRadians(Chance.Between(48f, 84f));
            papers[i] = new()
            {
                At = new(side * (Rect.Width / 2 + Chance.Between(0f, 60f)), -Rect.Height / 2 - Chance.Between(0f, 260f)),
                Speed = new Vector2(-side * MathF.Cos(aim), MathF.Sin(aim)) * Chance.Between(900f, 2100f),
                Size = new(Chance.Between(9f, 15f), Chance.Between(14f, 24f)),
                Turn = Chance.Between(0, MathF.Tau), Spin = Chance.Between(-5f, 5f),
                Tilt = Chance.Between(0, MathF.Tau), Flutter = Chance.Between(4f, 11f),
                Color = Chance.Of(Colors),
            };
        }
    }

    protected override void OnUpdate()
    {
        // After a hitch the paper goes on from where it was instead of leaping: a whole second
        // counts as 0.05.
        var seconds = Math.Min(Time.RealDelta, 0.05f);
        var (ground, sky) = (-Rect.Height / 2 - 30, Rect.Height / 2 + 30);
        // By reference, since Paper is a struct and changes to a copy would be lost.
        foreach (ref var paper in papers.AsSpan())
        {
            // The exponential brakes equally over the same time, however many frames it is cut
            // into.
            paper.Speed *= MathF.Exp(-Drag * seconds);
            // Flutter lies between 4 and 11, so the fastest fall is between 123 and 172 units a
            // second.
            paper.Speed.Y = Math.Max(paper.Speed.Y - Gravity * seconds, -Slowest - paper.Flutter * 7);
            paper.At += (paper.Speed + new Vector2(MathF.Sin(paper.Tilt) * 34, 0)) * seconds;
            paper.Turn += paper.Spin * seconds;
            paper.Tilt += paper.Flutter * seconds;
            // The speed matters, too: scraps start below this line on their way up, and would
            // otherwise be set to the top before they were ever seen.
            if (paper.At.Y < ground && paper.Speed.Y < 0)
                (paper.At, paper.Speed) = (new(Chance.Between(-Rect.Width / 2, Rect.Width / 2), sky), default);
        }
    }

    protected override void Paint(Brush brush)
    {
        foreach (ref readonly var paper in papers.AsSpan())
        {
            var (sin, cos) = MathF.SinCos(paper.Turn);
            // Scales the height as if the scrap tipped over: 1 is flat, 0 edge-on, and below 0 its
            // back shows, drawn darker.
            var face = MathF.Cos(paper.Tilt);
            var (along, across) = (new Vector2(cos, sin) * paper.Size.X / 2, new Vector2(-sin, cos) * (paper.Size.Y / 2 * face));
            var color = Color.Lerp(paper.Color, Color.Black, face < 0 ? 0.28f : 0);
            brush.Quad(paper.At - along - across, paper.At - along + across, paper.At + along + across, paper.At + along - across, color);
        }
    }
}
