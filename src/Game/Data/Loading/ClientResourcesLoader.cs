namespace Game.Data.Loading;

/// <summary>Loads one thing after the other while the player looks at the first screens, and his own tank before all others.</summary>
public sealed class ClientResourcesLoader : SourcesLoader
{
    const int TanksBeforeMusic = 5, BattleSongs = 3;

    static readonly string[] Pictures = [ResourcePath.aegisTankPro, ResourcePath.puppetTankPro, ResourcePath.cubeCardPro, ResourcePath.noAdsCardpro];

    /// <summary>Pictures that are to be there at once when they are shown.</summary>
    [field: ThreadStatic] static List<object> os => field ??= [];

    public override void LoadOnClient() => Run(LoadObjects());

    static IEnumerator<Wait> LoadObjects()
    {
        do
            yield return Wait.Frame;
        while (BlackImageController.IsDark); // the player is to see the first screen soon
        yield return Wait.For(LoadAll());
    }

    static async Task LoadAll()
    {
        var selected = (TankType)LocalDBCtrl.GetSelectedTankType();
        await LoadTank(selected);
        await LoadEffects(); // a battle may begin at once, and has no others; all else can be fetched when it is needed
        foreach (var path in ShellPaths)
            AddShell(await ResLoader.LoadAsync<SceneObject>(path));
        EndShells();
        await LoadOtherTanks(selected);
        await LoadSongs();
        foreach (var path in Pictures)
            if (await ResLoader.LoadAsync<object>(path) is { } picture)
                os.Add(picture);
    }

    static async Task LoadOtherTanks(TankType selected)
    {
        var tanks = TankEnumTool.AllTankTypes;
        for (var i = 0; i < tanks.Length; i++)
        {
            if (tanks[i] == selected)
                continue;
            await LoadTank(tanks[i]);
            if (i == TanksBeforeMusic - 1 && LocalDBCtrl.GetBGMusicOpen())
                await LoadSong(ResourcePath.homeSound);
        }
        EndTanks();
    }

    static async Task LoadSongs()
    {
        if (audioClips.Count == 0)
            await LoadSong(ResourcePath.homeSound);
        for (var i = 1; i <= BattleSongs; i++)
            await LoadSong(ResourcePath.gameSoundRoot + i);
        EndSongs();
    }

    static async Task LoadEffects()
    {
        foreach (var path in Template.PathsFrom(ResourcePath.FXRoot).Concat(Template.PathsFrom(ResourcePath.OtherFXRoot)))
            if (await ResLoader.LoadAsync<SceneObject>(path) is { } effect)
                dicFX[effect.Name] = effect;
        EndEffects();
    }

    static async Task LoadTank(TankType tank) => AddTank(tank, await ResLoader.LoadAsync<SceneObject>(ResourcePath.TankRoot + tank));

    static async Task LoadSong(string path) => AddSong(await ResLoader.LoadAsync<Sound>(path));
}
