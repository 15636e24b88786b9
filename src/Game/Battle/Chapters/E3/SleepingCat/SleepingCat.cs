using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>A cat sleeps across half the map, and her tail is a wall. Better not wake her.</summary>
[Resource("Game_SA_E3_4")]
public sealed class SleepingCat : KitchenLevel
{
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22................22
        22................22
        22................22
        22....@.c.........22
        22..f..?..........22
        22.......E........22
        22................22
        22................22
        22J.............J.22
        22.J...........J..22
        22111111111111111122
        22222222222222222222
        """)
    {
        Theme = Kitchen.Theme,
        Things = new Dictionary<char, string> { ['f'] = "Belongings/FishMat" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.1f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['J'] = Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 3900, damage: 165),
        ['E'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 255),
        ['c'] = Prop("Props/Cat", yaw: 0),
        ['?'] = UnderPaw(Cube()),
    };

    /// <summary>The same, with so small a glow that it does not come through the fur.</summary>
    static Role UnderPaw(Role cube) => cube.Fitted(static made => made.FindBelow<Glow>()!.Radius = 0.6f);
}
