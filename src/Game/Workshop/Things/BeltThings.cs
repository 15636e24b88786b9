using Game.Devices.Belts;
using Game.Workshop.Blocks;

namespace Game.Workshop.Things;

/// <summary>Blocks that carry on whatever stands on them.</summary>
[Resource("Construct/55"), Resource("Construct/56")]
sealed class BeltThings : Template
{
    protected override SceneObject Build(string name)
    {
        var belt = Draft(name == $"{Block.Belt}" ? "Devices/Belt" : "Devices/RisingBelt");
        if (name == $"{Block.Belt}")
            (belt.LocalPosition, belt.LocalRotation) = (new(0, CMapCommon.RECT_HEIGHT, 0), Space.Turn(0, 90)); // it leads ahead by itself
        return new(name) { belt, new Construct_Belt { HasBlock = true, canRotate = true, Lay = belt.Find<BeltCourse>()?.Lay } };
    }
}
