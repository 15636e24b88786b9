using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>Whoever cannot sleep counts it. It lies in a wall of boxes, and fills three cells of it.</summary>
[Resource("Levels/CountedSheep")]
sealed class CountedSheep : Belonging<CountedSheepModel>
{
    protected override Vector3 Size => new(9, 3, 3);
    protected override bool IsAlive => true;
}
