using System.Reflection;
using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Tanks.Kit;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>A flat field with all that a battle needs, in a level for one player, online, in the workshop, and in a show of skills.</summary>
[Resource("Tests/Game_SA_Field"), Resource("Tests/Game_OL_Field"), Resource("Tests/ConstructGameScene"), Resource("Tests/Game_SHOW_Field")]
sealed class TankField : Template
{
    const string Tanks = "0Tanks/";

    /// <summary>Every tank that has a template, by its name: a new one is tested from its first day.</summary>
    public static string[] Types { get; } =
    [
        .. from template in typeof(TankModel).Assembly.GetTypes()
           from resource in template.GetCustomAttributes<ResourceAttribute>()
           where resource.Path.StartsWith(Tanks)
           orderby resource.Path.Length, resource.Path
           select resource.Path[Tanks.Length..],
    ];

    /// <summary>Those that can do more than fire. Their skills lie in the folders that bear their names.</summary>
    public static string[] Skilled { get; } =
    [
        .. Types.Intersect(from type in typeof(TankModel).Assembly.GetTypes() where !type.IsAbstract && type.IsSubclassOf(typeof(Skill)) select type.Namespace!.Split('.')[^1]),
    ];

    protected override SceneObject Build(string name) => new(name)
    {
        new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager(), new TimeCDController() },
        new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(200, 2, 200) } },
    };

    /// <summary>An online battle on it with one tank and one guest: 60 ms on the way, and every twentieth packet lost.</summary>
    /// <param name="isDriven">Whether the guest drives the tank.</param>
    /// <param name="before">What is set before the battle hears of it.</param>
    public static TestBattle Begin(string type, out Peer guest, out NetTankBody tank, bool isDriven = false, Action<SceneObject>? before = null)
    {
        var battle = new TestBattle("Tests/Game_OL_Field");
        guest = battle.Join();
        tank = Put(type, before: before);
        if (isDriven)
            Network.SetPlayer(Network.Clients[0], tank.Object);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(50);
        return battle;
    }

    /// <summary>Puts a tank on it, which looks along z.</summary>
    /// <param name="type">The name of its template.</param>
    /// <param name="before">What is set before the battle hears of it.</param>
    public static NetTankBody Put(string type, Vector3 at = default, int team = 1, bool isPlayer = true, Action<SceneObject>? before = null)
    {
        var tree = Template.Draft(Tanks + type);
        tree.LocalPosition = at;
        var tank = tree.Get<NetTankBody>();
        (tank.teamID, tank.controledByPlayer, tank.invincible) = (team, isPlayer, false);
        before?.Invoke(tree);
        Scene.Active.Add(tree);
        Network.Spawn(tree);
        return tank;
    }
}
