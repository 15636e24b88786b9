using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A yard behind a high wall, with a cork in its gate.</summary>
[Resource("Game_SA_E2_3")]
public sealed class Catapult : LevelScene
{
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22.....E........E...22
        22.?*............*..22
        22..................22
        22....K........K....22
        22..................22
        22SSSSSSSSD.SSSSSSSS22
        22..................22
        22....j........j....22
        22..................22
        22....x........x....22
        22..c.x...E....x.c..22
        22..................22
        22..*......@.....*..22
        22..................22
        22..................22
        2211111111111111111122
        2222222222222222222222
        """)
    {
        Marks = "@?DEKj",
        Theme = Nursery.Theme,
        Things = new Dictionary<char, string> { ['x'] = "Props/Barrel", ['c'] = "Props/Crate" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['D'] = Enemy(TankType.E9, BTAILevel.Simple, yaw: 180, hp: 3900, damage: 240, speed: 0),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 160),
        ['K'] = Enemy(TankType.E7, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 160),
        ['?'] = Cube(),
    };
}
