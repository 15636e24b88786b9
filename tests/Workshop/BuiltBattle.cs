using Game.Combat;
using Game.Data.Workshop;
using Game.Workshop;
using Tests.Battle;

namespace Tests.Workshop;

/// <summary>One plays alone on a map that the test has drawn.</summary>
static class BuiltBattle
{
    public static CMapRoot Map => CMapGameSceneModule.Instance!.targetRoot;
    public static NetTankBody Player => LevelPlay.Player;

    /// <param name="drawings">The maps of the run. See <see cref="MapDrawing"/>; a stroke ends a line.</param>
    public static void Enter(params string[] drawings) => Enter(drawings.Select(static (drawing, i) => MapDrawing.Read(drawing.Replace('/', '\n')) with { map_id = i + 1 }));

    /// <param name="isCounted">See <see cref="CMapCenter.IsRunCounted"/>.</param>
    public static void Enter(IEnumerable<CMapContent> maps, bool isCounted = true)
    {
        CMapCenter.BeginRun(maps, isCounted: isCounted);
        LevelPlay.Enter("ConstructGameScene", seconds: 4);
    }

    /// <summary>Drives there in a straight line.</summary>
    /// <returns>False if something is in the way.</returns>
    public static bool DriveTo(Vector3 place, float seconds = 12)
    {
        for (var left = seconds * Second; left > 0; left--)
        {
            var way = (place - Player.Object.Position).XZ_To_Vector2();
            if (way.Length() < 0.4f)
                return true;
            Player.ApplyMoveTowards(way, 1);
            Frames();
        }
        return false;
    }

    /// <summary>Puts the player onto the block of a cell.</summary>
    public static void Stand(XYZPos cell, float higher = 0)
    {
        Player.Object.Position = Map.TopOf(cell) + new Vector3(0, higher, 0);
        Frames(15);
    }
}
