using Game.Ai;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Tests.Battle;

/// <summary>A real battle on a real map, the same on every peer.</summary>
public sealed class OnlineBattleTests
{
    const int Second = 50;

    /// <summary>Two friends drive about and fire at the computer's tanks and at each other, and everybody at everybody.</summary>
    [GameTest]
    public void All_see_the_same_battle([Values] bool isHost)
    {
        Chance.Source = new Random(1).NextDouble;
        using var battle = new FriendsBattle(isHost);
        foreach (var tank in FriendsBattle.Tanks)
            tank.teamID = 0;
        battle.Frames(10);
        var here = new Chronicle();
        var there = battle.Friends.Select(static friend => friend.Do(static () => new Chronicle())).ToArray();
        for (var i = 0; i < 40 * Second; i++)
        {
            foreach (var (index, friend) in battle.Friends.Index())
                friend.Do(() => Play(index, i));
            battle.Frames();
        }
        BaseTankController.tankControllerTrigger = BaseTurretController.turretControllerTrigger = false; // so that all can be told
        battle.Until(static () => CommandAbleExplosionObject.commandAbleExplosionObjectsPool.TrueForAll(static shell => shell.IsIdle));
        battle.Frames(Second);
        foreach (var chronicle in there)
            foreach (var what in new[] { "hit", "dead", "launched", "exploded" })
                Assert.That(chronicle.Read(what), Is.EqualTo(here.Read(what)), what);
        Assert.That(here.Read("dead"), Is.Not.Empty);
        foreach (var friend in battle.Friends)
            Assert.That(friend.Do(Picture), Is.EqualTo(Picture()));

        static void Play(int index, int step)
        {
            if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } own)
                return;
            var (sine, cosine) = MathF.SinCos(step * 0.01f * (index + 1));
            own.ApplyMoveTowards(new(cosine, sine), 1);
            if (FriendsBattle.Tanks.Where(tank => tank != own && tank.hp > 0).MinBy(tank => Vector3.Distance(tank.Object.Position, own.Object.Position)) is { } nearest)
                own.Object.FindBelow<BaseTurret>()?.RequestFireAt(nearest.Object.Position + new Vector3(0, 0.5f, 0));
        }
    }

    /// <summary>What one sees of all tanks.</summary>
    static string Picture() => string.Join("\n", FriendsBattle.Tanks.Select(static tank =>
        $"{tank.Net.Id} {tank.tankType} {tank.nickName} team {tank.teamID} seat {tank.seatID}: {tank.hp}/{tank.maxHp} {tank.armor}, {tank.score} points"));
}
