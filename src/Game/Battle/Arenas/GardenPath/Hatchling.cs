using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>The child of the <see cref="Tortoise"/>, with an eggshell on its head. It hops along where no tank comes.</summary>
static class Hatchling
{
    /// <param name="yaw">In degrees: 0 if one looks at it along z.</param>
    public static SceneObject Build(Vector3 place, float yaw) => new("hatchling", at: place, turn: new(0, yaw, -18), scale: new(0.56f)) { Lively.Stand<HatchlingModel>(Tortoise.Hopping) };

    sealed class HatchlingModel : TortoiseModel
    {
        protected override bool IsChild => true;
    }
}
