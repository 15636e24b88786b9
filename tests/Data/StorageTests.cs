/*
 * Covers three separate parts of storage: the hash of a ranking list, the local and the remote
 * key-value storage, and the attributes that mark database columns. The first two call the code
 * directly with small values. The last reads the attributes of a whole assembly by reflection and
 * compares them with a fixed list, so marking or unmarking a member has to be repeated here.
 */
using System.Reflection;

namespace Tests.Data;

public class StorageTests
{
    [GameTest]
    public void Rankings_have_the_same_hash_when_players_would_see_no_difference()
    {
        var hash = DBData_Rank.GetListHash([new() { id = 7, nickname = "ab", score = 30 }]);
        // The hash is the MD5 of id, nickname and score joined without separators: 7, ab and 30
        // make "7ab30". The twin differs in rankid and updateAction, which are left out.
        Assert.That(hash, Is.EqualTo(STool.GetMD5("7ab30")));
        var twin = new DBData_Rank { rankid = 2, id = 7, nickname = "ab", score = 30, updateAction = RankUpdateAction.Add };
        Assert.That(DBData_Rank.GetListHash([twin]), Is.EqualTo(hash));
        Assert.That(DBData_Rank.GetListHash([]), Is.EqualTo(STool.GetMD5("")));
    }

    [GameTest]
    public void What_is_stored_here_is_among_the_preferences_and_the_far_storage_keeps_nothing()
    {
        BaseStorage local = LocalStorage.getInstance(), far = NetStorage.CurrentStorage;
        foreach (var storage in new[] { local, far })
        {
            storage.SetInt("number", 5);
            storage.SetString("text", "five");
        }
        // Values written to the local storage can be read from Preferences under the same key.
        Assert.That((LocalStorage.getInstance().GetInt("number"), Preferences.GetString("text")), Is.EqualTo((5, "five")));
        // The far storage accepts writes but answers reads with fixed values: 0 and a notice in
        // place of the text.
        Assert.That((far.GetInt("number"), far.GetString("text")), Is.EqualTo((0, "Please get in async value")));
        Assert.That(NetStorage.CurrentStorage, Is.SameAs(far));
        // The callbacks of the asynchronous reads are not called, so code that waits for them
        // would not go on.
        NetStorage.CurrentStorage.AsyncGetInt("field", "1", "number", _ => Probe.Write("answered"));
        NetStorage.CurrentStorage.AsyncGetString("field", "1", "text", _ => Probe.Write("answered"));
        AssertJournal("");
    }

    [Test]
    public void The_database_knows_long_texts_and_what_is_not_its_own()
    {
        // DeclaredOnly keeps an inherited member from being listed again under each derived class.
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        var members = typeof(DBIgnoreAttribute).Assembly.GetTypes().SelectMany(type => type.GetMembers(Own)).ToList();
        Assert.That(Names(member => member.IsDefined(typeof(DBIgnoreAttribute))), Is.EquivalentTo(new[]
        {
            "PlayerDataClass.reg_days", "FriendDataClass.friend_clientstate", "DBData_Rank.updateAction", "DBData_cmap_reviewer_record.finished",
        }));
        // A member without the attribute gives null, which equals no column type and so drops out.
        Assert.That(Names(member => member.GetCustomAttribute<DBDataDefineAttribute>()?.ColumnType == DBDataType.TEXT),
            Is.EquivalentTo(new[] { "DBData_kv_db.v", "DBData_cmap_json.map_json" }));

        IEnumerable<string> Names(Func<MemberInfo, bool> isMarked) => members.Where(isMarked).Select(member => $"{member.DeclaringType!.Name}.{member.Name}");
    }
}
