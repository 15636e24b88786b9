/*
 * Sets up a night level in which guards walk rounds with lamps and the player has to reach a foot
 * switch before the fight. The map's letters drive everything: Things and Cast turn them into
 * objects, and Guard works out a round from a capital and its small letters. Steps and Goal both
 * point at the switch's mark. Furnish adds light over the elephant and the hushing lamp, and
 * BigLamp supplies the large lamp, unlit.
 */
using Game.Ai.Guards;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Driving;

namespace Game.Battle.Chapters.E4;

/// <summary>One steals past guards with lamps to the switch. Then it is light.</summary>
[Resource("Game_SA_E4_0")]
public sealed class LightsOut : AtticLevel
{
    /// <summary>Metres: how far a guard's lamp shines, and how far he hears a shot.</summary>
    const float LampReach = 9, Earshot = 60;

    /// <summary>Each guard is a capital, and his round leads from one of his small letters to the next.</summary>
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22a....a...SS.....22
        22.SSS.....SS..+.L22
        22.SSS..#..SS.....22
        22?SSS..#..SS.srs.22
        22a....A...SSST...22
        22k.....#.........22
        22b....b..c....c##22
        22.SSS...#..SSS...22
        22kSSS...#..SSS..#22
        22b....B..c....C..22
        22k.......d.....D.22
        22#..........##...22
        22................22
        22....eW.@........22
        22..........l.....22
        22.#..............22
        22111111111111111122
        22222222222222222222
        """)
    {
        Marks = "sTBabcdW",
        Theme = Attic.Theme with { Draw = static map => new DarkAtticModel(map), Foreground = 1, Width = 1.15f },
        Things = new Dictionary<char, string> { ['k'] = "Props/LostBlock", ['r'] = "Belongings/Rug", ['e'] = "Levels/HidingElephant", ['l'] = "Levels/HushingLamp" },
    };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Moonshine();
    protected override char? Goal => '+';
    /// <summary>
    /// The mark '+' is also the Goal and the FootSwitch in Cast; change it in all three places and
    /// on the map.
    /// </summary>
    protected override Step[] Steps => [Reach('+', "Step_Switch"), Fight()];

    /// <summary>
    /// The cube at '?' counts as seen while any one guard's lamp shines on its place, and also once
    /// no GuardLamp is left, so that putting an end to all guards does not hide it for good.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['A'] = Guard('A', 'a'),
        ['B'] = Guard('B', 'b'),
        ['C'] = Guard('C', 'c'),
        ['D'] = Guard('D', 'd'),
        ['s'] = With(Enemy(TankType.E2, BTAILevel.Simple, yaw: 200, hp: 2350, damage: 70), static () => new Sleeper()),
        ['T'] = Prop("Props/Torch", yaw: 90),
        ['+'] = Prop(FootSwitch.Build),
        ['L'] = Prop(BigLamp),
        ['?'] = With(Cube(), static () => new InTheDark { IsSeen = static place => GuardLamp.All.Count == 0 || GuardLamp.All.Exists(lamp => lamp.Shines(place)) }),
    };

    protected override void Furnish(SceneObject scene)
    {
        // These are the letters of the elephant and the hushing lamp in Things; rename them there,
        // on the map and here together.
        foreach (var lamp in "el")
            scene.Add(new SceneObject("lamplight", at: Middle(lamp) + new Vector3(1, 6, -3)) { new PointLight { Color = Color.Hex(0xFFE8C0), Strength = 5.5f, Radius = 14 } });
        base.Furnish(scene);
    }

    /// <summary>Enough to see one's way between the lamps.</summary>
    static Daylight Moonshine()
    {
        var night = Weather.Night();
        (night.SunStrength, night.SkyStrength) = (1.65f, 0.9f);
        return night;
    }

    /// <summary>The one that the switch is for. Nobody can shoot it out.</summary>
    static SceneObject BigLamp()
    {
        var lamp = Draft("Props/PaperLamp");
        // Without these two parts the lamp differs from the ordinary PaperLamp prop, which keeps
        // them.
        lamp.Remove(lamp.Get<Fragile>());
        lamp.Remove(lamp.Get<Bullseye>());
        lamp.Get<LampBulb>().IsLit = false;
        lamp.LocalScale = new(1.5f);
        return lamp;
    }

    /// <param name="corner">The other corners of his round.</param>
    Role Guard(char post, char corner)
    {
        // The middle is the mean of all corners, his own post included, hence the + 1 in the
        // divisor.
        var (start, middle) = (Middle(post), PlacesOf(corner).Append(Middle(post)).Aggregate(Vector3.Add) / (PlacesOf(corner).Count() + 1));
        // Sorts the corners by how far round the middle they lie from his post. Adding 359 rather
        // than 360 puts the post itself last: a corner 90 degrees on gives 89, one 90 degrees back
        // gives 269, and the post gives 359. So round[0] is the next corner to walk to, and he
        // comes home at the end.
        Vector3[] round = [.. from place in PlacesOf(corner).Append(start) orderby (AngleOf(place) - AngleOf(start) + 359) % 360 select place];
        // Points to the first corner, so that he starts out facing the way he will walk.
        var ahead = round[0] - start;
        return With(Enemy(TankType.E6, BTAILevel.Simple, yaw: float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z)), hp: 2350, damage: 75, view: LampReach),
            () => new AITankController
            {
                patrolType = PatrolType.WayPointPatrol, wayPoints = [.. from place in round select new SceneObject("corner", at: place)],
                aiSpeed = 2, delayActivate = 0, LooksAhead = true, Earshot = Earshot,
            },
            static () => new GuardLamp());

        // Measured from z towards x, like the yaw above, and between -180 and 180, which is why
        // the sort needs the remainder.
        float AngleOf(Vector3 place) => float.RadiansToDegrees(MathF.Atan2(place.X - middle.X, place.Z - middle.Z));
    }
}
