/*
 * Loads real content through ResLoader, at once and later, and checks the paths and icons by which
 * the game asks for it. What cannot be loaded comes back as null with an error in the log, so
 * callers meet null and not an exception. The loader is static and can be exchanged, which Echo is
 * used to show. Path rules are tested as plain strings, and some also against the templates that
 * exist.
 */
namespace Tests.Data.Loading;

public class LoadingTests
{
    [GameTest]
    public void Everything_is_found_by_its_path()
    {
        Assert.That(ResLoader.Load<SceneObject>(ResourcePath.tankShellExplosionFX_0)!.Name, Is.EqualTo("TankShellExplosionFX_0"));
        Assert.That(ResLoader.Load<string>("1Data/AvoidWords"), Does.Contain("、"));
        Assert.That(ResLoader.Load<Sound>(ResourcePath.fire)!.Path, Is.EqualTo("6AudioSource/FX/Fire"));
        Assert.That(ResLoader.Load<Framework.Tools.Cell>("Tests/Crate"), Is.Not.Null);
        // Unlike Load, this also puts the new object into the active scene.
        Assert.That(ResLoader.LoadAndInstantiate<SceneObject>(ResourcePath.waterSplash)!.Parent, Is.EqualTo(Scene.Active));
        string[] sounds =
        [
            ResourcePath.homeSound, ResourcePath.gameSoundRoot + 3, ResourcePath.aegisMortar, ResourcePath.laserSound, ResourcePath.missileExplosion,
            ResourcePath.missileLuanch, ResourcePath.tankEngine, ResourcePath.quantumShell, ResourcePath.ballHit, ResourcePath.Throw,
        ];
        // Names each sound the code asks for by a constant, so a renamed or missing file shows up
        // here and not in play.
        Assert.That(sounds.Select(ResLoader.Load<Sound>), Is.All.Not.Null);
    }

    [GameTest]
    public void What_is_missing_is_logged_and_null()
    {
        Assert.That(ResLoader.Load<SceneObject>("0Tanks/None"), Is.Null);
        AssertError("资源加载内容出错：0Tanks/None");
        // This path exists as text, as the test above shows; asked for as a sound it counts as
        // missing.
        Assert.That(ResLoader.Load<Sound>("1Data/AvoidWords"), Is.Null);
        AssertError("资源加载内容出错：1Data/AvoidWords");
        // A map that is there but cannot be read gives null too, with a different message.
        Assert.That(ResLoader.Load<SceneObject>("Tests/Broken"), Is.Null);
        AssertError("no map 加载内容出错：Tests/Broken");
    }

    [GameTest]
    public void Later_means_in_another_frame()
    {
        ResLoader.LoadAsync<string>("1Data/AvoidWords", text => Probe.Write($"{text!.Length > 0}"));
        ResLoader.LoadAsync<string>("1Data/Nothing", text => Probe.Write($"{text == null}"));
        // Still empty: the callback does not run inside LoadAsync, even when the answer is that
        // nothing was found.
        AssertJournal("");
        Frames(2);
        AssertJournal("True True");
        // A failure to read must reach the callback as null as well, or whoever waits for it would
        // wait for ever.
        ResLoader.LoadAsync<SceneObject>("Tests/Broken", thing => Probe.Write($"{thing == null}"));
        Frames(2);
        AssertJournal("True");
        AssertError("no map 加载内容出错：Tests/Broken");
    }

    [GameTest]
    public void Another_loader_can_take_over()
    {
        ResLoader.SetLoadMode(new Echo("one"));
        ResLoader.SetLoadMode(new Echo("two"));
        // The loader set last replaces the one before; they are not asked in turn.
        Assert.That(ResLoader.Load<string>("path"), Is.EqualTo("two path"));
    }

    [GameTest]
    public void Paths_follow_their_rules()
    {
        LocalDBCtrl.SetQualityLevel(0);
        // The quality level is the suffix of the effect's name, so level 0 gives _0.
        Assert.That(ResourcePath.MissileTrailFXName, Is.EqualTo("MissileTrailFX_0"));
        LocalDBCtrl.SetQualityLevel(2);
        string[] effects = [ResourcePath.TankShellExplosionFXName, ResourcePath.BombExplosionFXName, ResourcePath.LandMineFXName,
            ResourcePath.MissileExplosionFXName, ResourcePath.TankShellTrailFXName, ResourcePath.MissileTrailFXName];
        // At level 2 each of these names must have a template, as a path built from a suffix is
        // checked nowhere else here.
        Assert.That(effects.Select(effect => Template.Has(ResourcePath.FXRoot + effect)), Is.All.True);

        // The number picks the folder: 205 is 2 × 100 + 5, hence Level2 and BTAI_5. It has no name
        // in the enum, so the number itself ends the path. Training levels have a folder of their
        // own.
        BTAILevel[] levels = [BTAILevel.Training2, BTAILevel.Crazy, BTAILevel.DodgePVPAI, BTAILevel.Simple, (BTAILevel)205];
        Assert.That(levels.Select(ResourcePath.GetBTAIPath), Is.EqualTo(new[]
        {
            "11AI/Training/Training2", "11AI/Level3/BTAI_0_Crazy", "11AI/Level1/BTAI_1_DodgePVPAI", "11AI/Level0/BTAI_0_Simple", "11AI/Level2/BTAI_5_205",
        }));
        Assert.That(ResourcePath.GetShellPath(ExplosionObjectType.HE), Is.EqualTo("1ExplosionObjects/1TankShellType/HE"));
        // An exact count, which has to be changed along with the shells of this family.
        Assert.That(ResourcePath.GetWeaponTypePathes(WeaponType.CommonType).Count(), Is.EqualTo(28));
        Assert.That(ResourcePath.GetWeaponTypePathes(WeaponType.KongFuType), Is.EqualTo(new[] { "1ExplosionObjects/7KongFuType/KF_YONGCHUN_DORSAK" }));
    }

    [GameTest]
    public void A_thing_without_an_icon_shows_a_coin_and_is_named_in_the_log()
    {
        DLoger.onLog += (_, text) => Probe.Write(text);
        Assert.That((SpritePoolController.GetSprite("coin"), SpritePoolController.GetGIFTImg("diamond")), Is.EqualTo(("coin", "diamond")));
        // Skips the family with the lowest value. For the others the standard shell must have an
        // icon, and the empty journal below proves that none fell back to the coin.
        foreach (var family in Enum.GetValues<WeaponType>().Skip(1))
            Assert.That(SpritePoolController.GetWeaponSprite($"{family.ToExplosionObjectType()}"), Does.StartWith("wp_"));
        AssertJournal("");
        Assert.That((SpritePoolController.GetSprite("x"), SpritePoolController.GetWeaponSprite("heart")), Is.EqualTo(("coin", "coin")));
        AssertJournal("未找到sprite:x 未找到sprite:heart");
    }

    sealed class Echo(string name) : ResLoader
    {
        /// <summary>
        /// The cast gives the text when T is string and null for other classes.
        /// </summary>
        public override T? LoadRes<T>(string path) where T : class => $"{name} {path}" as T;
        public override void LoadResAsync<T>(string path, Action<T?>? callBack) where T : class => callBack?.Invoke(LoadRes<T>(path));
    }
}
