using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas;

/// <summary>
/// The ground of an arena, and what stands on it. One draws the upper half, which is team 2's; the lower one is the same, turned by 180 degrees.
/// Besides the signs of a <see cref="BattleMap"/> all arenas use these:
/// <code>
/// a        start of a player      ?   random cube             m   mousetrap
/// Z        zone, all its cells    !   capsule: faster         c   crate
/// +        plaster of that team   %   capsule: protection     x   barrel
/// &amp;        plaster for all        @   wormhole to its twin    O   ball
/// h        hoop                   u   spring: on, as one drives
/// k        start of a computer in a brawl; without any they begin anywhere
/// </code>
/// </summary>
/// <param name="Half">Pictures laid upon each other.</param>
public sealed record ArenaMap(params string[] Half)
{
    public const char Start = 'a', Computer = 'k', Zone = 'Z';

    static readonly IReadOnlyDictionary<char, string> Signs = new Dictionary<char, string>
    {
        ['?'] = "Pickups/RandomCube",
        ['!'] = "Pickups/SpeedCapsule",
        ['%'] = "Pickups/ProtectionCapsule",
        ['+'] = "Pickups/Plaster",
        ['&'] = "Pickups/PlasterForAll",
        ['@'] = "Devices/Wormhole",
        ['u'] = "Devices/Spring/On",
        ['m'] = "Devices/Mousetrap",
        ['h'] = "Devices/Hoop",
        ['c'] = "Props/Crate",
        ['x'] = "Props/Barrel",
        ['O'] = "Props/Ball",
    };

    public Theme Theme { get; init; } = Theme.Summer;

    /// <summary>In metres; tanks drown from 0.9 on.</summary>
    public float WaterDepth { get; init; } = 0.7f;

    /// <summary>Templates for signs that only this arena has, or that are something else here.</summary>
    public IReadOnlyDictionary<char, string> Things { get; init; } = new Dictionary<char, string>();

    /// <summary>Templates with a direction, each with a picture of the upper half: <c>["Devices/Belt"] = "...>>>v.."</c>, with &lt; > ^ v for each of them.</summary>
    public IReadOnlyDictionary<string, string> Ways { get; init; } = new Dictionary<string, string>();

    public BattleMap Ground => field ??= new([.. Half.Select(BattleMap.Whole)])
    {
        Theme = Theme, WaterDepth = WaterDepth, Marks = string.Concat([Start, Computer, Zone, .. Signs.Keys, .. Things.Keys]),
    };

    /// <summary>Everything that stands there: both halves look at each other.</summary>
    public IEnumerable<Standing> Standing()
    {
        foreach (var (sign, path) in Things.Concat(Signs.Where(sign => !Things.ContainsKey(sign.Key))))
            foreach (var (x, z) in Ground.CellsOf(sign))
                yield return new(path, x, z, z < Ground.Depth / 2 ? 0 : 180);
        foreach (var (path, half) in Ways)
        {
            var rows = BattleMap.Whole(half).Split('\n');
            for (var row = 0; row < rows.Length; row++)
                for (var x = 0; x < rows[row].Length; x++)
                    if ("^>v<".IndexOf(rows[row][x]) is >= 0 and var way)
                        yield return new(path, x, rows.Length - 1 - row, way * 90);
        }
    }
}
