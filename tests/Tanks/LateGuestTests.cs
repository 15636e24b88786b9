using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What holds for every skill, whatever it does: a new one is tried from its first day.</summary>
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

    static (TankForm, float, bool?, bool) State() => Scene.Find<NetTankBody>() is var tank ? (tank!.Form, tank.EndSpeed, tank.turret?.fireCD.Enable, tank.canMove) : default;

    /// <summary>The places of all things that are to be seen, but for what flies.</summary>
    static Dictionary<string, Vector3> Sight() => new(
        from view in Scene.Active.FindAllBelow<ModelView>()
        where view.Object.FindAbove<CommandAbleExplosionObject>() is not { } shell || shell is { Exploded: false, rigidBody: not { Velocity.X: not 0 } }
        group view.Object.Position by view.Object.Path into same
        from place in same.Index()
        select KeyValuePair.Create($"{same.Key} {place.Index}", place.Item));
}
