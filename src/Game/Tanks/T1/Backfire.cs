/*
 * Builds an exhaust flame from the parts of a muzzle fire.
 */
using Game.Combat.Effects;

namespace Game.Tanks.T1;

/// <summary>An exhaust spits fire.</summary>
[Resource(Path)]
sealed class Backfire : Template
{
    public const string Path = "Effects/Backfire";

    static readonly MuzzleFire Fire = new() { Size = 0.8f, Length = 2, Petals = 4, Spread = new(15, 35), Smoke = 9, Sparks = 8 };

    protected override SceneObject Build(string name)
    {
        // The size becomes the root's scale, so the parts added below it shrink to 0.8 together.
        var fire = new SceneObject(name, scale: new(Fire.Size)) { new EndsItself() };
        foreach (var part in Fire.Parts())
            fire.Add(part);
        return fire;
    }
}
