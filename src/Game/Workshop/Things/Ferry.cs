using Game.Devices.Platforms;

namespace Game.Workshop.Things;

/// <summary>A platform at the height of the blocks beside it: one drives on and off without a step.</summary>
[Resource("Construct/" + CMapCommon.PLATFORM_ID)]
sealed class Ferry : Template
{
    /// <summary>How much higher than them it lies, in metres: one sees where it ends.</summary>
    const float Lip = 0.03f;

    protected override SceneObject Build(string name)
    {
        var platform = Draft("Devices/Platform");
        return new(name)
        {
            new("landing", out var landing, at: new(0, CMapCommon.RECT_HEIGHT + Lip - PlatformModel.Thickness, 0)) { platform },
            new Construct_FloatMovePlatform { Platform = platform.Get<FloatMovePlatform>(), Landing = landing },
        };
    }
}
