namespace Game.Account.Adverts;

/// <summary>Who offers something for an advert asks here whether there is any.</summary>
public static partial class ADController
{
    [ThreadStatic] static Action<ADType, bool>? onAdFinishedCB;

    [field: ThreadStatic] static List<BaseADModule> adControllers => field ??= [];

    /// <summary>Whether the player gets all that adverts bring without seeing any.</summary>
    public static bool ADsRemoved => PlayerData.Singleton.playerData is { remove_ad: true };

    public static void AddAdModule(BaseADModule module) => adControllers.Add(module);

    public static bool IfAdReady(ADType adType) => adControllers.Exists(module => module.Alive()?.IfAdReady(adType) == true);

    /// <param name="cb">Hears once that the advert has ended, and whether it was seen to its end.</param>
    /// <returns>Whether one has begun; if not, nobody hears anything.</returns>
    public static bool ShowAD(ADType adType, Action<ADType, bool>? cb = null)
    {
        var before = onAdFinishedCB;
        onAdFinishedCB = cb ?? before; // it may end before the call comes back
        if (adControllers.Find(module => module.Alive()?.IfAdReady(adType) == true)?.ShowAD(adType) == true)
            return true;
        onAdFinishedCB = before;
        return false;
    }

    public static void OnAdFnished(ADType adType, bool showed)
    {
        var listener = onAdFinishedCB;
        onAdFinishedCB = null;
        listener?.Invoke(adType, showed);
    }
}
