/*
 * Puts the parts of a default MuzzleFire on one object that ends itself, so new defaults in that
 * record change this too.
 */
namespace Game.Combat.Effects;

/// <summary>A gun fires along the object's forward.</summary>
[Resource("Effects/Muzzle")]
sealed class Muzzle : Template
{
    protected override SceneObject Build(string name)
    {
        var muzzle = new SceneObject(name) { new EndsItself() };
        foreach (var part in new MuzzleFire().Parts())
            muzzle.Add(part);
        return muzzle;
    }
}
