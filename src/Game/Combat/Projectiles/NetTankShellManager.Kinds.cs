namespace Game.Combat.Projectiles;

// What there is to be launched, by families.
public partial class NetTankShellManager
{
    static readonly ILookup<WeaponType, ExplosionObjectType> Kinds =
        TankEnumTool.AllExploObjectTypes.Where(static kind => kind != ExplosionObjectType.None).ToLookup(GetWeaponTypeByShellType);

    public static IReadOnlyList<WeaponType> WeaponTypes { get; } = Enum.GetValues<WeaponType>();

    /// <summary>All of a family, by their numbers.</summary>
    public static List<ExplosionObjectType> GetExploTypesByWeaponType(WeaponType w) => Kinds.Contains(w) ? [.. Kinds[w]]
        : throw new ArgumentException($"{Localization.Get("weapon_type_not_found")}{w}");

    /// <inheritdoc cref="GetExploTypesByWeaponType"/>
    public static int[] GetWeaponTypeIDs(WeaponType w) => [.. GetExploTypesByWeaponType(w).Select(static kind => (int)kind)];

    /// <summary>Their names, in the same order.</summary>
    public static string[] GetWeaponTypeNames(WeaponType w) => [.. GetExploTypesByWeaponType(w).Select(static kind => $"{kind}")];

    public static int GetAWeaponTypeCount(WeaponType w) => GetExploTypesByWeaponType(w).Count;

    /// <summary>The family of a kind. What belongs to a single tank, or to nobody, is of <see cref="WeaponType.CommonType"/>.</summary>
    public static WeaponType GetWeaponTypeByShellType(ExplosionObjectType shellType) =>
        shellType.ToWeaponType() is var family && Enum.IsDefined(family) ? family : WeaponType.CommonType;
}
