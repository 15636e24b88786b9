using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>It has hopped through the whole game in chalk, and does not stop there. Tanks bump against its foot, and its shell behind it.</summary>
[Resource("Arenas/Tortoise")]
sealed class Tortoise : Belonging<TortoiseModel>
{
    public static readonly Clip Hopping = new Clip("hopping") { IsEndless = true }
        .Move(TortoiseModel.Body, [(0, default), (0.1f, new(0, 0.5f, 0)), (0.3f, new(0, 0.85f, 0)), (0.5f, new(0, 0.5f, 0)), (0.6f, default), (1.1f, default)]);

    protected override Vector3 Size => new(6, 4, 7);
    protected override Clip Habit => Hopping;
}
