/*
 * Sets up a level at nightfall in which lamps matter more than walls: the tanks marked m drive by
 * the Moth AI and wear wings, and the cube shows itself by whether lamps are lit. Map, Things and
 * Cast say what stands in which cell. Furnish adds what belongs to no cell, placed by its distance
 * from the player's start, so that it moves along if the @ does.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Eight small ones fly at whatever lamp is lit. One of the lamps stands between barrels.</summary>
[Resource("Game_SA_E4_3")]
public sealed class Moths : AtticLevel
{
    static readonly BattleMap Map = new(
        """
        222222222222222
        222222222222222
        22..m.....m..22
        22.L.......L.22
        22..m.....m..22
        22...........22
        22.........o.22
        22.....X.....22
        22........##.22
        22..........m22
        22.....@...Lm22
        22m..........22
        22m.L.......?22
        22##.........22
        221111111111122
        222222222222222
        """)
    {
        Theme = Attic.Theme with { Draw = static map => new MothsAtticModel(map), Undergrowth = 0, Foreground = 0.6f, Width = 1.19f },
        Things = new Dictionary<char, string> { ['L'] = "Props/PaperLamp", ['X'] = "Props/PowderLamp" },
    };

    static readonly Color Flame = Color.Hex(0xFFD8A0);

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Nightfall();
    /// <summary>
    /// The same letter has its prop in Things, so the goal is the powder lamp itself.
    /// </summary>
    protected override char? Goal => 'X';

    protected override void Furnish(SceneObject scene)
    {
        var flower = Draft("Belongings/FlowerRug");
        flower.LocalPosition = Middle('@');
        scene.Add(flower);
        scene.Add(new SceneObject("moonbeam", at: Middle('@') + new Vector3(1, 9, -3)) { new PointLight { Color = Color.Hex(0xFFE4E0), Strength = 2.8f, Radius = 20 } });
        var great = Draft("Levels/GreatMoth");
        great.LocalPosition = Middle('@') + new Vector3(-8.6f, 0, 4.2f);
        scene.Add(great);
        // The offset is added as it is, without a rotation, which holds only as long as the great
        // moth is not turned. The point light is a child, up and to one side of the glow, and
        // follows it.
        scene.Add(new SceneObject("lantern", at: great.LocalPosition + GreatMothModel.Lantern)
        {
            new Glow { Color = Flame * 0.7f, Radius = 2.6f },
            new SceneObject("light", at: new(-1.5f, 2, 0)) { new PointLight { Color = Flame, Strength = 3, Radius = 13 } },
        });
        base.Furnish(scene);
    }

    /// <summary>
    /// Extras come from functions, so each tank can have wings of its own. The cube counts as seen
    /// only while no lamp at all is lit: one that still burns keeps it in the dark.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['m'] = With(Enemy(TankType.E8, BTAILevel.Moth, yaw: 180, hp: 1500, damage: 100, speed: 3), static () => new Wings()),
        ['?'] = With(Cube(), static () => new InTheDark { IsSeen = static _ => LampBulb.Lit.Count == 0 }),
    };
}
