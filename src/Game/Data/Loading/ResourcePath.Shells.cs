namespace Game.Data.Loading;

/// <content>Where the templates of shells are: each in the folder of its family, under its own name.</content>
public static partial class ResourcePath
{
    public static string GetWeaponPath(WeaponType wType) => $"{ExplosionObjectsRoot}{(int)wType}{wType}/";

    /// <summary>All shells of a family.</summary>
    public static IEnumerable<string> GetWeaponTypePathes(WeaponType weaponType) =>
        TankEnumTool.AllExploObjectTypes.Where(shell => shell != ExplosionObjectType.None && shell.ToWeaponType() == weaponType).Select(GetShellPath);

    public static string GetShellPath(ExplosionObjectType shellType) => GetWeaponPath(shellType.ToWeaponType()) + shellType;
}
