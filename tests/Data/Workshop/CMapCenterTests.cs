/*
 * Checks how a workshop map's state follows from two locally stored texts and the hash in the
 * player's record. One text is the player's own, the other the last known sent version.
 */
using Game.Data.Workshop;

namespace Tests.Data.Workshop;

public sealed class CMapCenterTests
{
    [GameTest]
    [TestCase(0, "", "", "", MapModifyState.Empty)]
    [TestCase(0, "", "", "own", MapModifyState.Modified)]
    [TestCase(0, "net", "", "", MapModifyState.Synced)]
    [TestCase(0, "net", "", "net", MapModifyState.Synced)]
    [TestCase(0, "net", "net", "own", MapModifyState.Modified)]
    [TestCase(0, "newer", "net", "net", MapModifyState.Synced, Description = "another device has sent more")]
    [TestCase(3, "net", "net", "own", MapModifyState.Synced)]
    public void A_map_knows_whether_there_is_something_to_send(int state, string sent, string known, string own, MapModifyState expected)
    {
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(7, local: true), own);
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(7, local: false), known);
        // The record holds only the MD5 of the sent text, and an empty hash when nothing was sent.
        // With "newer", "net", "net" the hash differs, yet the own text equals the known one, so
        // there is nothing to send.
        var map = PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(7);
        (map.open_state, map.map_hash) = (state, sent == "" ? "" : STool.GetMD5(sent));
        Assert.That(CMapCenter.GetMapModifyState(map), Is.EqualTo(expected));
    }

    [GameTest]
    public void Nobody_opens_a_map_that_is_not_his()
    {
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(7, local: true), "{}");
        Assert.That(CMapCenter.LoadLocalMap(7, out _), Is.False);
    }
}
