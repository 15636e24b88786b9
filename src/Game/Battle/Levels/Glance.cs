using Game.Combat;
using Game.Presentation.Cameras;

namespace Game.Battle.Levels;

/// <summary>Lets the camera look at something for a moment that the player has to know of.</summary>
public static class Glance
{
    /// <param name="seconds">For how long.</param>
    public static void At(SceneObject thing, float seconds = 1.7f)
    {
        if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } || Scene.Find<SmoothFollow>() is not { } rig)
            return;
        rig.Target = thing;
        rig.After(seconds, static () => (BaseCampObject.localCampObject as NetTankBody)?.SetTargetForCameraFollow());
    }
}
