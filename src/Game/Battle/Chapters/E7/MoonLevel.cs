using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>A level on the cheese moon: one leaps far there, and what is fired flies over the edge. Its map begins with <see cref="Moon"/>.</summary>
public abstract class MoonLevel : LevelScene
{
    /// <summary>All that one can drive on. Lay the level's own picture upon it.</summary>
    protected const string Moon = """
        ------------------
        -------....-------
        -----........-----
        ----..........----
        ---............---
        ---............---
        --..............--
        --..............--
        --..............--
        --..............--
        ---............---
        ---............---
        ----..........----
        -----........-----
        -------....-------
        ------------------
        """;

    /// <summary>The player begins near the edge, and sees how round the moon is.</summary>
    internal static readonly Theme Theme = new() { Draw = static map => new MoonModel(map), Softness = 0.3f, Foreground = 7.5f, Width = 1.25f, Table = Color.Hex(0x3A2A66) };

    protected override float Strength => 1.19f;
    protected override BattleSceneType Place => BattleSceneType.Moon;

    /// <summary>Where the night-light hangs, in metres from the middle of the moon: below the edge at which the player begins, to his left. He sees its face.</summary>
    protected virtual Vector3 Lamp => new(-25, -13, -20);

    /// <summary>As a share of what it usually is: small enough to be seen whole.</summary>
    protected virtual float LampSize => 1;

    protected override Daylight Sky => new()
    {
        Sun = Color.Hex(0xFFF0D8), SunStrength = 2.5f, Sky = Color.Hex(0x9C90E8), SkyStrength = 0.6f, Bounce = Color.Hex(0xFFA860), BounceStrength = 0.4f,
        Haze = Color.Hex(0x26144E), Zenith = Color.Hex(0x141034), Clouds = Color.Hex(0x26144E), CloudShade = 0, HazeStart = 34, HazeDensity = 0.01f,
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(Horizon.Build());
        var lamp = Model.Of<NightLampModel>().Stand();
        lamp.Part("awake").SetActive(false);
        scene.Add(new SceneObject("night light", at: Lamp, scale: new(LampSize))
        {
            lamp,
            new Glow { Color = Color.Hex(0xFFA040) * 0.4f, Radius = 15 },
            new PointLight { Color = Color.Hex(0xFFA050), Strength = 1.4f, Radius = 24 },
        });
    }
}
