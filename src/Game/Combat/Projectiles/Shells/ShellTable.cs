using Game.Combat.Effects;

namespace Game.Combat.Projectiles.Shells;

/// <summary>Builds the shells of one family of guns. Their kinds are the rows.</summary>
abstract class ShellTable : TemplateTable<ShellKind>
{
    protected override SceneObject Build(string name, ShellKind row)
    {
        var shell = row.Make();
        (shell.TrailLight, shell.LaunchAccent) = ((row.Trail, row.Radius), row.Accent);
        var made = new SceneObject(name, layer: Layer.TankShellInit)
        {
            new NetObject(),
            new Body { IsProjectile = true, HasGravity = false },
            new SphereCollider { Radius = row.Radius },
            shell,
            new ShellPropertySetter(),
            new("look") { new SmoothMotion(), row.Model.Stand() },
        };
        if (row.Fall != null)
            made.Add(row.Fall());
        if (row.IsRocket)
            made.Find("look")!.Add(new SceneObject("flame", at: new(0, 0, -ShellModel.Length / 2), turn: new(0, 180, 0)) { new Particles { Recipe = RocketFlame.Recipe } });
        foreach (var part in row.Load?.Invoke() ?? [])
            made.Add(part);
        return made;
    }
}
