using Game.Combat;
using Game.Presentation.Cameras;

namespace Game.Battle.Arenas;

/// <summary>Who fights for himself has no side of the map: the camera looks at all of it from where he starts, and not at the wall behind him.</summary>
public sealed class BrawlView : VComponent
{
    protected override void OnCreate() => BaseCampObject.onSetLocalTeamID += Turn;
    protected override void OnDestroy() => BaseCampObject.onSetLocalTeamID -= Turn;

    static void Turn(int team)
    {
        if (team is not (1 or 2) && BaseCampObject.localCampObject is { } player && Camera.Main?.Object.FindAbove<SmoothFollow>() is { } rig)
            rig.Object.Rotation = Space.Turn(0, player.Object.Position.Z > 0 ? 180 : 0);
    }
}
