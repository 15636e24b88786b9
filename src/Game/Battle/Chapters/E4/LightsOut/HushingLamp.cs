/*
 * Places the lamp that hushes as a belonging of 3 by 4 by 3 metres, with one blind spot beside its
 * middle.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Only for show: no switch puts it out.</summary>
[Resource("Levels/HushingLamp")]
sealed class HushingLamp : Belonging<HushingLampModel>
{
    protected override Vector3 Size => new(3, 4, 3);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(0.5f, 4), size: new(3, 2))];
    protected override bool IsAlive => true;
}
