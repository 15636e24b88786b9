/*
 * Follows the order in which ClientResourcesLoader fetches tanks, shells, effects and songs into
 * the static tables of SourcesLoader. Plenty stands in for the real loader and writes each
 * requested name to the journal, among which the finishing events write their counts; Load returns
 * that journal as a list. The order tests then cut pieces out of it by position. The last test
 * uses the real content instead, where some things are missing.
 */
namespace Tests.Data.Loading;

public class PreloadingTests
{
    static readonly int Tanks = TankEnumTool.AllTankTypes.Length, Shells = TankEnumTool.AllExploObjectTypes.Length - 1; // None is no shell

    /// <summary>Has everything there is, writes down what it is asked for, and never waits.</summary>
    sealed class Plenty : ResLoader
    {
        public override T? LoadRes<T>(string path) where T : class
        {
            // Only the part after the last slash is written, "HE" for "a/b/HE". The journal is
            // later split at spaces, so a name must not contain one.
            Probe.Write(path[(path.LastIndexOf('/') + 1)..]);
            // Every sound is the same song, since only the number of songs and the requested names
            // matter here.
            return typeof(T) == typeof(Sound) ? Game.Framework.Music.Songs.Home as T : new SceneObject(path[(path.LastIndexOf('/') + 1)..]) as T;
        }

        public override void LoadResAsync<T>(string path, Action<T?>? callBack) where T : class => callBack?.Invoke(LoadRes<T>(path));
    }

    static string[] Load()
    {
        ResLoader.SetLoadMode(new Plenty());
        // The handlers must be in place before the loader joins the scene, or an early event would
        // go unheard.
        SourcesLoader.onAllShellsLoaded += () => Probe.Write($"shells:{SourcesLoader.dicShells.Count}");
        SourcesLoader.onAllTanksLoaded += () => Probe.Write($"tanks:{SourcesLoader.dicTanks.Count}");
        SourcesLoader.onAllBGSoundsLoaded += () => Probe.Write($"songs:{SourcesLoader.audioClips.Count}");
        SourcesLoader.onAllFXesLoaded += () => Probe.Write($"effects:{SourcesLoader.dicFX.ContainsKey("MissileTrailFX_1")}");
        Scene.Active.Add(new ClientResourcesLoader());
        // A few frames are enough because Plenty calls back at once.
        Frames(5);
        return Probe.Read().Split(' ');
    }

    [GameTest]
    public void The_players_tank_comes_first_then_what_battles_cannot_fetch_and_the_home_song_in_between()
    {
        LocalDBCtrl.SetSelectedTankType(TankType.T34);
        var order = Load();
        var effects = Array.IndexOf(order, "effects:True");
        Assert.That(order[1..effects], Does.Contain("DeadFX").And.Contain("MissileTrailFX_1").And.Not.Contain("HE"));
        // Cuts the effects out, so that the rest can be counted: the tank is at 0 and the shells
        // run from 1 to Shells.
        order = [order[0], .. order[(effects + 1)..]];
        Assert.That(order[..3], Is.EqualTo(new[] { "T34", "UnrealBomb", "AegisMortar" }));
        // Index Shells is therefore the last shell. The home song slips in after E5, before the
        // remaining tanks.
        Assert.That(order[Shells..(Shells + 9)], Is.EqualTo(new[] { $"{TankEnumTool.AllExploObjectTypes[^1]}", $"shells:{Shells}", "E1", "E2", "E3", "E4", "E5", "Home", "E6" }));
        // What was fetched early must be passed over when its turn comes.
        Assert.That(order, Has.Exactly(1).EqualTo("T34").And.Exactly(1).EqualTo("Home"));
        var end = Array.IndexOf(order, $"tanks:{Tanks}");
        // Home is already there, so only three songs are requested, yet the event counts four.
        Assert.That(order[(end - 1)..(end + 5)], Is.EqualTo(new[] { $"{TankEnumTool.AllTankTypes[^1]}", $"tanks:{Tanks}", "Game1", "Game2", "Game3", "songs:4" }));
        Assert.That(order[^5..], Is.EqualTo(new[] { "songs:4", "AegisTankPro", "PuppetTankPro", "CubeCardPro", "NoAdsCardpro" }));
        Assert.That(SourcesLoader.AllTanksLoaded && SourcesLoader.AllShellsLoaded && SourcesLoader.AllBGSoundsLoaded && SourcesLoader.AllFXesLoaded);
    }

    /// <summary>
    /// Home usually follows E5. Here it waits until the tanks are done, because E5 was already
    /// fetched as the player's own or because music is off; songs are loaded even then.
    /// </summary>
    [GameTest]
    [TestCase(TankType.E5, true), TestCase(TankType.E1, false)]
    public void The_home_song_comes_before_the_others_in_any_case(TankType selected, bool hasMusic)
    {
        LocalDBCtrl.SetSelectedTankType(selected);
        LocalDBCtrl.SetBGMusicOpen(hasMusic);
        var order = Load();
        Assert.That(order[(Array.IndexOf(order, $"tanks:{Tanks}") + 1)..][..4], Is.EqualTo(new[] { "Home", "Game1", "Game2", "Game3" }));
    }

    [GameTest]
    public void A_shell_that_is_not_at_hand_is_fetched_and_not_kept()
    {
        ResLoader.SetLoadMode(new Plenty());
        Assert.That(SourcesLoader.FetchTemplate(ExplosionObjectType.HE)!.Name, Is.EqualTo("HE"));
        // FetchTemplate goes to the loader when the table lacks the shell, and leaves the table as
        // it was.
        Assert.That(SourcesLoader.dicShells, Is.Empty);
        // Plenty wrote to the journal; this empties it.
        Probe.Read();
    }

    [GameTest]
    public void A_server_loads_tanks_and_shells_at_once()
    {
        ResLoader.SetLoadMode(new Plenty());
        // The loader is not in a scene and no frame passes, so the tables must be full when the
        // call returns. Effects are left out.
        new ClientResourcesLoader().LoadOnServer();
        Assert.That((SourcesLoader.dicTanks.Count, SourcesLoader.dicShells.Count, SourcesLoader.AllFXesLoaded), Is.EqualTo((Tanks, Shells, false)));
        Probe.Read();
    }

    /// <summary>Not every tank is built yet, and a player must not wait for those.</summary>
    [GameTest]
    public void What_is_missing_holds_nothing_up()
    {
        Assert.That(ModuleRoot.Singleton.Object.Find<ClientResourcesLoader>(), Is.Not.Null);
        // A limit of 1000 frames turns a stalled load into a failed assertion instead of an
        // endless loop.
        for (var patience = 1000; patience > 0 && !SourcesLoader.AllBGSoundsLoaded; patience--)
            Frames();
        Assert.That(SourcesLoader.AllTanksLoaded && SourcesLoader.AllFXesLoaded);
        Assert.That(SourcesLoader.dicFX["BombExplosionFX_2"].Name, Is.EqualTo("BombExplosionFX_2"));
        Assert.That(SourcesLoader.audioClips.Select(song => song.Path["6AudioSource/".Length..]), Is.EqualTo(new[] { "Home", "Game1", "Game2", "Game3" }));
    }
}
