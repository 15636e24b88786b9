using Game.Combat.Effects;

namespace Game.Tanks.T1;

/// <summary>An exhaust spits fire.</summary>
[Resource(Path)]
sealed class Backfire : Template
{
    public const string Path = "Effects/Backfire";

    static readonly MuzzleFire Fire = new() { Size = 0.55f, Length = 1.8f, Petals = 3, Spread = new(15, 35), Smoke = 8, Sparks = 6 };

    protected override SceneObject Build(string name)
    {
        var fire = new SceneObject(name, scale: new(Fire.Size)) { new EndsItself() };
        foreach (var part in Fire.Parts())
            fire.Add(part);
        return fire;
    }
}
