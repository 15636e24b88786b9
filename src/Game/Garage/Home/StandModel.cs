/*
 * Builds a round foot that stays still and, as a piece of its own named "plate", the gear and the
 * top that can turn on it. What is drawn with pen belongs to the foot, what is drawn with plate or
 * brass turns.
 */
namespace Game.Garage.Home;

/// <summary>The turntable on which the player's tank stands: a brass gear on a wooden foot. Its part "plate" turns.</summary>
sealed class StandModel : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 0.34f;

    const float Radius = 1.72f;
    const int Teeth = 32;

    protected override void Draw(Pen pen)
    {
        pen.In(0xB9804F, 0.04f).Shaded(Grain).Lathe(64, (Radius + 0.42f, 0), (Radius + 0.42f, 0.07f), (Radius + 0.34f, 0.12f), (Radius + 0.02f, 0.13f));
        pen.In(0xC98A3A, 0.35f).Lathe(64, (Radius + 0.06f, 0.12f), (Radius + 0.06f, 0.16f), (Radius - 0.1f, 0.16f));
        // Eight studs, 45 degrees apart, the first at 22.5.
        for (var i = 0; i < 8; i++)
            pen.In(0xE8B45A, 0.5f).At(default, new(0, i * 45 + 22.5f, 0)).Disc(new(0, 0.11f, Radius + 0.24f), Vector3.UnitY, 0.05f, 0.035f);

        var plate = pen.Piece("plate", at: new(0, 0.15f, 0));
        var brass = plate.In(0xD89A3C, 0.42f);
        brass.Lathe(64, (Radius - 0.1f, 0), (Radius - 0.08f, 0.02f), (Radius - 0.08f, 0.13f), (Radius - 0.12f, 0.16f), (Radius - 0.2f, 0.16f));
        // With 32 teeth one stands every 11.25 degrees.
        for (var i = 0; i < Teeth; i++)
            brass.At(default, new(0, i * 360f / Teeth, 0)).Box(0, 0.075f, Radius - 0.02f, 0.15f, 0.1f, 0.16f, 0.025f);
        // The plate starts 0.15 above the ground, so its top lies at 0.19 in its own coordinates
        // to reach Height.
        var top = Height - 0.15f;
        plate.In(0xF3E3C2, 0.08f).Lathe(64, (Radius - 0.2f, 0.15f), (Radius - 0.22f, top), (Radius - 0.5f, top));
        plate.In(0xD9573C, 0.08f).Lathe(64, (Radius - 0.5f, top), (Radius - 0.62f, top));
        plate.In(0xC08A58, 0.05f).Shaded(Grain).Lathe(64, (Radius - 0.62f, top), (0, top));
    }

    /// <summary>
    /// The noise changes about eleven times faster along z than along x, which draws it out into
    /// streaks along x.
    /// </summary>
    static Color Grain(Vector3 at, Color wood) => wood * (0.88f + 0.2f * Noise.Rough(new(at.X * 1.1f, 3, at.Z * 12)));
}
