using Game.Devices.Platforms;
using Game.Workshop.Design;

namespace Game.Workshop.Things;

/// <summary>An end of the way of a platform. It starts at the first of the two; at the other one there is nothing until it comes.</summary>
public sealed class Construct_FloatMovePlatform : ConstructObject_Paired<Construct_FloatMovePlatform>
{
    public required FloatMovePlatform Platform { get; init; }

    /// <summary>Where it lands.</summary>
    public required SceneObject Landing { get; init; }

    /// <summary>What comes to this end, of two that belong together.</summary>
    public FloatMovePlatform Ferry => (isStartPos ? this : another!).Platform;

    /// <summary>Alone it takes nobody anywhere. Of two, one has to lie where tanks can drive on: to the other one it lifts them.</summary>
    [TextKey]
    public override string? Question => another == null ? "platform_wants_end"
        : CMapDesignSceneModule.Instance is { } map && map.IsAbove(pos) && map.IsAbove(another.pos) ? "only_by_jump" : null;

    public override string SaveData() => another == null ? "" : (isStartPos ? "1" : "0") + base.SaveData();

    public override void ReadData(string info)
    {
        if (info == "")
            return;
        isStartPos = info[0] == '1';
        base.ReadData(info[1..]);
    }

    public override void OnPutInScene()
    {
        base.OnPutInScene();
        Platform.OnPutInScene(isStartPos);
        if (isStartPos && another != null)
            Platform.Init(Landing, another.Landing);
    }

    public override void OnGetOutScene()
    {
        base.OnGetOutScene();
        Platform.OnRecycleInGameScene();
    }
}
