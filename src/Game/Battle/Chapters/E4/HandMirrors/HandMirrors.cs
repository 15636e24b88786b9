using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Lasers;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// Heavy tanks in their corners, and a torch that is stronger than the player. A shot at each of three mirrors sends its light into their camp, where the
/// fourth lets it run along the wall. If the second looks the other way, it burns the screen before the cube.
/// </summary>
[Resource("Game_SA_E4_1")]
public sealed class HandMirrors : AtticLevel
{
    /// <summary>What a touch of this torch costs, twice a second: more than a shot.</summary>
    const int Heat = 1000;

    /// <summary>How many times as large as others it is: so is who holds it.</summary>
    const float Large = 1.7f;

    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22................22
        22.K..w....K...\..22
        22................22
        22SS..SSSSS..SS..S22
        22.......E........22
        22SSS.......E.....22
        222?p....|.....|..22
        22SSS.............22
        22....SS.z.SSS..SS22
        22.g..SS...SSS....22
        22..t..W.|......E.22
        22....@...........22
        22................22
        22111111111111111122
        22222222222222222222
        """)
    {
        Marks = "W",
        Theme = Attic.Theme with { Draw = static map => new TorchlitAtticModel(map), Undergrowth = 0, Width = 1.1f },
        Things = new Dictionary<char, string> { ['w'] = "Belongings/Hopscotch", ['g'] = "Levels/TorchGhost", ['|'] = "Props/TurningMirror/Along", ['\\'] = "Props/TurningMirror/Backslash" },
    };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Nightfall();
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 5400, damage: 170),
        ['E'] = Enemy(TankType.E4, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 92),
        ['z'] = With(Enemy(TankType.E2, BTAILevel.Simple, yaw: 200, hp: 2350, damage: 82), static () => new Sleeper()),
        ['t'] = Prop("Props/Torch", yaw: 90, Strengthen),
        ['p'] = Prop("Props/PaperScreen", yaw: 90),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        scene.Add(new SceneObject("torchlight", at: Middle('W') + new Vector3(0, 3, 0)) { new PointLight { Color = Color.Hex(0xFFC060), Strength = 3, Radius = 9 } });
        scene.Add(new SceneObject("ghostly light", at: Middle('g') + new Vector3(2, 6.5f, -4.5f)) { new PointLight { Color = Color.Hex(0xFFF4E4), Strength = 3, Radius = 11 } });
        base.Furnish(scene);
    }

    static void Strengthen(SceneObject torch)
    {
        torch.FindBelow<LaserTurret>()!.shellDamage.damage = Heat;
        torch.FindBelow<BunkerTurret>()!.AlwaysShowsWay = true;
        var look = torch.FindBelow<ModelView>()!.Object;
        (look.LocalScale, look.LocalPosition) = (new(Large), new(0, 0, (1 - Large) * TorchModel.Length / 2)); // its light begins where it did
    }
}
