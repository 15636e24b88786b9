using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>It has gnawed a <see cref="GnawedPencil"/> nearly through, and so tells what one can do with wooden legs.</summary>
[Resource("Props/Beaver")]
sealed class Beaver : Belonging<BeaverModel>
{
    static readonly Clip Gnawing = new Clip("gnawing") { IsEndless = true }
        .Turn(BeaverModel.Head, [(0, default), (0.15f, new(5, 0, 0)), (0.3f, default), (0.45f, new(5, 0, 0)), (0.6f, default), (2, default)])
        .Turn(BeaverModel.Tail, [(0, default), (1, default), (1.25f, new(0, 0, 9)), (1.5f, default), (2, default)])
        .Turn(GnawedPencil.Top, [(0, default), (0.5f, new(0, 0, 2.5f)), (0.9f, new(0, 0, 0.5f)), (1.3f, new(0, 0, 3)), (2, default)]);

    protected override Vector3 Size => new(8, 3, 4);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-5, 2.9f), size: new(5.4f, 5.8f)), BlindSpot.Build(at: new(1.4f, 6.2f), size: new(2.4f, 5))];
    protected override Clip Habit => Gnawing;
}
