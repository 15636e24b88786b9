using Game.Battle.Chapters.E3.Eggs;
using Game.Battle.Chapters.E4.Bedtime;
using Game.Battlefield.Ballroom;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8;

/// <summary>Who comes when the party is over: those whom the player has met on his way.</summary>
static class Friends
{
    /// <summary>The one who cannot sleep yet: the duck.</summary>
    public const int Restless = 3;

    /// <summary>What they look like, where they stand, seen from the player, and how they cheer. The first is the night light.</summary>
    public static IEnumerable<(SceneObject Look, Vector3 Place, Sound Voice, float Pitch)> All()
    {
        yield return (Model.Of<WindUpLampModel>().Stand(), new(-3.4f, 0, 2.2f), Jingle.Bell, 1);
        yield return (Model.Of<ChickTimerModel>().Stand().Scaled(0.45f), new(4, 0, 3), BattlefieldSounds.Noticed, 1.3f);
        yield return (Model.Of<WagonModel>().Stand(), new(8.5f, 0, -1), HouseSounds.Whistle, 1);
        yield return (Model.Of<DuckModel>().Stand(), new(-7.5f, 0, -0.5f), BattlefieldSounds.Squeak, 1);
        yield return (new GuestModel(isPink: true).Stand(), new(-4, 0, -3.6f), BattlefieldSounds.Salute, 1.12f);
        yield return (new GuestModel(isPink: false).Stand(), new(4.4f, 0, -3.4f), BattlefieldSounds.Salute, 0.84f);
        yield return (Model.Of<SnowmanModel>().Stand(), new(7.6f, 0, 4.6f), BattlefieldSounds.Bells, 1);
    }

    static SceneObject Scaled(this SceneObject look, float scale)
    {
        look.LocalScale = new(scale);
        return look;
    }
}
