using System.Collections.Concurrent;

namespace Game.Data.Loading;

/// <summary>Where everything is that <see cref="ResLoader"/> can get.</summary>
public static partial class ResourcePath
{
    static readonly ConcurrentDictionary<(string Effect, int Level), string> Names = new();

    // Where each kind of thing is.
    public const string TankRoot = "0Tanks/";
    public const string ExplosionObjectsRoot = "1ExplosionObjects/";
    public const string FXRoot = "2FX/";
    public const string UIRoot = "3UI/";
    public const string OtherFXRoot = "7OtherFX/";
    public const string storeItemRoot = "10StoreItems/";

    // Effects that look different at each quality level; ask for them by their properties.
    public const string tankShellExplosionFX = "TankShellExplosionFX";
    public const string bombExplosionFX = "BombExplosionFX";
    public const string landMineFX = "LandMineFX";
    public const string missileExplosionFX = "MissileExplosionFX";
    public const string tankShellTrailFX = "TankShellTrailFX";
    public const string missileTrailFX = "MissileTrailFX";
    public const string shellHitFX = "ShellHitFX";
    public const string shellStrikeFX = "ShellStrikeFX";
    public const string bombExplosionFX_0 = FXRoot + bombExplosionFX + "_0";
    public const string bombExplosionFX_1 = FXRoot + bombExplosionFX + "_1";
    public const string missileExplosionFX_0 = FXRoot + missileExplosionFX + "_0";
    public const string missileExplosionFX_1 = FXRoot + missileExplosionFX + "_1";
    public const string missileTrailFX_0 = FXRoot + missileTrailFX + "_0";
    public const string missileTrailFX_1 = FXRoot + missileTrailFX + "_1";
    public const string tankShellExplosionFX_0 = FXRoot + tankShellExplosionFX + "_0";
    public const string tankShellExplosionFX_1 = FXRoot + tankShellExplosionFX + "_1";
    public const string tankShellTrailFX_0 = FXRoot + tankShellTrailFX + "_0";
    public const string tankShellTrailFX_1 = FXRoot + tankShellTrailFX + "_1";

    // Water, and the end of a tank.
    public const string waterBubble = "3WaterFX/WaterBubble";
    public const string waterFoam = FXRoot + "WaterFoam";
    public const string waterSplash = "3WaterFX/WaterSplash";
    public const string deadFX = OtherFXRoot + "DeadFX";

    // Parts of the interface.
    public const string BarrageText = "BarrageText";
    public const string barrageText = UIRoot + BarrageText;
    public const string line = UIRoot + "Line";
    public const string tankTalentNode = UIRoot + "TankTalentNode";

    // Songs; the battle songs are numbered from 1 to 3.
    public const string homeSound = "6AudioSource/Home";
    public const string gameSoundRoot = "6AudioSource/Game";

    // Sounds.
    public const string fire = "6AudioSource/FX/Fire";
    public const string aegisMortar = "6AudioSource/FX/AegisMortar";
    public const string laserSound = "6AudioSource/FX/LaserSound";
    public const string missileExplosion = "6AudioSource/FX/MissileExplosion";
    public const string missileLuanch = "6AudioSource/FX/MissileLuanch";
    public const string tankEngine = "6AudioSource/FX/TankEngine";
    public const string quantumShell = "6AudioSource/FX/QuantumShell";
    public const string ballHit = "6AudioSource/FX/BallHit";
    public const string Throw = "6AudioSource/FX/Throw";

    // How computer players think.
    public const string bTRoot_SimpleTankAI = "11AI/BTRoot_SimpleTankAI";
    public const string bTRoot_SmartTankAI = "11AI/BTRoot_SmartTankAI";
    public const string bTRoot_WayPointTankAI = "11AI/BTRoot_WayPointTankAI";

    // Pictures that promote tanks and cards.
    public const string fireTankPro = "12Promotion/FireTankPro";
    public const string puppetTankPro = "12Promotion/PuppetTankPro";
    public const string aegisTankPro = "12Promotion/AegisTankPro";
    public const string spaceTankPro = "12Promotion/SpaceTankPro";
    public const string armadaTankPro = "12Promotion/ArmadaTankPro";
    public const string gatherTankPro = "12Promotion/GatherTankPro";
    public const string t100TankPro = "12Promotion/T100TankPro";
    public const string cubeCardPro = "12Promotion/CubeCardPro";
    public const string noAdsCardpro = "12Promotion/NoAdsCardpro";

    /// <summary>The effect of its kind for the quality that the player has chosen.</summary>
    public static string TankShellExplosionFXName => OfQuality(tankShellExplosionFX);

    /// <inheritdoc cref="TankShellExplosionFXName"/>
    public static string BombExplosionFXName => OfQuality(bombExplosionFX);

    /// <inheritdoc cref="TankShellExplosionFXName"/>
    public static string LandMineFXName => OfQuality(landMineFX);

    /// <inheritdoc cref="TankShellExplosionFXName"/>
    public static string MissileExplosionFXName => OfQuality(missileExplosionFX);

    /// <inheritdoc cref="TankShellExplosionFXName"/>
    public static string TankShellTrailFXName => OfQuality(tankShellTrailFX);

    /// <inheritdoc cref="TankShellExplosionFXName"/>
    public static string MissileTrailFXName => OfQuality(missileTrailFX);

    /// <summary>A shell without powder hits armour. See <see cref="TankShellExplosionFXName"/>.</summary>
    public static string ShellHitFXName => OfQuality(shellHitFX);

    /// <summary>A shell without powder hits a wall, or the ground. See <see cref="TankShellExplosionFXName"/>.</summary>
    public static string ShellStrikeFXName => OfQuality(shellStrikeFX);

    /// <summary>How a computer player of some level thinks.</summary>
    public static string GetBTAIPath(BTAILevel level) =>
        (int)level > 9999 ? $"11AI/Training/{level}" : $"11AI/Level{(int)level / 100}/BTAI_{(int)level % 100}_{level}";

    /// <summary>Shells ask with every shot, so no name is made twice.</summary>
    static string OfQuality(string effect) => Names.GetOrAdd((effect, LocalDBCtrl.GetQualityLevel()), static key => $"{key.Effect}_{key.Level}");
}
