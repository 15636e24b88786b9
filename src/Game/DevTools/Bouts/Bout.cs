using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Proving;
using Game.Combat;
using Game.Combat.Equipment;
using Game.Combat.Skills;
using Game.Data.Balance;

namespace Game.DevTools.Bouts;

/// <summary>A fight of a <see cref="SimplePlayer"/> against somebody, on the proving ground, faster than one could watch it.</summary>
/// <param name="Won">Whether the player has won; null if both lived on.</param>
/// <param name="HealthLeft">Of the winner, as a share.</param>
public readonly record struct Bout(bool? Won, float Seconds, float HealthLeft)
{
    /// <summary>Seconds until both give up, and how far they are apart at first, in metres.</summary>
    const float Longest = 90, Nearest = 9, Farthest = 16;

    /// <summary>Lets him fight in a new E1 against one of the computer's characters.</summary>
    /// <param name="strength">The share of its tank's hit points and damage that the computer has.</param>
    public static Bout Fight(BTAILevel mind, TankType type, float strength, int seed) => Fight(seed,
        (home, away) => Put(TankType.E1, home, away, team: 1, strength: 1, Play),
        (home, away) => Put(type, home, away, team: 2, strength, made => made.Get<TankPropertySetter>().btaiLevel = mind));

    /// <summary>Lets him fight against himself, in the same tank. Only the first one uses a skill.</summary>
    /// <param name="skill">Its place: 0 is the first.</param>
    public static Bout TrySkill(TankType type, int skill, int seed) => Fight(seed,
        (home, away) => Put(type, home, away, team: 1, strength: 1, made =>
        {
            Play(made);
            made.Add(new SkillUser { Place = skill });
        }),
        (home, away) => Put(type, home, away, team: 2, strength: 1, Play));

    /// <summary>How many skills each tank has.</summary>
    public static (TankType Tank, int Skills)[] SkillsOfTanks()
    {
        using var application = new Application(typeof(Bout).Assembly) { IsQuiet = true };
        return [.. from tank in TankEnumTool.AllTankTypes
                   let path = ResourcePath.TankRoot + tank
                   where Template.Has(path)
                   select (tank, Template.Draft(path).Components.ToArray().OfType<Skill>().Count())];
    }

    /// <summary>Fights one out in an application of its own.</summary>
    static Bout Fight(int seed, Func<Vector3, Vector3, NetTankBody> makePlayer, Func<Vector3, Vector3, NetTankBody> makeEnemy)
    {
        using var application = new Application(typeof(Bout).Assembly) { IsQuiet = true };
        Chance.Source = new Random(seed).NextDouble;
        Network.StartServer();
        application.Frame();
        Ring.Build(ProvingGround.Map);
        var (home, away) = Starts();
        var (player, enemy) = (makePlayer(home, away), makeEnemy(away, home));
        var start = Time.Now;
        while (player.hp > 0 && enemy.hp > 0 && Time.Now - start < Longest)
            application.Frame();
        Network.Stop();
        return new(player.hp > 0 == enemy.hp > 0 ? null : player.hp > 0, (float)(Time.Now - start), Math.Max((float)player.hp / player.maxHp, (float)enemy.hp / enemy.maxHp));
    }

    static void Play(SceneObject made) => made.Add(Template.Draft(SimplePlayer.Path));

    /// <summary>Two places between which one can drive.</summary>
    static (Vector3, Vector3) Starts()
    {
        var ground = NavGround.instance!;
        while (true)
        {
            var one = ground.AnyPlace(default);
            var other = ground.AnyPlace(one);
            if (Vector3.Distance(one, other) is >= Nearest and <= Farthest)
                return (one, other);
        }
    }

    static NetTankBody Put(TankType type, Vector3 place, Vector3 ahead, int team, float strength, Action<SceneObject> setUp)
    {
        var made = Template.Draft(ResourcePath.TankRoot + type);
        (made.LocalPosition, made.LocalRotation) = (place, Space.Look((ahead - place) with { Y = 0 }));
        var tank = made.Get<NetTankBody>();
        (tank.teamID, tank.controledByPlayer, tank.invincible) = (team, false, false);
        setUp(made);
        made.Add(new BTTankController());
        Scene.Active.Add(made);
        Network.Spawn(made);
        var numbers = new Fighter(type, 0);
        tank.SerAPI_InitHP((int)(numbers.HitPoints * strength));
        (tank.armor, tank.BuffSpeed.BaseV) = (numbers.Armour, numbers.Speed);
        tank.turret!.shellDamage.damage = (int)(numbers.Damage * strength);
        return tank;
    }
}
