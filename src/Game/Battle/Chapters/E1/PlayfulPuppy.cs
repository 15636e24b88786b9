using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The first whom one meets in this game. He wants to play: his tail says so.</summary>
[Resource("Props/PlayfulPuppy")]
sealed class PlayfulPuppy : Belonging<PlayfulPuppyModel>
{
    static readonly Clip Wagging = new Clip("wagging") { IsEndless = true }
        .Turn(PlayfulPuppyModel.Tail, [.. from i in Enumerable.Range(0, 17) select (i * 0.2f, new Vector3(0, 0, i % 2 == 0 ? 18 : -18))]);

    protected override Vector3 Size => new(6, 4, 4);
    protected override Clip Habit => Wagging;
}
