using Game.Workshop.Blocks;

namespace Game.Workshop.Online.Landmarks;

/// <summary>What one remembers of an arena. It belongs to the game's own map: where somebody else's is played, something else stands in its place.</summary>
sealed class Landmark : VComponent
{
    /// <summary>Whether somebody else's map is played.</summary>
    public static bool IsMissing => CMapGameSceneModule.Instance?.Content is { map_id: not 0 };

    /// <param name="path">Its template.</param>
    /// <param name="bound">Of the map, whose middle is that of the scene.</param>
    /// <param name="x">The cell whose floor it stands on; between two if it is large.</param>
    /// <param name="z"><inheritdoc cref="Place" path="/param[@name='x']"/></param>
    /// <param name="turn">Degrees.</param>
    public static SceneObject Place(string path, XZPos bound, float x, float z, float turn = 0)
    {
        var thing = Template.Draft(path);
        thing.LocalPosition += MapBlocks.MiddleOf(bound) + new Vector3(x * CMapCommon.RECT_WIDTH, CMapCommon.RECT_HEIGHT, z * CMapCommon.RECT_WIDTH);
        thing.LocalRotation = Space.Turn(0, turn) * thing.LocalRotation;
        thing.Add(new Landmark());
        thing.Add(new ClearView());
        return thing;
    }

    protected override void OnCreate() => CMapRoot.onBuildInGameScene += Check;
    protected override void OnDestroy() => CMapRoot.onBuildInGameScene -= Check;

    /// <summary>What the server shares, it also takes away.</summary>
    void Check(CMapRoot root)
    {
        if (IsMissing && (Network.IsServer || Object.Find<NetObject>() == null))
            Object.Destroy();
    }
}
