namespace Game.Account.Names;

/// <summary>Proposes a name to a player who has none.</summary>
public static class RandomName
{
    internal const string List = "adjName";

    /// <summary>The name that was proposed on this device, or a new one. Empty if there are no names.</summary>
    public static string GetName()
    {
        if (LocalDBCtrl.GetNickName() is { Length: > 0 } name)
            return name;
        LocalDBCtrl.SetNickName(name = GetRandomName());
        return name;
    }

    public static string GetRandomName() => Names() is { Length: > 0 } names ? names[STool.RandomInt(0, names.Length)] : "";

    static string[] Names() => ResLoader.Load<string>(List)?.Trim().Split('+') ?? [];
}
