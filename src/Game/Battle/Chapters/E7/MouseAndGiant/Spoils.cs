using Game.Ai.Navigation;
using Game.Combat;
using Game.Presentation.Audio;
using Game.Tanks.T101;

namespace Game.Battle.Chapters.E7;

/// <summary>When the giant has burnt, his toolbox flies out, and comes down beside the player: the mouse is still to come, and its friends.</summary>
sealed class Spoils : VComponent
{
    /// <summary>Seconds that it is in the air, and metres from the player to where it comes down.</summary>
    const float Flight = 1.2f, Beside = 3.2f;

    protected override void OnStart() => Object.Get<T101Tank>().onSetToMausMode += () => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        if (BaseCampObject.localCampObject is not { } player)
            yield break;
        var (from, place) = (Object.Position, player.Object.Position);
        var aside = Vector3.Cross((place - from) with { Y = 0 }, Vector3.UnitY).Normalised() * Beside;
        if (Vector3.Dot(aside, place) > 0)
            aside = -aside; // towards the middle of the moon
        var to = NavGround.instance!.Nearest(place + aside);
        var (box, jump) = (Template.Make("Props/Toolbox", at: Scene.Active.PointToLocal(from)), VTool_Tank.GetParabolaStartVecPos(from, to, Flight));
        for (var seconds = 0f; seconds < Flight; seconds += Time.Step)
        {
            box.Position = VTool_Tank.GetParabolaPosition(from, jump, World.Gravity.Y, seconds);
            yield return Wait.Step;
        }
        box.Position = to;
        HouseSounds.Boing.PlayAt(to, pitch: 1.5f);
    }
}
