namespace Game.Garage.Days.Train;

/// <summary>White clouds that rise from a chimney, one after the other.</summary>
sealed class Steam : Graphic
{
    const int Clouds = 4;

    /// <summary>Seconds that a cloud is seen, and units that it rises.</summary>
    const float Length = 1.8f, Rise = 62;

    protected override void Paint(Brush brush)
    {
        for (var i = 0; i < Clouds; i++)
        {
            var part = (float)((Time.RealNow / Length + (double)i / Clouds) % 1);
            var size = 16 + 34 * part;
            brush.Box(Area.Around(new(18 * part * part, Rise * Ease.Out(part)), new(size)), Looks.Plain with { Top = new(1, 1, 1, 0.9f * (1 - part)) }, size / 2);
        }
    }
}
