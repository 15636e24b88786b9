/*
 * Finds by reflection the tanks that have a form skill and runs the same checks on each: changing
 * and changing back, joining late, and dying on the way. Begin sets up the battle with one tank
 * and its driver, Press gives the order on the driver's peer, and Own finds the tank on whichever
 * peer asks. Look writes the pose of the model as text, so that peers and moments can be compared
 * as strings, and Places is the same without the turns. The garage test needs no battle and works
 * on the bare model with its Folding.
 */
using System.Text.RegularExpressions;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Skills;
using Game.Tanks.Kit;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What holds for every tank that changes its shape, whatever that is: a new one is tried from its first day.</summary>
public sealed partial class FormTests
{
    /// <summary>Their skills lie in the folders that bear their names.</summary>
    static IEnumerable<string> Types =>
        from type in typeof(TankModel).Assembly.GetTypes()
        where !type.IsAbstract && Bases(type).Any(static one => one.IsGenericType && one.GetGenericTypeDefinition() == typeof(FormSkill<>))
        let name = type.Namespace!.Split('.')[^1]
        where TankField.Types.Contains(name)
        select name;

    /// <summary>What the Backpacker can do lies in its modules.</summary>
    static IEnumerable<string> Shown => TankField.Skilled.Except(["T34"]);

