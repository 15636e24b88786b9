namespace Game.Framework.Loading;

/// <content>Where the templates of shells are: each in the folder of its family, under its own name.</content>
public static partial class ResourcePath
{
    public static string GetWeaponPath(WeaponType wType) => $"{ExplosionObjectsRoot}{(int)wType}{wType}/";

    /// <summary>All shells of a family.</summary>
    public static IEnumerable<string> GetWeaponTypePathes(WeaponType weaponType) =>
        from shell in TankEnumTool.AllExploObjectTypes
        where shell != ExplosionObjectType.None && shell.ToWeaponType() == weaponType
        select GetShellPath(shell);

    public static string GetShellPath(ExplosionObjectType shellType) => GetWeaponPath(shellType.ToWeaponType()) + shellType;
}
