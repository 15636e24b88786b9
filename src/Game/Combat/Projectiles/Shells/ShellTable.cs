namespace Game.Combat.Projectiles.Shells;

/// <summary>Builds the shells of one family of guns. Their kinds are the rows.</summary>
abstract class ShellTable : TemplateTable<ShellKind>
{
    protected sealed override SceneObject Build(string name, ShellKind row) => row.Build(name);
}
