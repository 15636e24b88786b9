namespace Game.Devices.Wormholes;

/// <summary>The drain of a wash basin: a steel ring, a cross, and a dark hole full of turning water.</summary>
sealed class DrainModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.35f;

    static readonly Paint Steel = new(0xC9D2DA, 0.6f), Dark = new(0x10202C, 0.2f);

    protected override void Draw(Pen pen)
    {
        pen.In(Dark).Disc(new(0, 0.005f, 0), Vector3.UnitY, Radius, 0.03f, segments: 32);
        pen.In(Steel).Hoop(new(0, 0.02f, 0), Vector3.UnitY, Radius, 0.09f, segments: 36);
        pen.In(Steel).Box(0, 0.03f, 0, Radius * 2, 0.05f, 0.1f, 0.02f);
        pen.In(Steel).Box(0, 0.03f, 0, 0.1f, 0.05f, Radius * 2, 0.02f);
        pen.In(Steel).Disc(new(0, 0.03f, 0), Vector3.UnitY, 0.2f, 0.05f);
    }
}
