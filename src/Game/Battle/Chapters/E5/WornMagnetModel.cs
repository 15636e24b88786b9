namespace Game.Battle.Chapters.E5;

/// <summary>What the Collector wears behind his guns, broader than himself: one knows him by it from afar.</summary>
sealed class WornMagnetModel : Model
{
    const float Bend = 1.1f, Lean = -32, Scale = 0.55f;

    static readonly Paint Lacquer = new(0xF0402F, 0.45f, glow: 0.12f);

    protected override void Draw(Pen pen) => MagnetModel.DrawGrin(pen.At(new(0, Bend, 0), turn: new(Lean, 0, 0), scale: Scale), Lacquer);

    /// <summary>Where a nail hangs by its head, and points away.</summary>
    /// <param name="number">They hang on both poles by turns, and spread like hair.</param>
    public static (Vector3 Head, Quaternion Turn) SeatOf(int number)
    {
        var (side, fan) = (number % 2 == 0 ? 1 : -1, number / 2 % 5 * 2 % 5 - 2); // the middle of a pole is not the first to fill
        var upright = Space.Turn(Lean, 0);
        return (new Vector3(0, Bend, 0) + Vector3.Transform(new Vector3(side * MagnetModel.Radius + 0.35f * fan, MagnetModel.Tip, 0.3f - 0.2f * (number / 10)) * Scale, upright), upright * Space.Turn(0, 0, -18 * fan) * Space.Turn(-90, 0));
    }
}
