using Game.Battlefield.Props;
using Game.Combat.Surroundings;
using Game.Devices.Tides;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>Once a minute the tap runs, and whatever one has hidden behind floats off.</summary>
[Resource("Game_OL_13")]
public sealed class Bathtub : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        BBBBBBBBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBBBBBBBB
        BB....................BB
        BB.....b....BBB.......BB
        BB..............b....aBB
        BB..BB.....s........a.BB
        BB................s..aBB
        BB....b........b..s...BB
        """,
        """
        ........................
        ........................
        .......c.........c......
        ....x......g........+...
        ........D........g......
        ..............D.........
        .........g..c...x.......
        ........................
        """)
    {
        Theme = new() { Draw = static map => new TubModel(map), Softness = 0 },
        Things = new Dictionary<char, string> { ['D'] = "Props/Duck/Large", ['g'] = "Arenas/Sponge" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.TeamFight;

    protected override void Decorate(SceneObject scene)
    {
        foreach (var group in new[] { "startsA", "startsB", "devices" })
            foreach (var thing in scene.Find(group)!.Children)
                thing.LocalPosition += new Vector3(0, Tub.FloorAt(thing.LocalPosition.X), 0);
        scene.Find("map")!.Add(new SceneObject("tub", at: new(Ground.Size.X / 2, 0, Ground.Size.Y / 2)) { Ends(), Corners() });
        scene.Add(Flood());
        scene.Add(Draft("Arenas/Tap"));
        scene.Add(Draft("Arenas/Drain"));
    }

    /// <summary>The floor looks level, but water gathers round the drain first, and leaves it last.</summary>
    const float Slope = 0.005f;

    static SceneObject Flood()
    {
        var sheet = Water.Sheet(Tub.Size, static place => 0.7f - Tub.FloorAt(place.X) - Slope * place.Length(), grain: 0.6f);
        return new("tide", layer: Layer.Water, tag: "Water")
        {
            new BoxCollider { Size = new(Tub.Size.X, 2, Tub.Size.Y), Center = new(0, -1, 0), IsTrigger = true },
            new GrowingWaterSurface(),
            new Water { Shape = sheet, Shallow = Color.Hex(0x8FE9E4), Deep = Color.Hex(0x2FAFD6), Clearness = 0.76f }.As(out var look),
            new Tide { Sheet = look },
            new Current { Size = Tub.Size },
        };
    }

    static IEnumerable<SceneObject> Ends()
    {
        foreach (var way in new[] { -1, 1 })
        {
            (float X, float Y)[] side = [(Tub.Foot, 0), (Tub.Top, Tub.EndHeight), (Tub.Size.X / 2, Tub.EndHeight), (Tub.Size.X / 2, 0)];
            var corners = from point in side from z in new[] { -1, 1 } select new Vertex { Position = new(point.X * way, point.Y, z * Tub.Size.Y / 2) };
            yield return new("end") { new MeshCollider { IsHull = true, Mesh = new Mesh().Set([.. corners], []), Friction = 0.9f } };
        }
    }

    /// <summary>Each round corner is three walls.</summary>
    static IEnumerable<SceneObject> Corners()
    {
        const float Thickness = 3, Length = 2.6f;
        var middle = Tub.Size / 2 - new Vector2(Tub.Corner);
        for (var corner = 0; corner < 4; corner++)
            for (var i = 0; i < 3; i++)
            {
                var angle = corner * 90 + 22.5f * (i + 1);
                var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(angle));
                var place = middle * new Vector2(MathF.Sign(cosine), MathF.Sign(sine)) + new Vector2(cosine, sine) * (Tub.Corner + Thickness / 2);
                yield return new("corner", at: new(place.X, 0, place.Y), turn: new(0, 90 - angle, 0)) { new Obstacle { Size = new(Length, Tub.Height, Thickness) } };
            }
    }
}
