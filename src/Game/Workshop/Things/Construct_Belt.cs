using Game.Devices.Belts;
using Game.Showcase;
using Game.Workshop.Blocks;

namespace Game.Workshop.Things;

/// <summary>A block with a belt on top, which leads to its right.</summary>
public sealed class Construct_Belt : ConstructObject
{
    static readonly Vector3[] Ways = [Vector3.UnitX, -Vector3.UnitZ, -Vector3.UnitX, Vector3.UnitZ];

    ConveyorType shown;

    /// <summary>Makes what lies on the block. Null if that can be no corner.</summary>
    public Func<ConveyorType, SceneObject>? Lay { get; init; }

    public override void OnPutInScene()
    {
        base.OnPutInScene();
        Object.FindBelow<BeltCourse>()?.LeadsHere = LeadsHere;
    }

    /// <summary>In the editor, other belts come and go.</summary>
    public override void OnMapChanged()
    {
        var place = Object.Children[0];
        if (Lay == null || BeltCourse.TypeFor(place, LeadsHere) is var type && type == shown)
            return;
        shown = type;
        var (belt, color) = (Lay(type), place.FindBelow<ModelView>()!.Color);
        Photographer.Strip(belt);
        foreach (var part in belt.FindAllBelow<ModelView>())
            part.Color = color; // it may be of glass
        BeltCourse.Replace(place, belt);
    }

    /// <summary>The map knows its neighbours: to look for them in the scene would take each belt as long as there are others.</summary>
    bool LeadsHere(Vector3 direction)
    {
        var way = MyRoot.Object.DirectionToLocal(direction);
        var turn = Array.FindIndex(Ways, other => Vector3.Dot(other, way) > 0.9f);
        return turn >= 0 && MyRoot.Blocks![pos + new XYZPos(-(int)Ways[turn].X, 0, -(int)Ways[turn].Z)] is { RawID: Block.Belt or Block.RisingBelt } before && before.Rotation % 4 == turn;
    }
}
