using Game.Combat;
using Game.Presentation.Cameras;

namespace Game.Battle.Levels;

/// <summary>Lets the camera look at something for a moment that the player has to know of. Nobody hurts him while he doesn't see himself.</summary>
public static class Glance
{
    /// <param name="seconds">For how long.</param>
    public static void At(SceneObject thing, float seconds = 1.7f)
    {
        if (NetTankBody.Player is not { } player || Scene.Find<SmoothFollow>() is not { } rig)
            return;
        rig.Target = thing;
        player.SerAPI_InvincibleDuration(Math.Max(seconds, player.ProtectedFor));
        rig.After(seconds, static () => (BaseCampObject.localCampObject as NetTankBody)?.SetTargetForCameraFollow());
    }
}
