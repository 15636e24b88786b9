using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>He should keep watch before the fort, but nibbles at a biscuit, and has a paw on the next one already: on that the player begins.</summary>
[Resource("Props/HamsterKnight")]
sealed class HamsterKnight : Belonging<HamsterKnightModel>
{
    static readonly Clip Nibbling = new Clip("nibbling") { IsEndless = true }
        .Turn(HamsterKnightModel.Head, [(0, default), (0.15f, new(2, 0, 0)), (0.3f, default), (0.45f, new(2, 0, 0)), (0.6f, default), (0.75f, new(2, 0, 0)),
            (0.9f, default), (1.5f, new(0, 0, 3)), (2.6f, new(0, 0, 3)), (3, default)]);

    protected override Vector3 Size => new(6, 4.4f, 5.3f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(2, 5), size: new(5.5f, 10))];
    protected override Clip Habit => Nibbling;
}
