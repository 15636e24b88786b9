using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Everybody thought that it would win. It sleeps behind the starting line, where one can hide behind it.</summary>
[Resource("Arenas/Hare")]
sealed class Hare : Belonging<HareModel>
{
    protected override Vector3 Size => new(3.2f, 2.4f, 4);
    protected override bool IsAlive => true;
}
