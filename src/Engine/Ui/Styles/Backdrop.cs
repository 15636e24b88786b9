namespace Engine.Ui.Styles;

/// <summary>The ground of screens without a scene behind them: deep blue, with a light in the middle whose beams turn slowly.</summary>
public sealed class Backdrop : Graphic
{
    const int Beams = 12;

    /// <summary>Seconds for a full turn.</summary>
    const float TurnTime = 120;

    static readonly BoxLook Ground = new() { Top = Color.Hex(0x1C2A66), Bottom = Color.Hex(0x6C8FE0) };
    static readonly BoxLook Light = new() { Shadow = 340, ShadowDrop = 0, ShadowColor = Color.Hex(0xA9D4FF, 0.6f) };
    static readonly Color Near = Color.Hex(0xDDF0FF, 0.16f), Far = Color.Hex(0xDDF0FF, 0);

    protected internal override void Paint(Brush brush)
    {
        var area = Rect.Area;
        var (centre, reach) = (area.Centre, area.Size.Length() * 0.55f);
        brush.Box(area, Ground, 0);
        brush.Box(Area.Around(centre, area.Size * new Vector2(0.5f, 0.55f)), Light, 300);
        for (var i = 0; i < Beams; i++)
        {
            var (from, to) = (Angle(i), Angle(i + (i % 2 == 0 ? 0.34f : 0.16f)));
            brush.Quad(centre, centre, centre + to * reach, centre + from * reach, Near, Far);
        }
    }

    static Vector2 Angle(float beam)
    {
        var (sin, cos) = MathF.SinCos(beam / Beams * MathF.Tau + (float)(Time.RealNow / TurnTime % 1) * MathF.Tau);
        return new(sin, cos);
    }
}
