/*
 * Small templates and components that the tests make by path: a tank with wired parts, a table of
 * shells and a yard with lasting music. The tests rely on their numbers and names, so a change
 * here has to be followed there.
 */
namespace Tests.Scenes;

/// <summary>A tank as games write them: inner parts come first, so that the turret can refer to them.</summary>
[Resource("Tests/ToyTank")]
public sealed class ToyTank : Template
{
    /// <summary>
    /// The layer is given to the root alone and holds for the parts below, down to the muzzle.
    /// Three values of z with two sides each give six wheels.
    /// </summary>
    protected override SceneObject Build(string name) => new(name, layer: Layer.Tank)
    {
        new("turret", at: new(0, 0.55f, 0))
        {
            new("gun", at: new(0, 0.1f, 0.4f)) { new("muzzle", out var muzzle, at: new(0, 0, 1.2f)) },
            new ToyTurret { Muzzle = muzzle },
        },
        from z in (float[])[-0.9f, 0, 0.9f]
        from side in (float[])[-0.8f, 0.8f]
        select new SceneObject("wheel", at: new(side, 0, z)) { new ToyWheel() },
    };
}

public sealed class ToyTurret : Component
{
    public required SceneObject Muzzle { get; init; }
}

public sealed class ToyWheel : Component;

/// <summary>Metres a second.</summary>
public sealed record ToyShell(float Speed);

[Resource("Tests/Shells")]
public sealed class ToyShells : TemplateTable<ToyShell>
{
    /// <summary>
    /// A key is the end of a path: "Tests/Shells/Fast" is built with a speed of 18.
    /// </summary>
    protected override IReadOnlyDictionary<string, ToyShell> Rows { get; } = new Dictionary<string, ToyShell> { ["Slow"] = new(12), ["Fast"] = new(18) };

    protected override SceneObject Build(string name, ToyShell shell) => new(name, layer: Layer.TankShell) { new ToyShellBody { Shell = shell } };
}

public sealed class ToyShellBody : Component
{
    public required ToyShell Shell { get; init; }
}

/// <summary>A scene with music that no scene change may end.</summary>
[Resource("Tests/Yard")]
public sealed class ToyYard : Template
{
    /// <summary>
    /// The music is only asked for by its path, so a second yard finds it there instead of adding
    /// another.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new Lasting("Tests/Music"),
        new("tree", at: new(130, 1, 150), turn: new(0, 90, 0), tag: "Green"),
    };
}

[Resource("Tests/Music")]
public sealed class ToyMusic : Template
{
    protected override SceneObject Build(string name) => new(name);
}
