namespace Game.Battle.Chapters.E6;

/// <summary>A hairdryer in its true size beside a toy. The pen is where one holds it; it blows along z, and its handle leads down.</summary>
sealed class DryerModel : Model
{
    /// <summary>Where the air comes out.</summary>
    public static readonly Vector3 Mouth = new(0, Up, 3.1f);

    /// <summary>How high its barrel is above the hand, in metres.</summary>
    const float Up = 2.1f;

    static readonly Paint Shell = new(0xFF4F90, 0.4f, glow: 0.12f), Band = new(0xFFFFFF, 0.3f, glow: 0.2f), Dark = new(0x5A2348, 0.15f), Lamp = new(0xFFE27A, 0, glow: 1);

    /// <param name="pushed">From 0, off, to 1.</param>
    public static Vector3 SwitchAt(float pushed) => new(-0.62f, float.Lerp(-0.95f, -0.6f, pushed), 0);

    protected override Baking Baking => Baking.Flying with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        pen.In(Shell).Bolster(20, (new(0, Up, 0), 0.8f), (new(0, 0, -0.05f), 0.62f), (new(0, -1.5f, -0.25f), 0.7f));
        var barrel = pen.Along(new(0, Up, 0), Vector3.UnitZ);
        barrel.In(Shell).Lathe(32, (0, -2.2f), (0.8f, -2.1f), (1.25f, -1.75f), (1.5f, -1.1f), (1.55f, -0.4f), (1.4f, 0.6f), (1.1f, 1.5f), (1, 1.8f));
        barrel.In(Band).Hoop(new(0, 1.75f, 0), Vector3.UnitY, 1, 0.2f, segments: 28);
        barrel.In(Shell).Lathe(32, (0.9f, 1.8f), (1.2f, 3.1f), (1, 3.1f));
        barrel.In(Dark).Lathe(24, (1, 3.1f), (0.8f, 2.5f), (0, 2.5f));
        barrel.In(Band).Hoop(new(0, -1.55f, 0), Vector3.UnitY, 1.3f, 0.2f, segments: 28);
        pen.Piece("switch", at: SwitchAt(0)).In(Band).Egg(default, new(0.22f, 0.3f, 0.3f), segments: 18);
        pen.Piece("lamp").In(Lamp).Ball(new(-1.5f, Up, -0.3f), 0.26f, segments: 16);
    }
}
