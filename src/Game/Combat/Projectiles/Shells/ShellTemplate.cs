namespace Game.Combat.Projectiles.Shells;

/// <summary>A shell that only one tank fires. It lies beside that tank, under the path "1ExplosionObjects/0CommonType/" and its name.</summary>
abstract class ShellTemplate : Template
{
    protected abstract ShellKind Kind { get; }

    protected sealed override SceneObject Build(string name) => Kind.Build(name);
}
