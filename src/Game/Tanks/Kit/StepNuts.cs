namespace Game.Tanks.Kit;

/// <summary>
/// Brass nuts along the pinstripes of a tank, one for each step that its player has taken at this level, in a group for each property. With the next level
/// they make room for a star: see <see cref="KeyStars"/>. Only the stand in his home shows them.
/// </summary>
public sealed class StepNuts : Component, IStaysOnModel
{
    /// <summary>Steps between two groups, and how much larger a new nut is when it comes.</summary>
    const float Gap = 0.7f, Growth = 5;

    readonly List<SceneObject> nuts = [], newest = [];
    int[] shown = [];
    Spring arrival = new(420, 17);

    /// <param name="steps">For each property, how many are taken.</param>
    /// <param name="most">How many there can be of each.</param>
    public void Show(int[] steps, int most)
    {
        if (steps.SequenceEqual(shown))
            return;
        if (Object.FindPart("hull") is not { } hull || hull.FindBelow<ModelView>()?.Shape is not ModelPiece { Model: TankModel { Hull: var measures } })
            return;
        foreach (var nut in nuts)
            nut.Destroy();
        nuts.Clear();
        newest.Clear();
        var (end, length) = measures.Stripe;
        var step = length / (steps.Length * (most + Gap));
        for (var group = 0; group < steps.Length; group++)
            for (var i = 0; i < steps[group]; i++)
                foreach (var side in new[] { -1, 1 })
                {
                    var nut = hull.Add(Model.Of<StepNutModel>().Stand());
                    (nut.LocalPosition, nut.LocalRotation) = (new(end.X * side, end.Y, end.Z - (group * (most + Gap) + i + 0.5f) * step), Space.Turn(0, side > 0 ? 0 : 180));
                    nuts.Add(nut);
                    if (group < shown.Length && i == shown[group])
                        newest.Add(nut);
                }
        arrival.Jump(steps.Sum() == shown.Sum() + 1 ? 1 : 0);
        shown = steps;
    }

    protected override void OnUpdate()
    {
        if (arrival.Value == 0)
            return;
        arrival.Follow(0, Time.RealDelta);
        foreach (var nut in newest)
            nut.LocalScale = new(1 + MathF.Max(arrival.Value, -0.06f) * Growth);
    }
}
