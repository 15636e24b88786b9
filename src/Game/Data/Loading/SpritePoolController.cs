namespace Game.Data.Loading;

/// <summary>
/// Finds the icon for a thing that data name: <c>icon.Name = SpritePoolController.GetSprite(row.cost_type)</c>. Every file in <c>content/icons</c>
/// is one, and those of a family begin alike, such as "wp_SL". What has none shows a coin, and the log tells.
/// </summary>
public static class SpritePoolController
{
    const string Standard = "coin";

    public static string GetSprite(string spriteName) => Find(spriteName, spriteName);

    /// <summary>The icon of a weapon.</summary>
    public static string GetWeaponSprite(string wp) => Find(wp, $"wp_{wp}");

    /// <summary>The icon of a class of tanks.</summary>
    public static string GetTankClassIcon(string className) => Find(className, $"tc_{className}");

    /// <summary>The picture of a gift: its plain icon, unless it has one for gifts.</summary>
    public static string GetGIFTImg(string sprite) => Find(sprite, $"gf_{sprite}", sprite);

    static string Find(string name, params ReadOnlySpan<string> icons)
    {
        foreach (var icon in icons)
            if (Resources.HasText($"icons/{icon}"))
                return icon;
        DLog.L(() => $"未找到sprite:{name}");
        return Standard;
    }
}
