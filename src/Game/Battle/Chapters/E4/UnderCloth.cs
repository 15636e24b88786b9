using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Surroundings;

namespace Game.Battle.Chapters.E4;

/// <summary>Two eyes look out from under the pillow where the player hides.</summary>
sealed class UnderCloth : VComponent
{
    SceneObject? eyes;

    protected override void OnUpdate()
    {
        var isHidden = NetTankBody.Player is { } player && BushReginController.CheckInBush(player.Object.Position);
        if (isHidden == (eyes.Alive() != null))
            return;
        eyes.Alive()?.Destroy();
        eyes = isHidden ? Eyes.Over((NetTankBody)BaseCampObject.localCampObject!) : null;
    }
}
