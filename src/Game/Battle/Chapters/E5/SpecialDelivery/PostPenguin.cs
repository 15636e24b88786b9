using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>He has licked a stamp for the parcels. It does not come off his tongue, however he tugs.</summary>
[Resource("Props/PostPenguin")]
sealed class PostPenguin : Belonging<PostPenguinModel>
{
    static readonly Clip Tugging = new Clip("tugging") { IsEndless = true }
        .Turn("tongue", [(0, default), (0.25f, new(0, 0, -5)), (0.5f, new(0, 0, 2)), (0.75f, new(0, 0, -5)), (1.1f, default), (3, default)]);

    protected override Vector3 Size => PostPenguinModel.Size;
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(2.4f, 4.2f), size: new(2.5f, 6)), BlindSpot.Build(at: new(3.9f, 3), size: new(8.5f, 2.5f))];
    protected override Clip Habit => Tugging;
}
