using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What holds for every skill, whatever it does: a new one is tried from its first day. <see cref="FormTests"/> know more of changes of shape.</summary>
public sealed class SkillEndTests
{
    /// <summary>The T34 has another with each of its modules.</summary>
    static IEnumerable<string> Types => ["T34 1034001", "T34 1034002", "T34 1034003", .. TankField.Skilled];

    /// <summary>Only what it has launched flies on, and comes to its end.</summary>
    [GameTest, Combinatorial]
    public void Who_leaves_in_the_middle_takes_all_of_it_along([ValueSource(nameof(Types))] string type, [Values(15, 35, 70, 150)] int framesAfterOrder)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var guest = battle.Join();
        Scene.Active.Add(new SceneObject("camera", at: new(0, 12, -6), turn: new(65, 0, 0)) { new Camera() });
        var tank = Put(type);
        battle.Frames(10);
        var (things, seen) = (Things(), guest.Do(Things));
        foreach (var skill in tank.Skills)
            skill.Use(Screen.Size / 2);
        battle.Frames(framesAfterOrder);
        tank.Object.Destroy();
        battle.Frames(60); // so long there is dust in the air where it has just landed
        Assert.That((Things().Except(things), guest.Do(() => Things().Except(seen).ToArray())), Is.EqualTo((Array.Empty<string>(), Array.Empty<string>())));
        battle.Frames(500);
        Assert.That(CommandAbleExplosionObject.commandAbleExplosionObjectsPool, Has.All.Property("IsIdle").True);
    }

    /// <summary>What its driver alone sees, such as marks on the ground, goes too.</summary>
    [GameTest, Combinatorial]
    public void Who_dies_in_the_middle_leaves_none_of_it_behind([ValueSource(nameof(Types))] string type, [Values(15, 35, 70, 150)] int framesAfterOrder)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var driver = battle.Join();
        driver.Do(static () => Scene.Active.Add(new SceneObject("camera", at: new(0, 12, 8), turn: new(90, 0, 0)) { new Camera() }));
        var tank = Put(type);
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(40);
        var (things, seen) = (Things(), driver.Do(Things));
        driver.Do(static () =>
        {
            var own = Scene.Find<NetTankBody>()!;
            own.turret!.RequestFireAt(new(0, 0, 8));
            foreach (var skill in own.Skills)
                skill.Use(Screen.Size / 2);
        });
        battle.Until(() => tank.Skills.Any(static skill => !skill.Cooldown.FinishedCD));
        battle.Frames(framesAfterOrder);
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(400);
        Assert.That((Things().Except(things), driver.Do(() => Things().Except(seen).ToArray())), Is.EqualTo((Array.Empty<string>(), Array.Empty<string>())));
    }

    /// <param name="type">The name of a tank, and the number of its module, if it is not the usual one.</param>
    static NetTankBody Put(string type) => type.Split(' ') is [var name, var module]
        ? TankField.Put(name, before: tank => tank.Get<NetTankBody>().tankBattleData = new() { cpntID = int.Parse(module) }) : TankField.Put(type);

    static string[] Things() => [.. from thing in Scene.Active.Children.ToArray() where thing.Find<CommandAbleExplosionObject>() == null select thing.Name];
}
