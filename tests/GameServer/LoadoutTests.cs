/*
 * Checks how Loadout.Of turns a player's wish into what he really drives. It gives the player a
 * few belongings, runs a table of wishes against expected ids, then adds a component and looks
 * again. Read flattens the result so that a case compares as one tuple.
 */
using Game.Data.Battles;
using Game.Data.Matches;
using GameServer.Matches;

namespace Tests.GameServer;

public class LoadoutTests
{
    [GameTest]
    public void One_takes_along_what_one_has_and_nothing_else()
    {
        var (_, player) = new BattlePlace().Enter();
        player.Give("tank", "E11");
        player.FindOrAdd<PaintDataClass>(1001);
        // What is not owned falls back piece by piece: the last E11 wish keeps its tank but gets
        // shell 1000 and component 11000. An unowned tank, or numbers out of range, end at tank 1
        // with paint 1000.
        player.FindOrAdd<ShellDataClass>((int)ExplosionObjectType.HE).shell_level = 3;
        (MatchPlayerSetting Wish, (int Tank, int Shell, int Second, int Paint, int Component) Real)[] cases =
        [
            (new(TankType.E1, ExplosionObjectType.HE, paintID: 1001), (1, 1100, 0, 1001, -1)),
            (new(TankType.E1, ExplosionObjectType.AP, paintID: 1002, cpntID: 11000), (1, 1000, 0, 1000, -1)), // not his
            (new(TankType.E8, paintID: 8000), (1, 1000, 0, 1000, -1)),
            (new(TankType.E11, ExplosionObjectType.SBM, cpntID: 11001, shell_second: ExplosionObjectType.HE), (11, 1000, 0, 11000, 11000)),
            (new((TankType)(-5), (ExplosionObjectType)(-7), false, false, (ExplosionObjectType)99, -4, -1, int.MinValue), (1, 1000, 0, 1000, -1)),
        ];
        foreach (var (wish, real) in cases)
            Assert.That(Read(Loadout.Of(player, wish, 0)), Is.EqualTo(real), $"{wish}");

        // Must come after the loop, where a case expects 11001 to be refused.
        player.FindOrAdd<ComponentDataClass>(11001);
        Assert.That(Read(Loadout.Of(player, new(TankType.E11, cpntID: 11001, shell_second: ExplosionObjectType.HE), 0)), Is.EqualTo((11, 1000, 6000, 11000, 11001)),
            "its second weapon fires something else");
        Assert.That(Loadout.Of(player, new(TankType.E1, ExplosionObjectType.HE), 0).shellData.shell_level, Is.EqualTo(3));

        static (int, int, int, int, int) Read(PVPPlayerData data) =>
            (data.tankData.tank_id, data.shellData.shell_id, data.shellData_second.shell_id, data.paintID, data.cpntID);
    }
}
