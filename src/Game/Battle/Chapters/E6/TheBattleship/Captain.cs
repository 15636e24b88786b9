using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>The captain of a paper boat is proud as long as it swims. Then somebody pulls the plug beside it.</summary>
static class Captain
{
    /// <summary>Degrees by which the boat leans back, for one looks down on it.</summary>
    const float Lean = 50;

    static readonly Clip Reeling = new Clip("reeling") { IsEndless = true }
        .Move(PaperBoatModel.Boat, [(0, default), (0.5f, new(0, 0.35f, 0)), (1.1f, default), (1.5f, new(0, 0.2f, 0)), (2, default)])
        .Turn(PaperBoatModel.Boat, [(0, new(0, -8, -7)), (1, new(0, 8, 6)), (2, new(0, -8, -7))]);

    /// <param name="water">On which it swims.</param>
    public static SceneObject Build(Vector3 at, SceneObject water)
    {
        water.Add(new SceneObject("boat", at: at, turn: new(Lean, 0, -12), scale: new(1.55f)) { Lively.Stand<PaperBoatModel>(Reeling) });
        return new("captain", at: at) { new Obstacle { Size = new(7, 3, 3.4f) }, BlindSpot.Build(at: new(0.3f, 6), size: new(6, 6)) };
    }
}
