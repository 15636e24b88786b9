/*
 * Makes scenes for single maps out of the common battle scene. Rows gives each name its map and
 * way, and Build drafts the scene, sets what begins in it, and for the view from above swaps the
 * camera.
 */
using Game.Data.Scenes;
using Game.Presentation.Cameras;

namespace Game.Workshop;

/// <summary>
/// A run through a single one of our maps, for who draws it: "Built/ConstructGameScene-Ferry" can be played, and "Built/ConstructGameScene-Ferry-Above" shows all of it.
/// In "Built/ConstructGameScene-Ferry-Review", one judges it.
/// </summary>
[Resource(Folder)]
sealed class OwnMapScenes : TemplateTable<(CMapContent Map, string Way)>
{
    const string Folder = "Built", Above = "-Above", Review = "-Review";

    /// <summary>
    /// A map without a positive map_id gets only its review scene. Names must stay distinct with
    /// their endings, since ToDictionary throws on a duplicate key.
    /// </summary>
    protected override IReadOnlyDictionary<string, (CMapContent, string)> Rows =>
        (from map in OwnMaps.ByName
         from way in new[] { "", Above, Review }
         where map.Value.map_id > 0 || way == Review
         select KeyValuePair.Create($"{SceneFacts.BuiltScene}-{map.Key}{way}", (map.Value, way))).ToDictionary();

    protected override SceneObject Build(string name, (CMapContent Map, string Way) row)
    {
        var scene = Template.Draft(SceneFacts.BuiltScene);
        scene.Name = $"{Folder}/{name}"; // by which the battle begins
        // Only stored here: the run or review begins when the controller calls it.
        scene.FindBelow<NetConstructGameController>()!.SetOut = row.Way == Review ? () => Judge(row.Map) : () => CMapCenter.BeginRun([row.Map]);
        if (row.Way == Above)
            LookDown(scene, row.Map.data);
        return scene;
    }

    static void Judge(CMapContent map)
    {
        PlayerData.Singleton.FindOrAdd<Player_extraDataClass>(0).cmap_review_weight = 1;
        CMapCenter.BeginReview(0, map);
    }

    static void LookDown(SceneObject scene, CMapData map)
    {
        const float Pitch = 62, Field = 40;
        var size = new Vector2(map.boundXY.x, map.boundXY.z) * CMapCommon.RECT_WIDTH;
        // Along z it counts from the middle of the entrance's row, or of row 0 if there is none:
        // 20 rows with the entrance in row 3 give 10 - 3.5 = 6.5 cells.
        var middle = new Vector3((size.X - CMapCommon.RECT_WIDTH) / 2, CMapCommon.RECT_HEIGHT, size.Y / 2 - ((map.FindEntrance()?.z ?? 0) + 0.5f) * CMapCommon.RECT_WIDTH);
        // The larger need decides: 40 metres deep and 60 wide compares 44 with 37.2, so the camera
        // stands 66 away.
        var (turn, far) = (new Vector3(Pitch, 0, 0), 1.5f * Math.Max(size.Y + 4, size.X * 0.62f));
        scene.Find("interface")?.SetActive(false);
        scene.FindBelow<SmoothFollow>()!.Object.SetActive(false);
        // Moved back against its own line of sight, so that it looks straight at the middle.
        scene.Add(new SceneObject("camera", at: middle - Vector3.Transform(Vector3.UnitZ, Space.Turn(turn)) * far, turn: turn) { new Camera { FieldOfView = Field } });
    }
}
