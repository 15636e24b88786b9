using Game.Combat;
using Game.Framework.Sounds;

namespace Game.Battle.Lessons;

/// <summary>Tells the player with paper and bells that he has done what a lesson wanted.</summary>
sealed class Praise : VComponent
{
    protected override void OnEnable() => TeachStep.onFinished += Cheer;
    protected override void OnDisable() => TeachStep.onFinished -= Cheer;

    static void Cheer(TeachStep step)
    {
        if (BaseCampObject.localCampObject is { } player)
            Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(player.Object.Position));
        InterfaceSounds.Go.Play();
    }
}
