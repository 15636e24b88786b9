using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>It has a log for lunch, and tells what one can do with wooden legs. It got it from the trunk of the <see cref="TrunkSlice"/>.</summary>
[Resource("Props/Beaver")]
sealed class Beaver : Belonging<BeaverModel>
{
    /// <summary>From one lunge of its teeth to the next.</summary>
    const float Seconds = 2.4f;

    static readonly Clip Gnawing = LetFly(new Clip("gnawing") { IsEndless = true }
        .Turn(BeaverModel.Head, [(0, default), (0.15f, new(4, 0, 0)), (0.3f, default), (0.45f, new(4, 0, 0)), (0.6f, default), (Seconds, default)])
        .Turn(BeaverModel.Tail, [(0, default), (1, default), (1.25f, new(0, 0, 9)), (1.5f, default), (Seconds, default)]));

    protected override Vector3 Size => new(6, 3, 4);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-3.1f, 2.9f), size: new(5.4f, 5.8f))];
    protected override Clip Habit => Gnawing;

    /// <summary>One chip after the other comes from its teeth, hangs in the air, and falls.</summary>
    static Clip LetFly(Clip clip)
    {
        const int Steps = 24;
        const float Between = 0.37f; // from chip to chip, as a share of the whole time
        for (var i = 0; i < BeaverModel.Chips.Length; i++)
        {
            var (chip, from, begin) = (BeaverModel.Chip(i), BeaverModel.Bite - BeaverModel.Chips[i], Between * i);
            clip.Move(chip, Keys(share => MathF.Pow(1 - share, 6) * from - new Vector3(0, 1.2f * share * share * share, 0)), Ease.Linear)
                .Scale(chip, Keys(static share => new(MathF.Min(1, 8 * MathF.Min(share, 1 - share)))), Ease.Linear);

            (float, Vector3)[] Keys(Func<float, Vector3> at) => [.. from step in Enumerable.Range(0, Steps + 1) select (Seconds * step / Steps, at(((float)step / Steps + begin) % 1))];
        }
        return clip;
    }
}
