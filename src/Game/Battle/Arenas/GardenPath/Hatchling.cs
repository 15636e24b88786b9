using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>The child of the <see cref="Tortoise"/>, with an eggshell on its head. It does all that its parent does.</summary>
[Resource("Arenas/Hatchling")]
sealed class Hatchling : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Lively.Stand<TortoiseModel>(Tortoise.Hopping);
        look.Part(TortoiseModel.Crown).Add(new SceneObject("hat", scale: new(2.3f)) { Model.Of<EggHatModel>().Stand() });
        return new(name) { new Obstacle { Size = new(2.4f, 2, 2.4f) }, new("size", scale: new(0.44f)) { look } };
    }
}
