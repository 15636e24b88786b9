using System.Runtime.Intrinsics;
using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;

namespace Tests.Battle.Chapters;

public sealed class BlindSpotTests
{
    /// <summary>Metres from one place that is looked at to the next.</summary>
    const float Step = 0.5f;

    /// <summary>From the foot of a tank to what one still sees of it, if one sees anything.</summary>
    static readonly Vector3[] Parts = [new(0, 1, 0), new(-0.6f, 0.5f, 0), new(0.6f, 0.5f, 0), new(0, 0.5f, 0.6f), new(0, 0.5f, -0.6f)];

    /// <summary>Where enemies can hide all the same: in how many square metres, and why.</summary>
    static readonly IReadOnlyDictionary<string, int> Hideouts = new Dictionary<string, int>
    {
        ["Game_SA_E2_2"] = 53, // the railway runs behind the monkey, and who is thrown off it has to find back
        ["Game_SA_E3_1"] = 18, // a way round the tins leads behind the scorpion
        ["Game_SA_E4_3"] = 33, // the small moths circle a lamp beside the great one
    };

    /// <summary>
    /// From the camera one sees all places to which an enemy can drive, as long as the player stands where he begins. The map shows # where a toy hides an enemy, and o where
    /// it would if he could get there: put a <see cref="BlindSpot"/> over the #.
    /// </summary>
    [GameTest, TestCaseSource(typeof(ChapterTests), nameof(ChapterTests.Levels))]
    public void No_enemy_hides_behind_a_great_toy(string level)
    {
        const float Edges = 12; // square metres, of 50 to 150 that the toys hide: strips in which nobody stays
        new Hands(level, seed: 1).Wait(1);
        var (player, eye, ground) = (BaseCampObject.localCampObject!.Object.Position, Camera.Main!.Object.Position, NavGround.instance!);
        var toys = Scene.Active.FindAllBelow<Lively>().Select(static toy => (toy.Object, new TriangleTree(ModelOf(toy.Object).Draft(1)))).ToArray();
        var (hidden, map) = (0, "");
        for (var z = 14f; z > -7; z -= Step, map += "\n")
            for (var x = -18f; x < 18; x += Step)
            {
                var place = player + new Vector3(x, 0, z);
                var (isHidden, isFree) = (Array.Exists(toys, toy => Parts.Count(part => Hides(toy, place + part, eye)) >= Parts.Length - 1), ground.IslandAt(place) == ground.IslandAt(player));
                hidden += isHidden && isFree ? 1 : 0;
                map += place == player ? '@' : isHidden ? isFree ? '#' : 'o' : isFree ? '.' : ' ';
            }
        Assert.That(hidden * Step * Step, Is.LessThan(Hideouts.TryGetValue(level, out var hideout) ? hideout : Edges), map);
    }

    /// <summary>Whoever begins in a blind spot, or in a corner to which the only way leads through one, would never come out.</summary>
    [GameTest, TestCaseSource(typeof(ChapterTests), nameof(ChapterTests.Levels))]
    public void No_blind_spot_keeps_an_enemy_from_the_player(string level)
    {
        new Hands(level, seed: 1).Wait(1);
        var free = CanCome();
        foreach (var spot in Scene.Active.FindAllBelow<Obstacle>().Where(static thing => thing.Object.Name == "blind spot").ToArray())
            spot.Vanish();
        Assert.That(free, Is.EqualTo(CanCome()));
    }

    static Vector3[] CanCome()
    {
        var (ground, player) = (NavGround.instance!, BaseCampObject.localCampObject!.Object.Position);
        return [.. from enemy in GameOverDetector.Instance!.Enemies let place = enemy.Object.Position where ground.IslandAt(place) == ground.IslandAt(player) select place];
    }

    static Model ModelOf(SceneObject look) => ((ModelPiece)look.FindBelow<ModelView>()!.Shape).Model;

    static bool Hides((SceneObject Look, TriangleTree Shape) toy, Vector3 place, Vector3 eye)
    {
        var from = toy.Look.PointToLocal(place);
        var way = (toy.Look.PointToLocal(eye) - from).Normalised();
        return toy.Shape.CountFree(new(from, Vector256.Create(way.X), Vector256.Create(way.Y), Vector256.Create(way.Z))) == 0;
    }

    [GameTest]
    public void Who_is_pushed_into_a_blind_spot_drives_out_again()
    {
        var hands = new Hands("Game_SA_E8_0", seed: 1);
        ((NetTankBody)BaseCampObject.localCampObject!).SerSetInvincible = true;
        var (spot, enemy) = (Scene.FindNamed("blind spot")!.Position, Foes.Alive.First(static foe => foe.tankType == TankType.E2).Object);
        enemy.Position = spot;
        hands.Wait(2);
        Assert.That(Vector3.Distance(enemy.Position, spot), Is.GreaterThan(1.5f));
    }

    [GameTest]
    public void The_player_drives_straight_through_a_blind_spot()
    {
        var hands = new Hands("Game_SA_E8_0", seed: 1);
        var (spot, player) = (Scene.FindNamed("blind spot")!.Position, (NetTankBody)BaseCampObject.localCampObject!);
        player.SerSetInvincible = true;
        player.Object.Position = spot + new Vector3(3, 0, 0);
        for (var i = 0; i < 3 * Second; i++)
        {
            player.ApplyMoveTowards(-Vector2.UnitX, 1);
            hands.Wait(Time.Step);
        }
        Assert.That(player.Object.Position.X, Is.LessThan(spot.X - 2));
    }
}
