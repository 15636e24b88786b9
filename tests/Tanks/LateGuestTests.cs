using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What holds for every skill and for all that flies, whatever it does: a new one is tried from its first day.</summary>
public sealed class LateGuestTests
{
    /// <summary>Metres by which something that moves may be ahead for the one.</summary>
    const float Near = 0.5f;

    /// <summary>These need somebody, or energy, and are over in a moment.</summary>
    static readonly (string, int)[] Quick = [("SpaceTank", 0), ("KongFuTank", 0), ("KongFuTank", 1)];

    /// <summary>Each tank with the number of each of its skills. The T34 has another with each of its modules.</summary>
    static IEnumerable<TestCaseData> Skills =>
        from type in TankField.Skilled.Concat(["T34 1034001", "T34 1034002", "T34 1034003"])
        let hasTwo = typeof(SkillTankBody).Assembly.GetTypes().Any(body => body.IsSubclassOf(typeof(SkillTankBody)) && body.Namespace!.EndsWith($".{type.Split(' ')[0]}", StringComparison.Ordinal))
        from skill in Enumerable.Range(0, hasTwo ? 2 : 1)
        where !Quick.Contains((type, skill))
        from frames in new[] { 40, 120, 220 }
        select new TestCaseData(type, skill, frames);

    [GameTest, TestCaseSource(nameof(Skills))]
    public void Who_comes_in_the_middle_of_a_skill_sees_what_the_others_see(string type, int skill, int framesAfterOrder)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (driver, witness) = (battle.Join(), battle.Join());
        var tank = TankField.Put(type.Split(' ')[0], before: tree => tree.Get<NetTankBody>().tankBattleData = new() { cpntID = int.Parse(type.Split(' ').ElementAtOrDefault(1) ?? "0") });
        Network.SetPlayer(Network.Clients[0], tank.Object);
        driver.Do(static () => Scene.Active.Add(new SceneObject("camera", at: new(0, 12, 8), turn: new(90, 0, 0)) { new Camera() }));
        battle.Frames(300);
        driver.Do(() => Scene.Find<NetTankBody>()!.Skills[skill].Use(Screen.Size / 2));
        battle.Until(() => !tank.Skills[skill].Cooldown.FinishedCD);
        battle.Frames(framesAfterOrder);
        var guest = battle.Join();
        battle.Frames(60);
        var (all, seen) = (witness.Do(Sight), guest.Do(Sight));
        Assert.That(from thing in all.Keys.Union(seen.Keys)
                    where !(all.TryGetValue(thing, out var place) && seen.TryGetValue(thing, out var other) && Vector3.Distance(place, other) < Near)
                    select $"{thing}: {all.GetValueOrDefault(thing)}, and for the guest {seen.GetValueOrDefault(thing)}", Is.Empty);
        Assert.That(guest.Do(State), Is.EqualTo(witness.Do(State)));
    }

    /// <summary>All that can be launched, but for beams, fists, and bombs that are laid.</summary>
    static IEnumerable<ExplosionObjectType> Flyers => from kind in TankEnumTool.AllExploObjectTypes
                                                      where kind is not (ExplosionObjectType.None or ExplosionObjectType.UnrealBomb or ExplosionObjectType.ApocalypticSelfDestructBomb)
                                                          && NetTankShellManager.GetWeaponTypeByShellType(kind) is not (WeaponType.LaserType or WeaponType.KongFuType)
                                                      select kind;

    /// <summary>One flies as it was launched, and one was turned aside. Each guest sees both fly on until they are down.</summary>
    [GameTest, TestCaseSource(nameof(Flyers))]
    public void Who_comes_while_something_flies_sees_it_where_the_others_see_it(ExplosionObjectType kind)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var gunner = TankField.Put("E2");
        List<Peer> guests = [];
        for (var i = 0; i < 2; i++)
            Launch(kind, gunner, new(3 * i, 1.5f, 0));
        battle.Frames(20);
        var turned = (FlyerExplosionObject)FlyerExplosionObject.IShellPool.Last(static flyer => !flyer.Exploded);
        turned.ChangeDirction(Vector3.Normalize(new(1, 0.4f, 1)), 1);
        turned.SerTellTurned();
        for (var i = 0; i < 4; i++)
        {
            battle.Frames(20);
            guests.Add(battle.Join());
            Assert.That(guests.Select(static guest => guest.Do(InAir)), Is.All.EqualTo(InAir()).Using<Vector3>(static (one, other) => Vector3.Distance(one, other) < 0.1f));
        }
    }

    [GameTest]
    public void Who_comes_right_after_a_hit_sees_nothing_fly()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var gunner = TankField.Put("E2");
        Launch(ExplosionObjectType.SS, gunner, new(0, 1, 0));
        battle.Frames(5);
        FlyerExplosionObject.IShellPool[0].Detonate();
        var guest = battle.Join();
        battle.Frames(5);
        Assert.That(guest.Do(InAir), Is.Empty);
        battle.Frames(CommandAbleExplosionObject.RANGE_FRAME);
        Launch(ExplosionObjectType.SS, gunner, new(0, 1, 0));
        battle.Frames(5);
        Assert.That((FlyerExplosionObject.IShellPool.Count, guest.Do(InAir).Length), Is.EqualTo((1, 1)), "the same shell flies again");
    }

    static void Launch(ExplosionObjectType kind, NetTankBody gunner, Vector3 from) => NetTankShellManager.instance!.CreateExplosionObject(kind,
        SourcesLoader.FetchTemplate(kind)!.Find<BaseMissile>() != null ? Payload.Of(new MissileCommand(NetFrame.CurrentFrame, from, new(0, 0, 3), new(4, 0, 30)))
        : Payload.Of(new ShellCommand(NetFrame.CurrentFrame, from, new(0, 9, 9))), gunner.Object, new() { damage = 500 });

    /// <summary>The places of all that flies.</summary>
    static Vector3[] InAir() => [.. from flyer in FlyerExplosionObject.IShellPool where !flyer.Exploded select flyer.MyTransform.Position];

    static (TankForm, float, bool?, bool) State() => Scene.Find<NetTankBody>() is var tank ? (tank!.Form, tank.EndSpeed, tank.turret?.fireCD.Enable, tank.canMove) : default;

    /// <summary>The places of all things that are to be seen, but for what flies.</summary>
    static Dictionary<string, Vector3> Sight() => new(
        from view in Scene.Active.FindAllBelow<ModelView>()
        where view.Object.FindAbove<CommandAbleExplosionObject>() is not { } shell || shell is { Exploded: false, rigidBody: not { Velocity.X: not 0 } }
        group view.Object.Position by view.Object.Path into same
        from place in same.Index()
        select KeyValuePair.Create($"{same.Key} {place.Index}", place.Item));
}
