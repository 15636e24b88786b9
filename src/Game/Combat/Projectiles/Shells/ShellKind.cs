using Game.Combat.Effects;

namespace Game.Combat.Projectiles.Shells;

/// <summary>What makes one kind of shell: how it works, flies, looks and sounds. Its damage stands in the table of shell properties.</summary>
sealed record ShellKind
{
    /// <param name="draw">Draws the shell, its tail at the pen, with y along its flight.</param>
    /// <param name="trail">Of the light that it draws behind it, as <c>0xRRGGBB</c>: from above, that tells it from the others.</param>
    public ShellKind(Action<Pen> draw, uint trail) => (Model, Trail) = (new(draw), Color.Hex(trail));

    public ShellModel Model { get; }
    public Color Trail { get; }

    /// <summary>Makes the component that flies it.</summary>
    public Func<BaseTankShell> Make { get; init; } = () => new();

    /// <summary>Makes what it carries, such as small bombs.</summary>
    public Func<SceneObject[]>? Load { get; init; }

    /// <summary>Its own gravity; without one it flies straight on.</summary>
    public Func<AccelateForce>? Fall { get; init; }

    /// <summary>Metres: half its breadth.</summary>
    public float Radius { get; init; } = 0.1f;

    /// <inheritdoc cref="BaseTankShell.Report"/>
    public Sound? Report { get; init; }

    /// <summary>What is heard over the shot.</summary>
    public Sound? Accent { get; init; }

    /// <summary>Whether a flame drives it.</summary>
    public bool IsRocket { get; init; }

    /// <param name="name">Of its <see cref="ExplosionObjectType"/>.</param>
    public SceneObject Build(string name)
    {
        var shell = Make();
        (shell.TrailLight, shell.Report, shell.LaunchAccent) = ((Trail, Radius), Report, Accent);
        var made = new SceneObject(name, layer: Layer.TankShellInit)
        {
            new NetObject(),
            new Body { IsProjectile = true, HasGravity = false },
            new SphereCollider { Radius = Radius },
            shell,
            new ShellPropertySetter(),
            new("look") { new SmoothMotion(), Model.Stand() },
        };
        if (Fall != null)
            made.Add(Fall());
        if (IsRocket)
            made.Find("look")!.Add(new SceneObject("flame", at: new(0, 0, -ShellModel.Length / 2), turn: new(0, 180, 0)) { new Particles { Recipe = RocketFlame.Recipe } });
        foreach (var part in Load?.Invoke() ?? [])
            made.Add(part);
        return made;
    }
}
