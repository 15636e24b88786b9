using Game.Battle.Chapters;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Strips;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Hud;

/// <summary>What lies over a battle, and the strips of the tanks below it.</summary>
public sealed class DisplaysTests
{
    /// <summary>Pixels from the middle of a tank up to the middle of its strip, more or less.</summary>
    const float StripHeight = 65;

    /// <summary>Nothing grows there that could hide a tank with its strip.</summary>
    [Resource("Game_SA_E1_87")]
    sealed class Level : LevelScene
    {
        protected override BattleMap Ground { get; } = new(
            """
            ................
            ................
            ................
            ................
            ................
            ......@........a
            ................
            ................
            ................
            """);

        protected override IReadOnlyDictionary<char, Role> Cast { get; } = new Dictionary<char, Role>
        {
            ['@'] = Player(yaw: 0),
            ['a'] = Enemy(TankType.E2, BTAILevel.Training0, yaw: 0, hp: 4000, damage: 0),
        };
    }

    [GameTest]
    public void In_a_level_no_strip_lies_under_a_display()
    {
        Enter("Game_SA_E1_87");
        var enemy = GameOverDetector.Instance!.Enemies.First();
        var panels = Panels();
        Assert.That(panels, Has.Count.EqualTo(4), "pause, enemies, task and keys");
        foreach (var panel in panels)
        {
            for (var i = 0; i < Second; i++, Frames())
                enemy.Object.Position = PlaceBehind(panel);
            AssertIsFree(enemy);
        }
    }

    /// <summary>On large screens the tips of the marks once were beyond their edge.</summary>
    [GameTest, TestCase(3840, 2160), TestCase(400, 180)]
    public void Who_fires_from_outside_has_his_mark_on_the_screen_however_large_that_is(int width, int height)
    {
        Enter("Game_SA_E1_87");
        Screen.Size = new(width, height);
        Frames(Second);
        var enemy = GameOverDetector.Instance!.Enemies.First();
        enemy.Object.Position = NetTankBody.Player!.Object.Position + new Vector3(29, 0, 0);
        Frames(2);
        var marks = Scene.Find<EdgeMarks>()!;
        marks.Show(enemy);
        Frames(Second / 2);
        var mark = AreaOf(marks.Rect.FindAllBelow<UiGroup>().Single(static mark => mark.Alpha > 0).Rect);
        Assert.That(mark.Min.X > width / 2f && mark.Max.X <= width && mark.Min.Y >= 0 && mark.Max.Y <= height, $"{mark}");
    }

    [GameTest]
    public void Online_no_strip_lies_under_a_display()
    {
        using var battle = ArenaBattle.Empty("Game_OL_2");
        var ann = battle.Join("Ann");
        var enemy = ArenaBattle.Put(default, team: 2);
        enemy.RigidBody!.IsKinematic = true; // whatever stands there already
        battle.Begin();
        battle.Until(() => ann.Do(Panels).Count >= 5); // pause, ranking, line, task and keys
        var panels = ann.Do(Panels);
        foreach (var panel in panels)
        {
            for (var i = 0; i < Second; i++, battle.Frames())
                enemy.Object.Position = ann.Do(() => PlaceBehind(panel));
            ann.Do(() => AssertIsFree(BaseLifeObject.LifeObjectsPool.Single(static life => life.teamID == 2)));
        }
    }

    /// <summary>All that can be seen, but for what belongs to the mouse or to somebody outside the picture. What lies upon a panel is none of its own.</summary>
    static List<Area> Panels()
    {
        var all = Scene.FindAll<Graphic>().Where(static part => part is not Label && part.Object.FindAbove<GameViewController>() != null
            && part.Object.FindAbove<Crosshair>() == null && part.Object.FindAbove<EdgeMarks>() == null && IsOpaque(part.Rect)).Select(static part => AreaOf(part.Rect)).ToList();
        return [.. all.Where(area => !all.Exists(other => other != area && other.Contains(area.Centre) && other.Size.X > area.Size.X)).Distinct()];

        static bool IsOpaque(SceneObject part) => part.Find<UiGroup>() is not { Alpha: 0 } && (part.Parent == null || IsOpaque(part.Parent));
    }

    static Area AreaOf(UiObject part)
    {
        var (low, high) = (part.PointToWorld(new(part.Area.Min, 0)), part.PointToWorld(new(part.Area.Max, 0)));
        return new(new(low.X, low.Y), new(high.X, high.Y));
    }

    /// <summary>Where somebody's strip would lie under it.</summary>
    static Vector3 PlaceBehind(Area panel) =>
        Camera.Main!.RayThrough(panel.Centre with { Y = Math.Max(40, panel.Centre.Y - StripHeight) }).AtHeight(0.5f)!.Value;

    static void AssertIsFree(BaseLifeObject enemy)
    {
        var strip = Scene.FindAll<HealthStrip>().Single(strip => strip.lifeObject == enemy);
        var place = strip.PlaceAt(strip.Spot + new Vector2(strip.Aside, strip.Lift) * strip.Unit);
        Assert.That(strip.IsSeen);
        Assert.That(Panels().Where(panel => panel.Min.X < place.Max.X && place.Min.X < panel.Max.X && panel.Min.Y < place.Max.Y && place.Min.Y < panel.Max.Y), Is.Empty, $"{place}");
    }
}
