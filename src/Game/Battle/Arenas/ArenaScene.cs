using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Peers;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Paints;
using Game.Devices;

namespace Game.Battle.Arenas;

/// <summary>A place for online battles: its map, and the rules by which one fights there.</summary>
public abstract class ArenaScene : DrawnScene
{
    /// <summary>Seconds until an arrow shows where to go.</summary>
    const float Patience = 4;

    protected abstract ArenaMap Map { get; }

    /// <summary>Team fight, brawl or occupy.</summary>
    protected abstract GamePlayModeType Mode { get; }

    protected sealed override UiObject Menu => BattleMenu.Build();
    protected sealed override BattleMap Ground => Map.Ground;

    /// <summary>Adds what only this arena has, such as its landmark beyond the edge.</summary>
    protected virtual void Decorate(SceneObject scene) { }

    protected sealed override void Furnish(SceneObject scene)
    {
        var cells = Ground.CellsOf(ArenaMap.Start).ToList(); // who comes first sees the arena, not its corner
        scene.Add(Starts("startsA", cells.Where(cell => TeamOf(cell.Z) == 1).OrderBy(FromMiddle).ThenBy(static cell => cell.X)));
        scene.Add(Starts("startsB", cells.Where(cell => TeamOf(cell.Z) == 2).OrderBy(FromMiddle).ThenByDescending(static cell => cell.X)));
        scene.Add(new SceneObject("rules") { RulesOf(scene), new ComputerPlayers() });
        scene.Add(new SceneObject("warm-up") { new TempChaosFightMode { chaosFightStartRegions = StartsOf(scene), ComputerStarts = ComputerStarts } });
        var devices = new SceneObject("devices") { PlaceThings() };
        devices.Add(Zones());
        scene.Add(devices);
        scene.Add(TrailFor(Mode));
        scene.Add(new SceneObject("view") { new BrawlView() });
        Decorate(scene);

        float FromMiddle((int X, int Z) cell) => Ground.FloorOf(cell.X, cell.Z).XZ_To_Vector2().LengthSquared();
    }

    /// <summary>An arrow that shows where to go, to who has been looking for it for a while.</summary>
    public static SceneObject TrailFor(GamePlayModeType mode) => new("trail")
    {
        mode == GamePlayModeType.Occupied ? new TrailArrow { FindGoal = NearestZone, Meeting = ZoneMat.Size / 2, Patience = Patience }
            : new TrailArrow { FindGoal = NearestEnemy, Patience = Patience },
    };

    static Vector3? NearestZone(Vector3 here) =>
        Scene.FindAll<OccupiedPlace>().Select(static zone => (Vector3?)zone.Object.Position).MinBy(place => Vector3.DistanceSquared(here, place!.Value));

    /// <summary>Of those whom one could see: nobody in a thicket is given away.</summary>
    static Vector3? NearestEnemy(Vector3 here) => BaseLifeObject.LifeObjectsPool
        .Where(static life => life.hp > 0 && BaseCampObject.localCampObject!.IsHostile(life) && life.Object.FindBelow<HealthColor>() is not { inBushState: true })
        .MinBy(life => Vector3.DistanceSquared(here, life.Object.Position))?.Object.Position;

    BaseGamePlayMode RulesOf(SceneObject scene) => Mode switch
    {
        GamePlayModeType.TeamFight => new TeamFightMode(),
        GamePlayModeType.Occupied => new OccupiedMode(),
        _ => new ChaosFightMode { chaosFightStartRegions = StartsOf(scene), ComputerStarts = ComputerStarts },
    };

    static SceneObject[] StartsOf(SceneObject scene) => [.. scene.Find("startsA")!.Children, .. scene.Find("startsB")!.Children];

    Vector3[] ComputerStarts => [.. from cell in Ground.CellsOf(ArenaMap.Computer) select Ground.FloorOf(cell.X, cell.Z)];

    int TeamOf(int z) => z < Ground.Depth / 2 ? 1 : 2;

    /// <summary>Each is a metre wide: nearer to the sides of its cell, a tank would begin in the wall beside it, and end up on top.</summary>
    SceneObject Starts(string name, IEnumerable<(int X, int Z)> cells) => new(name)
    {
        new TeamStartPosition(),
        cells.Select(cell => new SceneObject("start", at: Ground.FloorOf(cell.X, cell.Z), turn: new(0, TeamOf(cell.Z) == 1 ? 0 : 180, 0))),
    };

    IEnumerable<SceneObject> PlaceThings()
    {
        var made = new Dictionary<(string, int, int), SceneObject>();
        foreach (var thing in Map.Standing())
            made.Add((thing.Path, thing.X, thing.Z), Ground.Place(thing));
        foreach (var ((path, x, z), thing) in made)
            foreach (var twin in thing.FindAllBelow<ITwin>())
                twin.Meet(TeamOf(z), made[(path, Ground.Width - 1 - x, Ground.Depth - 1 - z)]);
        return made.Values;
    }

    /// <summary>Zones that touch each other are one.</summary>
    IEnumerable<SceneObject> Zones()
    {
        var cells = Ground.CellsOf(ArenaMap.Zone).ToHashSet();
        while (cells.Count > 0)
        {
            List<(int X, int Z)> zone = [cells.First()];
            cells.Remove(zone[0]);
            for (var i = 0; i < zone.Count; i++)
                foreach (var next in cells.Where(cell => Math.Abs(cell.X - zone[i].X) + Math.Abs(cell.Z - zone[i].Z) == 1).ToArray())
                {
                    zone.Add(next);
                    cells.Remove(next);
                }
            var place = Draft("Arenas/Zone");
            place.LocalPosition = zone.Select(cell => Ground.FloorOf(cell.X, cell.Z)).Aggregate(Vector3.Add) / zone.Count;
            yield return place;
        }
    }
}