    /// <summary>60 ms on the way, and every tenth packet lost.</summary>
    [GameTest, TestCaseSource(nameof(Types))]
    public void A_double_press_changes_it_once_and_the_next_press_brings_it_back(string type)
    {
        using var battle = Begin(type, out var driver, out var tank);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.1);
        battle.Frames(50);
        // Taken before the first press, as the measure for the way back.
        var usual = Places(Look(tank));
        Press(driver);
        // Shorter than the delay of 3 frames, so the second press leaves the driver before the
        // server has heard of the first.
        battle.Frames(2);
        Press(driver);
        // Both conditions are needed: the form may change before the skill is ready again, and a
        // press before that would be lost.
        battle.Until(() => tank.Form != TankForm.Usual && tank.SkillAt(0)!.Cooldown is { FinishedCD: true, Enable: true });
        battle.Frames(100);
        Assert.That(driver.Do(() => Own().Form), Is.EqualTo(tank.Form).And.Not.EqualTo(TankForm.Usual));
        Assert.That(driver.Do(() => Look(Own())), Is.EqualTo(Look(tank)));
        Press(driver);
        // The cooldown still reads as finished until the press has arrived. Without this wait the
        // next line could pass at once, before anything has begun.
        battle.Frames(20);
        battle.Until(() => tank.SkillAt(0)!.Cooldown is { FinishedCD: true, Enable: true });
        battle.Frames(50);
        Assert.That((tank.Form, driver.Do(() => Own().Form)), Is.EqualTo((TankForm.Usual, TankForm.Usual)));
        // Only places and sizes are compared with those of the start, for the guns may have turned
        // meanwhile.
        Assert.That((Places(Look(tank)), driver.Do(() => Places(Look(Own())))), Is.EqualTo((usual, usual)));
    }

    [GameTest, Combinatorial]
    public void Who_joins_later_finds_it_as_it_is([ValueSource(nameof(Types))] string type, [Values(1, 20, 200)] int framesAfterOrder)
    {
        using var battle = Begin(type, out var driver, out var tank);
        Press(driver);
        battle.Frames(framesAfterOrder);
        var guest = battle.Join();
        // Gives a change that was under way when the guest came the time to end on both peers.
        battle.Frames(200);
        Assert.That(guest.Do(() => Own().Form), Is.EqualTo(tank.Form).And.Not.EqualTo(TankForm.Usual));
        Assert.That(guest.Do(() => Look(Own())), Is.EqualTo(Look(tank)));
    }

    [GameTest, Combinatorial]
    public void Its_death_lets_go_of_all_it_held([ValueSource(nameof(Types))] string type, [Values(10, 30, 60)] int framesAfterOrder)
    {
        using var battle = Begin(type, out var driver, out var tank);
        // The names of what lies in the scene are noted before the order, so whatever the change
        // adds stands out at the end.
        var (gun, things) = (tank.turret!, Things());
        Press(driver);
        battle.Frames(framesAfterOrder);
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(50);
        // The dead tank is still there. Gun, skill and drive, which a change may block, must all
        // be free again.
        Assert.That((gun.fireCD.Enable, tank.SkillAt(0)!.Cooldown.Enable, tank.canMove), Is.EqualTo((true, true, true)));
        tank.Object.Destroy();
        battle.Frames(100);
        Assert.That(Things().Except(things), Is.Empty, "nothing of it is left");

        static string[] Things() => [.. Scene.Active.Children.ToArray().Select(static thing => thing.Name)];
    }

    /// <summary>Also what is no form, such as a rump that rises for its sting.</summary>
    [GameTest, TestCaseSource(nameof(Shown))]
    public void The_garage_shows_it_there_and_back(string type)
    {
        var model = VTool_Tank.InstantiateTankModel(Enum.Parse<TankType>(type));
        Play.Frames(); // a neck settles
        var (folding, rest) = (model.FindBelow<Folding>()!, Look(model));
        folding.Demonstrate();
        // Stops at 80 % of the show, when the shape must differ from rest. With a length of 2 s
        // and steps of 0.02 s that is 80 frames.
        Play.Frames((int)(0.8f * folding.Length / Time.Step));
        Assert.That(Look(model), Is.Not.EqualTo(rest));
        // The bound turns a show that does not end into a failed check instead of an endless loop.
        for (var i = 0; i < 1000 && folding.IsShown; i++)
            Play.Frames();
        Assert.That((folding.IsShown, Look(model)), Is.EqualTo((false, rest)));
        folding.Demonstrate();
        Play.Frames(30);
        // Breaks off a show that has run for 30 frames; 30 more must be enough to get back to
        // rest.
        folding.Set(false);
        Play.Frames(30);
        Assert.That((folding.IsShown, Look(model)), Is.EqualTo((false, rest)), "the next tank stands at rest");
        folding.Demonstrate();
        Play.Frames(30);
        // Hiding the model must end the show as well. Here one frame after its return has to do.
        model.SetActive(false);
        model.SetActive(true);
        Play.Frames();
        Assert.That((folding.IsShown, Look(model)), Is.EqualTo((false, rest)), "who comes back to the stand finds it at rest");
    }

    /// <summary>
    /// The driver joins before the tank is given to Clients[0], since that entry is his. The battle
    /// goes to the caller, who must dispose of it.
    /// </summary>
    static TestBattle Begin(string type, out Peer driver, out NetTankBody tank)
    {
        var battle = new TestBattle("Tests/Game_OL_Field");
        driver = battle.Join();
        driver.Do(() => Scene.Active.Add(new SceneObject("camera", at: new(0, 12, -6), turn: new(65, 0, 0)) { new Camera() })); // he points somewhere
        tank = TankField.Put(type);
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        return battle;
    }

    static void Press(Peer driver) => driver.Do(() => Own().SkillAt(0)!.Use(default));

    /// <summary>
    /// Relies on there being one tank in the battle; with a second one it could find the wrong one.
    /// </summary>
    static NetTankBody Own() => Scene.Find<NetTankBody>()!;

    /// <summary>
    /// Starts at the parent of DumperBodyTrans, so that all parts of the model are covered. Round
    /// adds zero at its end, which makes 0 of -0; otherwise two equal poses could differ as text.
    /// </summary>
    static string Look(NetTankBody tank) => Look(tank.DumperBodyTrans!.Parent!);

    /// <summary>How all its parts stand. The springs tremble, the key turns, and so does a wheel in the wind.</summary>
    static string Look(SceneObject model) => string.Join('\n',
        from view in model.FindAllBelow<ModelView>()
        let part = view.Object
        where part.Name is not ("hull" or "key" or "wheel")
        let turn = Vector3.Transform(Vector3.One, part.LocalRotation)
        select FormattableString.Invariant($"{part.Name}: at {Round(part.LocalPosition)}, turned {Round(turn)}, {Round(part.LocalScale)}"));

    /// <summary>The same without all turns: its guns may aim elsewhere since.</summary>
    static string Places(string look) => Turn().Replace(look, "");

    /// <summary>
    /// Vectors print as &lt;x, y, z&gt;. The lazy match ends at the first closing bracket, so "gun:
    /// at &lt;0, 1, 0&gt;, turned &lt;1, 1, 1&gt;, &lt;1, 1, 1&gt;" loses its turn but keeps its
    /// scale.
    /// </summary>
    [GeneratedRegex(", turned <.*?>")]
    private static partial Regex Turn();

    /// <summary>In steps of 2 cm, or a degree.</summary>
    static Vector3 Round(Vector3 value) => new Vector3(MathF.Round(value.X * 50), MathF.Round(value.Y * 50), MathF.Round(value.Z * 50)) / 50 + Vector3.Zero;

    /// <summary>
    /// Leaves out the type itself and goes up to object. A generic base comes with its arguments
    /// filled in, which is why Types compares its generic definition.
    /// </summary>
    static IEnumerable<Type> Bases(Type type)
    {
        for (var one = type.BaseType; one != null; one = one.BaseType)
            yield return one;
    }
}
