using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>He has just had a bath, and sits in warm air: his ears fly, and he loves it.</summary>
[Resource("Props/FluffyPuppy")]
sealed class FluffyPuppy : Belonging<FluffyPuppyModel>
{
    static readonly Clip Fluttering = new Clip("fluttering") { IsEndless = true }
        .Turn(FluffyPuppyModel.LeftEar, [.. Flutter(12)])
        .Turn(FluffyPuppyModel.RightEar, [.. Flutter(-12)]);

    protected override Clip Habit => Fluttering;

    static IEnumerable<(float Time, Vector3 By)> Flutter(float degrees) => from i in Enumerable.Range(0, 13) select (i * 0.13f, new Vector3(0, 0, i % 2 == 0 ? degrees : -degrees));
}
