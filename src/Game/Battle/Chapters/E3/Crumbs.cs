using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>They chase the player across a kitchen floor with mousetraps, which they do not see.</summary>
[Resource("Game_SA_E3_0")]
public sealed class Crumbs : KitchenLevel
{
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22....J..?...J....22
        22.*............*.22
        22......o..x......22
        22...x.......*....22
        22..SS........SS..22
        22.......x........22
        22....*...E..x....22
        22................22
        22..x......o......22
        22..SS....x...SS..22
        22......J.........22
        22..*..........*..22
        22................22
        22.......@........22
        22222222222222222222
        22222222222222222222
        """)
    {
        Marks = "@?JEx",
        Theme = Kitchen.Theme,
    };

    protected override BattleMap Ground => Map;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['J'] = Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 160),
        ['E'] = Enemy(TankType.E8, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 150),
        ['?'] = Cube(),
    };
}
