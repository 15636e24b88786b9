namespace Game.Garage.Days.Promotions;

/// <summary>A round step with a golden rim, for something that one should look up to.</summary>
sealed class PedestalModel : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 0.12f;

    protected override void Draw(Pen pen)
    {
        pen.In(0xE5482F, 0.2f).Lathe(56, (0.62f, 0), (0.62f, 0.04f), (0.57f, 0.06f), (0, 0.06f));
        pen.In(0xFFF1D6, 0.25f).Lathe(56, (0.54f, 0.06f), (0.54f, Height - 0.02f), (0.52f, Height), (0, Height));
        pen.In(0xF0B04A, 0.55f).Lathe(56, (0.555f, 0.06f), (0.565f, 0.075f), (0.555f, 0.09f), (0.53f, 0.09f));
    }
}
