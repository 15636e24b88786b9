using Game.Battle.Chapters.E3.Eggs;
using Game.Battle.Chapters.E4.Bedtime;
using Game.Battlefield.Ballroom;
using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E8;

/// <summary>Who comes when the party is over: those whom the player has met on his way.</summary>
static class Friends
{
    /// <summary>What they look like, and where they stand, seen from the player. The first is the night light.</summary>
    public static IEnumerable<(SceneObject Look, Vector3 Place)> All()
    {
        yield return (Model.Of<WindUpLampModel>().Stand(), new(-3.4f, 0, 2.2f));
        yield return (Model.Of<ChickTimerModel>().Stand().Scaled(0.45f), new(4, 0, 3));
        yield return (Model.Of<WagonModel>().Stand(), new(8.5f, 0, -1));
        yield return (Model.Of<DuckModel>().Stand(), new(-7.5f, 0, -0.5f));
        yield return (new GuestModel(isWhite: true).Stand(), new(-4, 0, -3.6f));
        yield return (new GuestModel(isWhite: false).Stand(), new(4.4f, 0, -3.4f));
        yield return (Model.Of<SnowmanModel>().Stand(), new(7.6f, 0, 4.6f));
    }

    static SceneObject Scaled(this SceneObject look, float scale)
    {
        look.LocalScale = new(scale);
        return look;
    }
}
