namespace Game.Combat.Missiles;

/// <summary>The missiles of one family of launchers.</summary>
public abstract class MissileTable : TemplateTable<MissileKind>
{
    protected override SceneObject Build(string name, MissileKind row) => row.Build(name);
}
