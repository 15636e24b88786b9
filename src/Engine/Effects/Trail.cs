namespace Engine.Effects;

/// <summary>A ribbon in the air along the way that its object has just gone. Disable it to end the ribbon; what is there fades.</summary>
public sealed class Trail : Visual<Trail>
{
    readonly AirWake wake;
    Vector3 last, heading;

    public Trail() => wake = new(this);

    public Color Color { get; set; } = Color.White;

    /// <summary>Metres at the object; it tapers.</summary>
    public float Width { get; set; } = 0.2f;

    /// <summary>How long the object's way can be seen.</summary>
    public float Seconds { get => wake.Seconds; set => wake.Seconds = value; }

    /// <summary>From 0, which covers what is behind, to 1, pure light with a white middle.</summary>
    public float Shine { get; set; }

    /// <summary>Removes the ribbon; a new one begins where the object is next. For what has been put elsewhere.</summary>
    public void Clear() => wake.Clear();

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        var place = Object.Position;
        heading = place == last ? heading : (place - last).Normalised();
        last = place;
        wake.Extend(place, heading);
    }

    protected override void OnShow()
    {
        wake.Break();
        last = Object.Position;
    }

    sealed class AirWake(Trail maker) : Wake(maker)
    {
        protected override void DrawLink(EffectBatch batch, in Point from, in Point to)
        {
            var (old, young) = (LeftOf(from), LeftOf(to));
            var width = maker.Width / 2;
            batch.Band(
                from.Place, batch.Side(from.Axis, from.Place) * width * old, maker.Color.Fade(old),
                to.Place, batch.Side(to.Axis, to.Place) * width * young, maker.Color.Fade(young), new(0.7f, 0.7f), maker.Shine, maker.Shine);
        }
    }
}
