namespace Game.Devices.Wormholes;

/// <summary>The open end of a pipe, with a collar, and arrows on the ground before it.</summary>
sealed class PipeEndModel : Model
{
    /// <summary>From its place to the wall behind it, in metres: half a cell of a map.</summary>
    public const float ToWall = 1.5f;

    static readonly Paint Brass = new(0xD8A64A, 0.55f), Dark = new(0x1C2226, 0.1f), Arrow = new(0xF2C94E, 0.1f);

    protected override void Draw(Pen pen)
    {
        const float Radius = 1.28f, Height = 0.8f;
        var pipe = pen.Along(new(0, Height, -ToWall), Vector3.UnitZ);
        pipe.In(Brass).Lathe(36, (Radius, -0.4f), (Radius, 0.1f), (Radius + 0.14f, 0.14f), (Radius + 0.14f, 0.42f), (Radius + 0.02f, 0.5f), (Radius - 0.16f, 0.5f), (Radius - 0.2f, 0));
        pipe.In(Dark).Lathe(30, (Radius - 0.18f, 0.06f), (0, 0.06f));
        for (var i = 0; i < 3; i++)
            foreach (var side in new[] { -1, 1 })
                pen.In(Arrow).At(new(side * 0.46f, 0.012f, -0.5f + i * 0.75f), turn: new(0, side * 45, 0)).Box(0, 0, 0, 1.45f, 0.024f, 0.28f, 0);
    }
}
