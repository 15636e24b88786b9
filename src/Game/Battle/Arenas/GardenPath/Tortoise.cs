using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>It has hopped through the whole game in chalk, and then out of its shell, on which it hops on. Tanks bump against the shell.</summary>
[Resource("Arenas/Tortoise")]
sealed class Tortoise : Belonging<TortoiseModel>
{
    static readonly Clip Hopping = new Clip("hopping") { IsEndless = true }
        .Move(TortoiseModel.Body, [(0, default), (0.1f, new(0, 0.35f, 0)), (0.25f, new(0, 0.55f, 0)), (0.4f, new(0, 0.35f, 0)), (0.5f, default), (0.9f, default)]);

    protected override Vector3 Size => new(6, 4, 7);
    protected override Clip Habit => Hopping;
}
