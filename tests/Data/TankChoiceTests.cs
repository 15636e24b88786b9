/*
 * Checks what LocalDBCtrl keeps for a player on this device. Choices for a tank lie under a key of
 * player id, tank and kind, such as "7_E1_StrSelectedShell", and the id comes from PlayerData. The
 * setters store what they are given, while the getters for paints and components decide at each
 * reading whether the player may use it. The last test covers the player's whole record, which is
 * stored under the bare id.
 */
namespace Tests.Data;

public class TankChoiceTests
{
    /// <summary>
    /// Replacing the player data is all it takes to change the prefix of the keys; nothing is sent.
    /// </summary>
    static void LogIn(int id) => PlayerData.Singleton.playerData = new() { id = id };

    [GameTest]
    public void Each_player_has_his_own_choices_for_each_tank()
    {
        // Nobody is logged in yet, so the choice lands under -1, where player 7 must not find it.
        LocalDBCtrl.SetTankSelectedShell(TankType.E1, 3001);
        Assert.That((LocalDBCtrl.ID, LocalDBCtrl.GetInt("-1_E1_StrSelectedShell")), Is.EqualTo((-1, 3001)));
        LogIn(7);
        Assert.That(Chosen(TankType.E1), Is.EqualTo((-1, -1, 0)));
        // The key of the second shell begins with this same text. That only 3002 is heard shows
        // that a listener is bound to the whole key.
        LocalDBCtrl.AddIntSetListener("7_E1_StrSelectedShell", shell => Probe.Write($"{shell}"));
        LocalDBCtrl.SetTankSelectedShell(TankType.E1, 3002);
        LocalDBCtrl.SetTankSelectedShell_Second(TankType.E1, 3003);
        LocalDBCtrl.SetTankSelectedTrack(TankType.E1, 2);
        AssertJournal("3002");
        Assert.That((Chosen(TankType.E1), Chosen(TankType.E2)), Is.EqualTo(((3002, 3003, 2), (-1, -1, 0))));
        Assert.That(LocalDBCtrl.HasKey("7_E1_StrSelectedShell_Second") && LocalDBCtrl.HasKey("7_E1_StrSelectedTrack"));

        static (int, int, int) Chosen(TankType tank) =>
            (LocalDBCtrl.GetTankSelectedShellID(tank), LocalDBCtrl.GetTankSelectedShell_Second(tank), LocalDBCtrl.GetTankSelectedTrackID(tank));
    }

    [GameTest]
    public void A_lost_paint_gives_way_to_the_tank_s_own_and_comes_back_with_the_player_s_right()
    {
        LogIn(7);
        // T1 has the number 1001, and its own paint is that times 1000: 1001000.
        Assert.That(LocalDBCtrl.GetTankSelectedPaintID(TankType.T1), Is.EqualTo(1001000));
        LocalDBCtrl.SetTankSelectedPaint(TankType.T1, 1001002);
        // The stored wish stays 1001002 although the getter answers with the tank's own paint.
        // Were it overwritten, the paint could not come back once the player has it.
        Assert.That((LocalDBCtrl.GetTankSelectedPaintID(TankType.T1), LocalDBCtrl.GetInt("7_T1_StrSelectedPaint")), Is.EqualTo((1001000, 1001002)));
        PlayerData.Singleton.Add(new PaintDataClass { paint_id = 1001002 });
        Assert.That(LocalDBCtrl.GetTankSelectedPaintID(TankType.T1), Is.EqualTo(1001002));
        // This paint was not given to the player either, yet it is accepted: a missing entry in
        // his data is not enough to refuse one.
        LocalDBCtrl.SetTankSelectedPaint(TankType.T1, 5000);
        Assert.That(LocalDBCtrl.GetTankSelectedPaintID(TankType.T1), Is.EqualTo(5000));
    }

    [GameTest]
    public void A_component_is_owned_or_free_or_the_tank_s_own()
    {
        LogIn(7);
        // A cost of -1 makes a component free for everybody. The small table has no row 2000, so
        // E2 has no component of its own to fall back on.
        TableReader.ReloadTable("TankComponent", """{"1000":{"cost_count":-1},"1001":{"cost_count":50},"1002":{"cost_count":-1}}""");
        var chosen = new List<int> { LocalDBCtrl.GetTankSelectedCpntID(TankType.E1), LocalDBCtrl.GetTankSelectedCpntID(TankType.E2) };
        foreach (var component in (int[])[1001, 1002])
        {
            LocalDBCtrl.SetTankSelectedCpnt(TankType.E1, component);
            chosen.Add(LocalDBCtrl.GetTankSelectedCpntID(TankType.E1));
        }
        // In turn: E1 starts with its own 1000, E2 gets -1, 1001 costs 50 and is not owned, so
        // 1000 is given again, and 1002 is free.
        Assert.That(chosen, Is.EqualTo(new[] { 1000, -1, 1000, 1002 }));
        PlayerData.Singleton.Add(new ComponentDataClass { component_id = 1001 });
        LocalDBCtrl.SetTankSelectedCpnt(TankType.E1, 1001);
        Assert.That((LocalDBCtrl.GetTankSelectedCpntID(TankType.E1), LocalDBCtrl.HasKey("7_E1_StrSelectedCpnt")), Is.EqualTo((1001, true)));
    }

    [GameTest]
    public void A_new_player_gets_what_everybody_starts_with_and_his_password_is_not_kept()
    {
        var player = JsonValue.Parse(LocalDBCtrl.GetPlayerData("12", "otto", "secret"));
        Assert.That((player["id"]!.Content, player["account_id"]!.Content, player["account_pw"]!.Content), Is.EqualTo((12, "otto", "secret")));
        Assert.That(player["tank"]!.Members, Is.Not.Empty);
        // The password is in the record handed out but not in the one stored.
        Assert.That(LocalDBCtrl.GetString("12"), Does.Contain("\"id\":12").And.Not.Contain("secret"));

        LocalDBCtrl.SetPlayerData("12", """{"coin":5}""");
        // A stored record is given back with the id added, and nothing else: neither the account's
        // name nor starting goods. The addition is made to the answer alone, as the stored text
        // stays the same.
        Assert.That(LocalDBCtrl.GetPlayerData("12", "otto", ""), Is.EqualTo("""{"coin":5,"id":12}"""));
        Assert.That(LocalDBCtrl.GetString("12"), Is.EqualTo("""{"coin":5}"""));
    }
}
