using Game.Combat;
using Game.Presentation.Cameras;

namespace Game.Battle.Arenas;

/// <summary>
/// Who fights for himself has no side of the map: the camera looks at all of it from where he first starts, and not at the wall behind him. Who comes back elsewhere
/// keeps the view that he knows.
/// </summary>
public sealed class BrawlView : VComponent
{
    bool isTurned;

    protected override void OnCreate() => BaseCampObject.onSetLocalTeamID += Turn;
    protected override void OnDestroy() => BaseCampObject.onSetLocalTeamID -= Turn;

    void Turn(int team)
    {
        if (isTurned || team is 1 or 2 || BaseCampObject.localCampObject is not { } player || Camera.Main?.Object.FindAbove<SmoothFollow>() is not { } rig)
            return;
        isTurned = true;
        rig.Object.Rotation = Space.Turn(0, player.Object.Position.Z > 0 ? 180 : 0);
    }
}
