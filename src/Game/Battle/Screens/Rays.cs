namespace Game.Battle.Screens;

/// <summary>Beams of golden light that turn slowly around the middle: something great is before them.</summary>
sealed class Rays : Graphic
{
    const int Beams = 14;

    /// <summary>Seconds for a full turn.</summary>
    const float TurnTime = 40;

    static readonly BoxLook Halo = new() { Shadow = 260, ShadowDrop = 0, ShadowColor = Color.Hex(0xFFC94A, 0.55f) };
    static readonly Color Near = Color.Hex(0xFFE9A0, 0.42f), Far = Color.Hex(0xFFD04A, 0);

    protected override void Paint(Brush brush)
    {
        var (centre, reach) = (Rect.Area.Centre, Rect.Width / 2);
        brush.Box(Area.Around(centre, Rect.Size * 0.3f), Halo, reach);
        for (var i = 0; i < Beams; i++)
            brush.Quad(centre, centre, centre + At(i + 0.42f) * reach, centre + At(i) * reach, Near, Far);
    }

    static Vector2 At(float beam)
    {
        var (sin, cos) = MathF.SinCos(beam / Beams * MathF.Tau + (float)(Time.RealNow / TurnTime % 1) * MathF.Tau);
        return new(sin, cos);
    }
}
