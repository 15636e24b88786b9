using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>It was here before the path, draws a game on it in chalk, and looks up at whoever comes along.</summary>
[Resource("Arenas/Tortoise")]
sealed class Tortoise : Belonging<TortoiseModel>
{
    protected override Vector3 Size => new(9, 5, 9);
    protected override string Head => TortoiseModel.Head;
}
