namespace Game.Combat.Projectiles.Shells;

[Resource("1ExplosionObjects/1TankShellType")]
sealed class TankShells : TemplateTable<int>
{
    protected override IReadOnlyDictionary<string, int> Rows { get; } = Enum.GetNames<TankShellType>().ToDictionary(name => name, name => 0);

    protected override SceneObject Build(string name, int row) => new(name, layer: Layer.TankShellInit)
    {
        new NetObject(),
        new Body { IsProjectile = true, HasGravity = false }.As(out var body),
        new SphereCollider { Radius = 0.1f }.As(out var collider),
        new BaseTankShell { rigidBody = body, colider = collider },
        new ShellPropertySetter(),
    };
}
