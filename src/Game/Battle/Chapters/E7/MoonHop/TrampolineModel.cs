namespace Game.Battle.Chapters.E7;

/// <summary>On the moon even a place to stand is a trampoline, with rings like a target: one sees where to land.</summary>
sealed class TrampolineModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 2.3f;

    static readonly Paint Frame = new(0x6A3A9A, 0.3f), Red = new(0xD8463A, 0.1f), White = new(0xFFF4DC, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.In(Frame).Hoop(new(0, 0.05f, 0), Vector3.UnitY, Radius, 0.13f, segments: 44);
        foreach (var (i, share) in new[] { 0.96f, 0.7f, 0.42f }.Index())
            pen.In(i % 2 == 0 ? Red : White).Disc(new(0, 0.02f + 0.012f * i, 0), Vector3.UnitY, Radius * share, 0.015f, segments: 40);
    }
}
