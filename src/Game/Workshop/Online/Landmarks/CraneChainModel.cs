namespace Game.Workshop.Online.Landmarks;

/// <summary>Links as large as a tank, and a rope above them that leads out of sight. It begins at the ball.</summary>
sealed class CraneChainModel : Model
{
    static readonly Paint Steel = new(0xA9B4C2, 0.5f), Rope = new(0x3A3E48, 0.3f);

    protected override void Draw(Pen pen)
    {
        const int Links = 4;
        const float Step = 0.95f, Length = 24; // metres
        for (var link = 0; link < Links; link++)
            pen.In(Steel).Hoop(new(0, 0.2f + Step * link, 0), link % 2 == 0 ? Vector3.UnitX : Vector3.UnitZ, 0.6f, 0.2f, segments: 12);
        pen.In(Rope).Rod(new(0, Links * Step - 0.3f, 0), new(0, Length, 0), 0.14f, segments: 6);
    }
}
